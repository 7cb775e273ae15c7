import type { NavigationProp, RouteProp } from '@react-navigation/native';

type WebPage = { url: string };
type Picture = { imageSource: { uri: string } };
/** A video that its provider's own player shows. */
type ProvidedVideo = { provider: { name: string; type?: string; id?: string } };

/**
 * Every route of the app with its parameters. A feature adds the routes of its screens here, so
 * that any other can open them by name.
 */
export type Routes = {
  // Root and tabs
  CoreTabNavigator: undefined;
  homeTab: undefined;
  trainingTab: undefined;
  blogTab: undefined;
  notificationTab: undefined;
  planningTab: undefined;
  menuScreen: undefined;
  HomeScreen: undefined;
  webviewScreen: WebPage;

  // Signed out
  LoginScreen: { userEmail?: string | null } | undefined;
  CreateAccountScreen: undefined;
  PasswordRecoveryScreen:
    | { email?: string; code?: string; isNavigationForced?: boolean }
    | undefined;
  AccountDeleteNavigator: undefined;

  // Planning, bookings and the club
  PlanningScreen: { initialSelectedDate?: string } | undefined;
  CourseDetailsScreen: { seanceId: string; vlClubId: string; isLive?: boolean };
  PlanningWebGate: undefined;
  PlanningWebviewScreen: WebPage;
  OpenSlotScreen: undefined;
  LivePlanningScreen: { showOnlyLive?: boolean } | undefined;
  BookingScreen: undefined;
  BookingWebGate: undefined;
  BookingWebViewScreen: WebPage;
  AccessCardScreen: undefined;
  ClubDetailScreen: undefined;
  PartnersScreen: undefined;
  PartnerDetail: { partnerId: string };
  InviteScreen: undefined;

  // Training
  WorkoutDetailScreen: { workoutId: string };
  WorkoutPackDetailScreen: { workoutPackId: string };
  WorkoutEditorScreen: { workoutId: string | null };
  WorkoutPerformScreen: { workoutReportId: string } | undefined;
  WorkoutFinishedScreen: { workoutReportId: string };
  WorkoutShareComposerScreen: { imagePath?: string; workoutReportData: unknown };
  ExercisePickerModalScreen: { eventNameCallback: string; subTitle?: string };

  // Member area, nutrition, forms and shop
  MemberAreaGate: { secret?: string; nextRoute?: string; [parameter: string]: unknown } | undefined;
  NutritionGate: undefined;
  CustomFormAnswerScreen: { customFormAnswerId: string } | { customFormId: string };
  ShopGate: undefined;
  ShopFilterNavigator: undefined;

  // Club content
  BlogHomeScreen: undefined;
  BlogListScreen: undefined;
  BlogArticleScreen: { blogArticleId: string };
  BlogFilterNavigator: undefined;
  NotificationScreen: undefined;
  NotificationsParametersScreen: undefined;
  VideoLibrarySelectionScreen: undefined;
  VideoLibraryScreen: {
    library: { name: string; category: string; uri?: string };
    category?: string;
    foldersToSkip?: number;
  };
  EmbedVideoPlayerScreen: WebPage;
  IntegratedVideoPlayerScreen: ProvidedVideo;
  ImageViewerScreen: Picture;
};

export type RouteName = keyof Routes;

/** What the navigator hands to the screen of a route. */
export type ScreenProps<Name extends RouteName> = {
  route: RouteProp<Routes, Name>;
  navigation: NavigationProp<Routes, Name>;
};

/** A route's name, followed by its parameters where it takes any. */
export type RouteCall<Name extends RouteName = RouteName> = {
  [Each in Name]: undefined extends Routes[Each]
    ? [name: Each, params?: Routes[Each]]
    : [name: Each, params: Routes[Each]];
}[Name];
