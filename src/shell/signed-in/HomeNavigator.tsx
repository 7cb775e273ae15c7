import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useBlogStack } from '@/features/content/blog/useBlogStack';
import { useNotificationsStack } from '@/features/content/notifications/useNotificationsStack';
import { VideoLibraryStack } from '@/features/content/videos/VideoLibraryStack';
import { AccessCardStack } from '@/features/planning/access-card/AccessCardStack';
import { BookingStack } from '@/features/planning/bookings/BookingStack';
import { ClubDetailStack } from '@/features/planning/club/ClubDetailStack';
import { InviteStack } from '@/features/planning/invite/InviteStack';
import { LivePlanningStack } from '@/features/planning/live/LivePlanningStack';
import { usePlanningStack } from '@/features/planning/usePlanningStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { HomeScreen } from './HomeScreen';
import { WebViewScreen } from './WebViewScreen';

const Stack = createStackNavigator<Routes>();

/** The screens of the home tab. A feature joins with its group. */
export function HomeNavigator() {
  const { localText } = useTranslation('HomeNavigator');
  const { customBottomTabs } = useContextCustomView();
  const planning = usePlanningStack(Stack, { detailsOnly: customBottomTabs.includes('planning') });
  const blog = useBlogStack(Stack);
  const notifications = useNotificationsStack(Stack);
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="HomeScreen" {...useStackOptions()}>
        <Stack.Screen
          name="HomeScreen"
          getComponent={() => HomeScreen}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="webviewScreen"
          getComponent={() => WebViewScreen}
          options={{ title: localText.webviewScreenTitle }}
        />
        {useScreenGroup(AccessCardStack, Stack)}
        {useScreenGroup(BookingStack, Stack)}
        {useScreenGroup(ClubDetailStack, Stack)}
        {useScreenGroup(InviteStack, Stack)}
        {useScreenGroup(LivePlanningStack, Stack)}
        {planning}
        {customBottomTabs.includes('blog') ? null : blog}
        {customBottomTabs.includes('notification') ? null : notifications}
        {useScreenGroup(VideoLibraryStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
