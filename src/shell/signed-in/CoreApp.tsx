import { type ReactNode, useState } from 'react';
import { nestProviders } from '@/shell/AppDataContext';
import { StoreAthleteProvider } from '@/stores/account/StoreAthleteProvider';
import { StoreBookingProvider } from '@/stores/booking/StoreBookingProvider';
import { CustomViewProvider } from '@/stores/club/CustomViewProvider';
import { StoreClientProvider, StoreClubProvider } from '@/stores/club/StoreClubProvider';
import {
  NotificationFilterProvider,
  NotificationStateProvider,
} from '@/stores/content/NotificationStateProvider';
import {
  BlogFilterSettingProvider,
  BlogStateProvider,
  StoreBlogProvider,
} from '@/stores/content/StoreBlogProvider';
import { VideoFilterProvider } from '@/stores/content/VideoFilterProvider';
import { VideoLibraryProvider } from '@/stores/content/VideoLibraryProvider';
import { CartResamaniaProvider } from '@/stores/member-area/CartResamaniaProvider';
import { DueProvider } from '@/stores/member-area/DueProvider';
import { StoreNutritionProvider } from '@/stores/nutrition/StoreNutritionProvider';
import { ReviewProvider } from '@/stores/ReviewProvider';
import { LiveStreamProvider } from '@/stores/seance/LiveStreamProvider';
import { PlanningFilterSettingProvider } from '@/stores/seance/PlanningFilterSettingProvider';
import { StoreFavoriteCourseProvider } from '@/stores/seance/StoreFavoriteCourseProvider';
import { ShopFilterSettingProvider, StoreShopProvider } from '@/stores/shop/StoreShopProvider';
import {
  ExerciseFilterSettingProvider,
  StoreExerciseProvider,
} from '@/stores/training/StoreExerciseProvider';
import { StoreFavoriteTrainingProvider } from '@/stores/training/StoreFavoriteTrainingProvider';
import { StoreWorkoutProvider } from '@/stores/training/StoreWorkoutProvider';
import {
  WorkoutFilterSettingProvider,
  WorkoutPackFilterSettingProvider,
  WorkoutReportFilterSettingProvider,
} from '@/stores/training/WorkoutFilterSettingProvider';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { CoreSwitch } from './CoreSwitch';
import { SplashCover } from './SplashCover';
import { TemplateRegistryProvider } from './TemplateRegistryProvider';

/** The cached stores of the signed-in area. None of them reads another. */
const CoreStore = nestProviders([
  StoreClubProvider,
  StoreAthleteProvider,
  StoreBookingProvider,
  StoreFavoriteCourseProvider,
  StoreExerciseProvider,
  StoreFavoriteTrainingProvider,
  StoreWorkoutProvider,
  StoreBlogProvider,
  StoreShopProvider,
  StoreNutritionProvider,
]);

/** What the signed-in screens share. Each provider may use those before it. */
const CoreProviders = nestProviders([
  NotificationStateProvider,
  ReviewProvider,
  CoreStore,
  PlanningFilterSettingProvider,
  ExerciseFilterSettingProvider,
  WorkoutPackFilterSettingProvider,
  WorkoutFilterSettingProvider,
  WorkoutReportFilterSettingProvider,
  BlogStateProvider,
  BlogFilterSettingProvider,
  ShopFilterSettingProvider,
  VideoFilterProvider,
  LiveStreamProvider,
  VideoLibraryProvider,
  NotificationFilterProvider,
  DueProvider,
  CartResamaniaProvider,
  TemplateRegistryProvider,
  ModalProvider,
]);

/**
 * What decides on the area is asked for first. The other stores begin with the screens, whose own
 * requests go before theirs.
 */
export function CoreContext({ children }: { children: ReactNode }) {
  const [initialised, setInitialised] = useState(false);
  return (
    <SplashCover isReady={initialised}>
      <CustomViewProvider onInitialised={setInitialised}>
        <StoreClientProvider>
          {initialised ? <CoreProviders>{children}</CoreProviders> : null}
        </StoreClientProvider>
      </CustomViewProvider>
    </SplashCover>
  );
}

/** The signed-in area. */
export function CoreApp() {
  return (
    <CoreContext>
      <CoreSwitch />
    </CoreContext>
  );
}
