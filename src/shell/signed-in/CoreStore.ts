import { nestProviders } from '@/shell/nestProviders';
import { StoreAthleteProvider } from '@/stores/athlete/StoreAthleteProvider';
import { StoreBlogProvider } from '@/stores/blog/StoreBlogProvider';
import { StoreClientProvider } from '@/stores/club/StoreClientProvider';
import { StoreClubProvider } from '@/stores/club/StoreClubProvider';
import { StoreNutritionProvider } from '@/stores/nutrition/StoreNutritionProvider';
import { StoreShopProvider } from '@/stores/shop/StoreShopProvider';

/** The cached stores of the signed-in area. None of them reads another. */
export const CoreStore = nestProviders([
  StoreClubProvider,
  StoreAthleteProvider,
  StoreClientProvider,
  StoreBlogProvider,
  StoreShopProvider,
  StoreNutritionProvider,
]);
