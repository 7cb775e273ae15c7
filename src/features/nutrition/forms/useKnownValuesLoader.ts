import { allOf, type ReadPair } from '@/app/loading/pending';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { clientBiometricGetLastWeight } from '@/stores/biometric/biometricApi';
import { formReportGet } from '@/stores/biometric/formReportApi';
import type { KnownValues } from './prefill';

/** Returns the function that reads the account, the assessment and the last weighing in a club. */
export function useKnownValuesLoader() {
  const { getStoreAthlete } = useStoreAthlete();
  return (clubId: string): ReadPair<KnownValues> =>
    allOf(getStoreAthlete(), formReportGet(clubId), clientBiometricGetLastWeight(clubId));
}
