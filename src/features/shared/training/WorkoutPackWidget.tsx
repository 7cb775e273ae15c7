/*
 * Loads the workout packs of the main club and shows the first three in a carousel, with a link to
 * the full list. It draws a progress bar while loading, nothing when there are no packs, and the
 * card otherwise.
 */
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutPackSearch } from '@/stores/training/workoutPackApi';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
import { WidgetCard, WidgetCarousel } from '../WidgetCard';
import { TrainingPage } from './TrainingPage';

const numberOfPacks = 3;

/** The main club's first packs. A club without any has no card. */
export function WorkoutPackWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('WorkoutPackWidget');
  const { mainClubId } = useContextSession();
  // Without a main club there is no request to make, so the loader gets null. The club id is a
  // dependency, so another club loads its own packs.
  const { value: packs = [], isLoading } = useLoad(
    () => (mainClubId ? getWorkoutPackSearch(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  // Must come before the empty check: until packs arrive the list defaults to empty, and the
  // widget would vanish instead of showing progress.
  if (isLoading) return <NVLLittleProgress style={styles.progress} />;
  if (packs.length === 0) return null;
  // A null title reaches the card as null, while the carousel still gets the default text.
  return (
    <WidgetCard
      title={title === undefined ? localText.title : title}
      link={{ title: localText.showAll, onPress: () => openRoute('WorkoutPackListScreen') }}
    >
      <WidgetCarousel title={title ?? localText.title}>
        {packs.slice(0, numberOfPacks).map((pack) => (
          <TrainingPage
            key={pack.id}
            item={pack}
            summary={pack.description}
            summaryLines={3}
            onPress={() => openRoute('WorkoutPackDetailScreen', { workoutPackId: pack.id })}
          />
        ))}
      </WidgetCarousel>
    </WidgetCard>
  );
}

const styles = StyleSheet.create({ progress: { marginTop: 12, marginBottom: 38 } });
