import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useBookings } from '@/stores/booking/useBookings';
import { getLiveSeance, getSeance } from '@/stores/seance/seanceApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { CourseBookingStatus } from '../status/CourseBookingStatus';
import { PVLCourseBookingButton } from '../status/PVLCourseBookingButton';
import { WaitNotice } from '../WaitNotice';
import { CourseActionBar } from './CourseActionBar';
import { CourseDescription } from './CourseDescription';
import { CourseDetailInformation } from './CourseDetailInformation';
import { CourseThumbnail } from './CourseThumbnail';
import { CourseThumbnailDetail } from './CourseThumbnailDetail';

export function CourseDetailsScreen({ route }: ScreenProps<'CourseDetailsScreen'>) {
  const { seanceId, vlClubId, isLive } = route.params;
  const {
    value: seance,
    error,
    reload,
  } = useLoad(
    () => (seanceId ? (isLive ? getLiveSeance : getSeance)(seanceId, vlClubId) : null),
    [seanceId, vlClubId, isLive],
    { retriesOffline: true },
  );
  // The status and the button only listen. This asks for the bookings when they are stale.
  const bookings = useBookings();

  if (!seance) {
    return (
      <PVLScreen themeShade="s2">
        <LoadState error={error} onRetry={reload} />
      </PVLScreen>
    );
  }
  return (
    <PVLScreen themeShade="s2">
      {bookings.value ? null : <WaitNotice error={bookings.error} onRetry={bookings.reload} />}
      <ScrollView contentContainerStyle={styles.content}>
        <CourseThumbnail picture={seance.display?.picture}>
          <CourseThumbnailDetail seance={seance} />
        </CourseThumbnail>
        <CourseActionBar seance={seance} />
        <View style={styles.cards}>
          <CourseBookingStatus seance={seance} />
          <CourseDetailInformation seance={seance} />
          <CourseDescription seance={seance} />
        </View>
      </ScrollView>
      <View style={styles.button}>
        <LinearGradientBackground themeShade="s2" opacities={[0, 1, 1]} locations={[0, 0.25, 1]} />
        <PVLCourseBookingButton item={seance} />
      </View>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: 84 },
  cards: { gap: 8, paddingHorizontal: 16 },
  button: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 16,
    pointerEvents: 'box-none',
  },
});
