/*
 * Builds the home tab's stack: the dashboard first, then a web page screen and the screen groups
 * of the features. Planning, blog and notifications have a place here only while the club has not
 * given them a tab of their own, so that their routes do not stand in two stacks at once. The
 * club's choice comes from the custom view context, so a new choice adds or removes those screens
 * while the stack stands.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { BlogStack } from '@/features/content/blog/BlogStack';
import { NotificationsStack } from '@/features/content/notifications/NotificationsStack';
import { VideoLibraryStack } from '@/features/content/videos/VideoLibraryStack';
import { HomeScreen } from '@/features/home/dashboard/HomeScreen';
import {
  AccessCardStack,
  BookingStack,
  ClubDetailStack,
  CourseDetailsStack,
  InviteStack,
  LivePlanningStack,
  PlanningStack,
} from '@/features/planning/PlanningStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ScreenWebPage } from '@/ui/shared/layout/ScreenWebPage';

const Stack = createStackNavigator<Routes>();

/** The screens of the home tab. A feature joins with its group. */
export function HomeNavigator() {
  const { localText } = useTranslation('HomeNavigator');
  const { customBottomTabs } = useContextCustomView();
  // These three groups are conditional further down, yet useScreenGroup is a hook and must run in
  // the same order on each render. So it is called here regardless and only its result is dropped:
  // with 'blog' among the tabs, the blog group is still built, but null takes its place in the
  // stack.
  const planning = useScreenGroup(PlanningStack, Stack);
  const blog = useScreenGroup(BlogStack, Stack);
  const notifications = useScreenGroup(NotificationsStack, Stack);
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
        {useScreenGroup(CourseDetailsStack, Stack)}
        {customBottomTabs.includes('planning') ? null : planning}
        {customBottomTabs.includes('blog') ? null : blog}
        {customBottomTabs.includes('notification') ? null : notifications}
        {useScreenGroup(VideoLibraryStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}

/** A page of the club's, for the home's stack or the planning's. */
export function WebViewScreen({ route }: ScreenProps<'webviewScreen'>) {
  // The route has to carry a url param, which is handed on unchanged.
  return <ScreenWebPage url={route.params.url} />;
}
