/*
 * Lays out the fixed home: planning and booking first, then the club banner and the live class,
 * with lines of optional tiles around the exercises and the blog last. The club's switches and its
 * video library yield one even list of tile names, and each line takes its own two from it by
 * index.
 */
import { ClubBannerButton } from '@/features/account/clubs/ClubBannerButton';
import { BlogWidget } from '@/features/home/widgets/BlogWidget';
import { BookingButton } from '@/features/shared/tiles/BookingButton';
import { PlanningButton } from '@/features/shared/tiles/PlanningButton';
import { type TileName, tilesByName } from '@/features/shared/tiles/tilesByName';
import { ExerciseWidget } from '@/features/shared/training/ExerciseWidget';
import { WidgetLine } from '@/features/template/WidgetLine';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextVideoLibraries } from '@/stores/video/VideoLibraryProvider';
import { getAvailableLineWidget } from './getAvailableLineWidget';
import { HomeFrame } from './HomeFrame';
import { LiveButton } from './LiveButton';

type WidgetLineCustomProps = { availableLineWidget: TileName[]; index: number };

function WidgetLineCustom({ availableLineWidget, index }: WidgetLineCustomProps) {
  // Index 0 takes the names at 0 and 1, index 2 those at 4 and 5.
  const names = availableLineWidget.slice(2 * index, 2 * index + 2);
  // With only two optional tiles the lines at index 1 and 2 find nothing and leave no gap.
  if (names.length < 2) return null;
  const [Left, Right] = names.map((name) => tilesByName[name]);
  return (
    <WidgetLine>
      <Left />
      <Right />
    </WidgetLine>
  );
}

/** The home of a club that has no layout of its own. */
export function HomeTemplateScreen() {
  const { customViewMap } = useContextCustomView();
  const { videoLibrary } = useContextVideoLibraries();
  // Computed once and passed to all three lines, so that they cut their pairs from the same list.
  const optionalTiles = getAvailableLineWidget(customViewMap, videoLibrary);
  return (
    <HomeFrame checksDueOnFocus>
      <WidgetLine>
        <PlanningButton />
        <BookingButton />
      </WidgetLine>
      <ClubBannerButton />
      <LiveButton />
      <WidgetLineCustom availableLineWidget={optionalTiles} index={0} />
      <ExerciseWidget />
      <WidgetLineCustom availableLineWidget={optionalTiles} index={1} />
      <WidgetLineCustom availableLineWidget={optionalTiles} index={2} />
      <BlogWidget />
    </HomeFrame>
  );
}
