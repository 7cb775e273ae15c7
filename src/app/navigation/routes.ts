import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/**
 * The routes that `openRoute` opens from anywhere, with their parameters. Each subject adds its own
 * from a file in its folder, which nobody has to import: see `features/shop/shopRoutes.ts`.
 */
export interface OpenRoutes {
  CoreTabNavigator: undefined;
  homeTab: undefined;
  trainingTab: undefined;
  blogTab: undefined;
  notificationTab: undefined;
  planningTab: undefined;
  menuScreen: undefined;
  HomeScreen: undefined;
  webviewScreen: { url: string };
}

/**
 * The routes that only exist while their gate is open. From outside they are reached through the
 * gate's parameters, from inside with `navigation.navigate`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the subjects fill it
export interface GatedRoutes {}

type AllRoutes = OpenRoutes & GatedRoutes;

/** Every route of the app, in the form that navigators take: `createStackNavigator<Routes>()`. */
export type Routes = { [Name in keyof AllRoutes]: AllRoutes[Name] };

export type RouteName = keyof OpenRoutes;

/** A gate's parameters: none, or the screen to open above the first one of its stack. */
export type GateParams<Name extends keyof GatedRoutes> =
  | undefined
  | {
      [Each in Name]: undefined extends GatedRoutes[Each]
        ? { screen: Each; params?: GatedRoutes[Each]; initial: false }
        : { screen: Each; params: GatedRoutes[Each]; initial: false };
    }[Name];

/** What a stack hands to the screen of a route. */
export type ScreenProps<Name extends keyof Routes> = {
  route: RouteProp<Routes, Name>;
  navigation: StackNavigationProp<Routes, Name>;
};

/** A route's name, followed by its parameters where it takes any. */
export type RouteCall<Name extends RouteName = RouteName> = {
  [Each in Name]: undefined extends OpenRoutes[Each]
    ? [name: Each, params?: OpenRoutes[Each]]
    : [name: Each, params: OpenRoutes[Each]];
}[Name];

declare global {
  namespace ReactNavigation {
    /** Types `useNavigation()`. */
    interface RootParamList extends Routes {}
  }
}
