import { type ReactNode, useState } from 'react';
import { nestProviders } from '@/shell/nestProviders';
import { SplashScreen } from '@/shell/start-up/SplashScreen';
import { BlogFilterSettingProvider } from '@/stores/blog/BlogFilterSettingProvider';
import { BlogStateProvider } from '@/stores/blog/BlogStateProvider';
import { CustomViewProvider } from '@/stores/custom-view/CustomViewProvider';
import { ExerciseFilterSettingProvider } from '@/stores/exercise/ExerciseFilterSettingProvider';
import { CartResamaniaProvider } from '@/stores/member-area/CartResamaniaProvider';
import { DueProvider } from '@/stores/member-area/DueProvider';
import { NotificationFilterProvider } from '@/stores/notification/NotificationFilterProvider';
import { NotificationStateProvider } from '@/stores/push/NotificationStateProvider';
import { ReviewProvider } from '@/stores/review/ReviewProvider';
import { LiveStreamProvider } from '@/stores/seance/LiveStreamProvider';
import { PlanningFilterSettingProvider } from '@/stores/seance/PlanningFilterSettingProvider';
import { ShopFilterSettingProvider } from '@/stores/shop/ShopFilterSettingProvider';
import { VideoFilterProvider } from '@/stores/video/VideoFilterProvider';
import { VideoLibraryProvider } from '@/stores/video/VideoLibraryProvider';
import { WorkoutFilterSettingProvider } from '@/stores/workout/WorkoutFilterSettingProvider';
import { WorkoutPackFilterSettingProvider } from '@/stores/workout-pack/WorkoutPackFilterSettingProvider';
import { WorkoutReportFilterSettingProvider } from '@/stores/workout-report/WorkoutReportFilterSettingProvider';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { CoreStore } from './CoreStore';
import { CoreSwitch } from './CoreSwitch';
import { TemplateRegistryProvider } from './TemplateRegistryProvider';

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

/** Loads what the screens need while the splash is still on its way out. */
export function CoreContext({ children }: { children: ReactNode }) {
  const [initialised, setInitialised] = useState(false);
  return (
    <CustomViewProvider onInitialised={setInitialised}>
      <CoreProviders>{initialised ? children : <SplashScreen isAnimated />}</CoreProviders>
    </CustomViewProvider>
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
