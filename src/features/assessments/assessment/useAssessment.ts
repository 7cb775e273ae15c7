/*
 * Joins the athlete's account data with the main club's report, last weight and last maximum heart
 * rate into one `Assessment`, and saves changes to it. Account fields and club fields have
 * separate actions because they go to different requests. An accepted change is laid over the
 * loaded values, so the screen shows it without loading the report again.
 */
import { allOf, mapAnswer, type ReadPair } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import { getSession, useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { type Athlete, patchAthleteData } from '@/stores/account/athleteApi';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import {
  clientBiometricGetLastFCM,
  clientBiometricGetLastWeight,
  type FormReport,
  formReportGet,
  formReportPatch,
} from '@/stores/assessments/assessmentApi';
import { useStateUntilChange } from '@/stores/useFilters';
import type { Assessment } from './bodyFigures';

type AccountChange = Pick<Assessment, 'gender' | 'birthdate'>;

/** A day without a time is the member's own, not that of Greenwich. */
const toDate = (text: Athlete['birthdate']) =>
  text ? DateUtils.date(text).toDate() : text === null ? null : undefined;

/**
 * Meant for one field at a time: a birth date, null included, is sent without the gender. Null
 * clears the date.
 */
const toAthleteChange = ({ gender, birthdate }: AccountChange) =>
  birthdate === undefined ? { gender } : { birthdate: birthdate?.toISOString() ?? null };

const loadAssessment = (athlete: ReadPair<Athlete>, clubId: string): ReadPair<Assessment> =>
  mapAnswer(
    allOf(
      athlete,
      formReportGet(clubId),
      clientBiometricGetLastWeight(clubId),
      clientBiometricGetLastFCM(clubId),
    ),
    ([{ gender, birthdate }, { height, activity, notes }, weight, fcm]) => ({
      gender,
      birthdate: toDate(birthdate),
      height,
      activity,
      notes,
      weight,
      fcm,
    }),
  );

/** The member's assessment in the main club. `askToSpread` asks whether all clubs take a change. */
export function useAssessment(askToSpread: () => Promise<boolean>) {
  const { mainClubId } = useContextSession();
  const { getStoreAthlete, reloadStoreAthlete } = useStoreAthlete();
  // Without a main club there is nothing to request.
  const load = useFocusLoad(
    () => (mainClubId ? loadAssessment(getStoreAthlete(), mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const loaded = load.value;
  // Changes that were accepted, kept apart from `entered` so that a failed one never shows as
  // saved.
  const [saved, setSaved] = useStateUntilChange<Assessment>({}, [loaded, mainClubId]);
  // What the member entered last, saved or not: an editor opens with it again after a failure.
  const [entered, setEntered] = useStateUntilChange<Assessment>({}, [loaded, mainClubId]);
  const merge = (change: Assessment) => setSaved((last) => ({ ...last, ...change }));
  const remember = (change: Assessment) => setEntered((last) => ({ ...last, ...change }));

  // A failed patch throws before `merge`, so only `entered` keeps the change.
  const [saveAccountField, isSavingAccount] = useAction(async (change: AccountChange) => {
    remember(change);
    const spreadEdition = await askToSpread();
    await patchAthleteData({ ...toAthleteChange(change), spreadEdition })[0];
    // The change is accepted, whatever becomes of this load.
    await reloadStoreAthlete()[0].catch(() => {});
    merge(change);
  }, showFailure);

  // The club is the one of the render that started the save.
  const [saveClubField, isSavingReport] = useAction(async (change: FormReport) => {
    if (!mainClubId) return;
    remember(change);
    await formReportPatch(mainClubId, change)[0];
    // The session is read afresh, since the member may have switched clubs during the request; the
    // change then doesn't belong to the assessment on screen.
    if (getSession().mainClubId === mainClubId) merge(change);
  }, showFailure);

  // Later spreads win, so a saved null hides the loaded value.
  const assessment: Assessment = { ...loaded, ...saved };
  const isBusy = load.isLoading || isSavingAccount || isSavingReport;
  return { assessment, entered, load, isBusy, saveAccountField, saveClubField };
}
