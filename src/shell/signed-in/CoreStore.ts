import { nestProviders } from '@/shell/nestProviders';
import { StoreAthleteProvider } from '@/stores/athlete/StoreAthleteProvider';
import { StoreBlogProvider } from '@/stores/blog/StoreBlogProvider';
import { StoreBookingProvider } from '@/stores/booking/StoreBookingProvider';
import { StoreClientProvider } from '@/stores/club/StoreClientProvider';
import { StoreClubProvider } from '@/stores/club/StoreClubProvider';
import { StoreExerciseProvider } from '@/stores/exercise/StoreExerciseProvider';
import { StoreFavoriteCourseProvider } from '@/stores/favorite/StoreFavoriteCourseProvider';
import { StoreFavoriteTrainingProvider } from '@/stores/favorite/StoreFavoriteTrainingProvider';
import { StoreNutritionProvider } from '@/stores/nutrition/StoreNutritionProvider';
import { StoreShopProvider } from '@/stores/shop/StoreShopProvider';

/** The cached stores of the signed-in area. None of them reads another. */
export const CoreStore = nestProviders([
  StoreClubProvider,
  StoreAthleteProvider,
  StoreClientProvider,
  StoreBookingProvider,
  StoreFavoriteCourseProvider,
  StoreExerciseProvider,
  StoreFavoriteTrainingProvider,
  StoreBlogProvider,
  StoreShopProvider,
  StoreNutritionProvider,
]);
