/*
 * Chooses between two homes and draws both. A club with components in its template gets them as
 * listed, any other gets a fixed order of tiles in which the optional ones fill lines of two. Both
 * go through one frame, which adds the banner, the header and the workout to resume, and which
 * settles who pays for the space under the status bar. The parts share no state of their own:
 * template, switches, videos and dues come from contexts. The fixed home and the frame also hold
 * the splash while what they need is still loading.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useContextSession } from '@/app/session';
import { ClubBannerButton } from '@/features/account/clubs/ClubBannerButton';
import { MemberAreaDueHeader } from '@/features/shared/MemberAreaDueHeader';
import {
  BookingButton,
  PlanningButton,
  type TileName,
  tilesByName,
} from '@/features/shared/tiles/tilesByName';
import { ExerciseWidget } from '@/features/shared/training/ExerciseWidget';
import { WorkoutPerformCurrentWidget } from '@/features/shared/training/WorkoutPerformCurrentWidget';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { WidgetLine } from '@/features/template/WidgetLine';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useContextVideoLibraries } from '@/stores/content/VideoLibraryProvider';
import { useContextDue } from '@/stores/member-area/DueProvider';
import { useContextReview } from '@/stores/ReviewProvider';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSplashHold } from '@/ui/shared/progress/splashHold';
import { BlogWidget } from '../widgets/BlogWidgets';
import { getAvailableLineWidget } from './getAvailableLineWidget';
import { HeaderHome } from './HeaderHome';
import { LiveButton } from './LiveButton';

/** The first screen of the signed-in area. Reaching it counts as a launch. */
export function HomeScreen() {
  const { updateLaunchCount } = useContextReview();
  useEffect(() => {
    // The count is a side matter, so its failure is swallowed here and doesn't surface as an
    // unhandled rejection.
    updateLaunchCount().catch(() => {});
  }, [updateLaunchCount]);
  // An empty list counts as no layout, so a club never gets a home without tiles by leaving its
  // template empty.
  const { components } = useContextCustomView().customHomeTemplate;
  return components.length > 0 ? <HomeCustomScreen /> : <HomeTemplateScreen />;
}

/** The home as the club has laid it out. */
export function HomeCustomScreen() {
  const { customHomeTemplate } = useContextCustomView();
  return (
    <HomeFrame>
      <CustomComponentList components={customHomeTemplate.components} />
    </HomeFrame>
  );
}

type WidgetLineCustomProps = { availableLineWidget: TileName[]; index: number };

/**
 * Takes the pair of tiles at its index: index 1 slices from 2 to 4, the third and fourth names.
 */
function WidgetLineCustom({ availableLineWidget, index }: WidgetLineCustomProps) {
  const names = availableLineWidget.slice(2 * index, 2 * index + 2);
  // An index past the end of the list slices to nothing, so the fixed home can ask for three lines
  // whatever the club has on.
  if (names.length < 2) return null;
  // The capital letters matter, since JSX takes lowercase tags for built-in elements and not for
  // variables.
  const [Left, Right] = names.map((name) => tilesByName[name]);
  return (
    <WidgetLine>
      <Left />
      <Right />
    </WidgetLine>
  );
}

/** The home of a club that has no layout of its own. */
function HomeTemplateScreen() {
  const { customViewMap } = useContextCustomView();
  const { videoLibrary, load } = useContextVideoLibraries();
  // The videos decide whether there is a video tile, and with it whether the training tile is
  // needed. Waiting for them keeps the lines from being rearranged in view.
  useSplashHold(load.isLoading);
  // There are at most six names: six optional tiles, or five and the training tile. Indexes 0 to 2
  // below therefore cover them all, and a seventh optional tile would need a further line.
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

type HomeFrameProps = {
  /** Mounts the banner also without a due, so that each visit asks for one. */
  checksDueOnFocus?: boolean;
  children: ReactNode;
};

/** What both homes have around their tiles: the banner, the header and the workout to resume. */
function HomeFrame({ checksDueOnFocus = false, children }: HomeFrameProps) {
  const { top } = useSafeAreaInsets();
  const { mainClubId } = useContextSession();
  const { due, isUnknown } = useContextDue();
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  // The banner has the top inset in its own padding, so the scrolled content drops it only when
  // the banner is there. A due alone isn't enough: with the member area off and an inset of 100,
  // the content still starts 100 down.
  const hasBanner = due && memberAreaEnabled;
  // Only clubs with a member area wait for the due, because only there can the banner push the
  // header down.
  useSplashHold(memberAreaEnabled && isUnknown);
  return (
    <NVLScreen disableSafeViewArea>
      {due || checksDueOnFocus ? <MemberAreaDueHeader style={{ paddingTop: top + 24 }} /> : null}
      {/* Another club's home opens at its top. */}
      <ScrollView
        key={mainClubId}
        contentContainerStyle={[styles.column, { paddingTop: hasBanner ? 0 : top }]}
      >
        <HeaderHome />
        {children}
      </ScrollView>
      <WorkoutPerformCurrentWidget />
    </NVLScreen>
  );
}

/**
 * The shared column is spread first, so the values after it win where both set the same key.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingHorizontal: 24, paddingBottom: 64 },
});
