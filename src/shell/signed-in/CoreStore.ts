import { nestProviders } from '@/shell/nestProviders';
import { StoreAthleteProvider } from '@/stores/athlete/StoreAthleteProvider';
import { StoreClientProvider } from '@/stores/club/StoreClientProvider';
import { StoreClubProvider } from '@/stores/club/StoreClubProvider';

/** The cached stores of the signed-in area. None of them reads another. */
export const CoreStore = nestProviders([
  StoreClubProvider,
  StoreAthleteProvider,
  StoreClientProvider,
]);
