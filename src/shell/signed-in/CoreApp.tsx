/*
 * Mounts the signed-in area in two steps. The custom view and the cached stores mount at once,
 * under the splash cover. When CustomViewProvider reports that it is initialised, the cover is
 * told so, and the remaining providers and the screens mount inside the stores. Those providers
 * can therefore read the custom view and the stores, but not the other way round. Both provider
 * lists are nested once, at module level: nesting them during a render would make a new component
 * type each time, and React would remount everything below.
 */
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

/**
 * The cached stores of the signed-in area. None of them reads another, and that of the bookings
 * counts them for the review.
 */
const CoreStore = nestProviders([
  ReviewProvider,
  StoreClubProvider,
  StoreAthleteProvider,
  StoreClientProvider,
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

/** The stores load while the splash is up. The other providers begin with the screens. */
export function CoreContext({ children }: { children: ReactNode }) {
  // The setter goes straight to CustomViewProvider, so a later false would unmount CoreProviders
  // with the screens and lose their state, while the stores above would stay.
  const [initialised, setInitialised] = useState(false);
  // CoreStore keeps its place in the tree whether its child is null or the providers, so what the
  // stores have loaded by then survives the switch. Moving it inside the condition would delay
  // their loading until the view is there.
  return (
    <SplashCover isReady={initialised}>
      <CustomViewProvider onInitialised={setInitialised}>
        <CoreStore>{initialised ? <CoreProviders>{children}</CoreProviders> : null}</CoreStore>
      </CustomViewProvider>
    </SplashCover>
  );
}

/** The signed-in area. */
export function CoreApp() {
  // CoreSwitch is only an element here. It first renders when CoreContext places its children, and
  // by then the custom view and the client store that it reads are above it.
  return (
    <CoreContext>
      <CoreSwitch />
    </CoreContext>
  );
}
