/*
 * Shows the next planned session with a button to start it, above a button that opens the list of
 * pack reports. loadNextSession asks for the first report planned from today on and turns the
 * server's ways of saying "none" into null. The widget therefore sees three states: undefined
 * before an answer, null for no session, and a report. The second button stays in all three.
 */
import { StyleSheet, View } from 'react-native';
import { isNetworkError, type RequestPair } from '@/app/http/QueryManager';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  getWorkoutReport,
  nextPlannedId,
  type WorkoutReport,
} from '@/stores/training/workoutReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSplashHold } from '@/ui/shared/progress/splashHold';

/** The server says "none" with an error, which may be a 5xx, or with an empty response. */
function loadNextSession(): RequestPair<WorkoutReport | null> {
  // Counts from local midnight, so a session planned for 8:00 is still found at 18:00. The ISO
  // text is in UTC: midnight at UTC+2 is sent as 22:00 of the day before.
  const plannedAtGte = DateUtils.date().startOf('day').toISOString();
  const [response, request] = getWorkoutReport(nextPlannedId, { plannedAtGte });
  const answer = response.catch((error) => {
    // An empty text cannot be parsed, which counts as a network error too.
    const isEmpty = error.cause instanceof SyntaxError;
    // A real network failure is passed on, so that the loader knows it as a failure and can retry;
    // null would pass for an answer. Other errors, and the parse error of an empty text, end as
    // null.
    if (isNetworkError(error) && !isEmpty) throw error;
    return null;
  });
  // Keeps the original request beside the changed promise, since the loader expects the pair.
  return [answer, request];
}

/** The next session of the member's pack runs, and the way to all of them. */
export function WorkoutReportNextPlannedWidget() {
  const { localText } = useTranslation('WorkoutReportNextPlannedWidget');
  const { value: session, isLoading } = useFocusLoad(loadNextSession, [], {
    retriesOffline: true,
    runsOnReturn: true,
  });
  // Holds the splash only for the first answer. Null is an answer too, so a member without a
  // session is not kept waiting, nor does a later reload hold it again.
  useSplashHold(isLoading && session === undefined);
  // Lets the wording follow the clock: a session dated tomorrow becomes today's once now passes
  // midnight.
  const now = useNow(60_000);
  // A session without a date keeps its title and name, and only the date line is left out.
  const plannedAt = session?.plannedAt ? DateUtils.date(session.plannedAt) : undefined;

  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      {session ? (
        <View style={styles.texts}>
          <PVLLabel tag="o1" odd="t2">
            {localText.title}
          </PVLLabel>
          <PVLLabel tag="h6">{session.name}</PVLLabel>
          {plannedAt ? (
            <PVLLabel tag="b1" odd="t2">
              {plannedAt.isSame(now, 'day')
                ? localText.nextWorkoutToday
                : fillString(localText.plannedAt, DateUtils.getDaysAgo(plannedAt, now))}
            </PVLLabel>
          ) : null}
        </View>
      ) : null}
      <View style={styles.buttons}>
        {session ? (
          <PVLButton
            tag="p"
            title={localText.startNextWorkoutReport}
            onPress={() => openRoute('WorkoutPerformScreen', { workoutReportId: session.id })}
          />
        ) : null}
        <PVLButton
          tag="p"
          themeShade="s2"
          title={localText.seeWorkoutPackReports}
          onPress={() => openRoute('WorkoutPackReportListScreen')}
        />
      </View>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { gap: 4 },
  buttons: { gap: 8 },
});
