/*
 * Describes each tab of the signed-in area as a row of route, label key, icon and component, and
 * lists the rows in order: home, training, the club's choices as given, then the menu. An empty
 * place in the choice adds no tab, so planning alone gives home, training, planning, menu. A key
 * given twice would be listed twice, so the choice has to come without duplicates.
 */
import type { ComponentProps, ComponentType } from 'react';
import type { RouteName } from '@/app/navigation/routes';
import { MenuNavigator } from '@/features/home/menu/MenuNavigator';
import { MemberAreaGate } from '@/features/member-area/gate/MemberAreaGate';
import { TrainingNavigator } from '@/features/training/TrainingNavigator';
import type { Translations } from '@/localization/loadTranslations';
import type { CustomBottomTabs, CustomTabKey } from '@/stores/custom-view/customView';
import type { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { BlogNavigator } from './BlogNavigator';
import { HomeNavigator } from './HomeNavigator';
import { NotificationsNavigator } from './NotificationsNavigator';
import { PlanningNavigator } from './PlanningNavigator';

/** A tab's component takes the `ScreenProps` of its own route, or nothing. */
// biome-ignore lint/suspicious/noExplicitAny: each row has props of its own
type TabProps = any;

/**
 * The label is a key into the translations, not a text to show, and the route has to be a known
 * route name.
 */
type Tab = {
  route: RouteName;
  label: keyof Translations['CoreTabNavigator'];
  icon: ComponentProps<typeof PVLIcon>['name'];
  /** The tab's stack of screens. */
  getComponent: () => ComponentType<TabProps>;
};

const homeTab: Tab = {
  route: 'homeTab',
  label: 'homeTab',
  icon: 'home',
  // The function has to return the same component each time. One created inside it would be a new
  // type on each call, and React would remount the tab and lose its stack.
  getComponent: () => HomeNavigator,
};
const trainingTab: Tab = {
  route: 'trainingTab',
  label: 'trainingTab',
  icon: 'run',
  getComponent: () => TrainingNavigator,
};
const menuTab: Tab = {
  route: 'menuScreen',
  label: 'menuTab',
  icon: 'menu',
  getComponent: () => MenuNavigator,
};

/** The tabs of which a club chooses two. */
const clubTabs: Record<CustomTabKey, Tab> = {
  blog: {
    route: 'blogTab',
    label: 'blogTab',
    icon: 'newspaper',
    getComponent: () => BlogNavigator,
  },
  notification: {
    route: 'notificationTab',
    label: 'notificationTab',
    icon: 'bell-outline',
    getComponent: () => NotificationsNavigator,
  },
  planning: {
    route: 'planningTab',
    label: 'planningTab',
    icon: 'calendar-multiselect',
    getComponent: () => PlanningNavigator,
  },
  memberArea: {
    route: 'MemberAreaGate',
    label: 'memberAreaTab',
    icon: 'storefront-outline',
    // The gate is the tab's component directly, with no navigator of this folder around it.
    getComponent: () => MemberAreaGate,
  },
};

/** Home and training, the club's own choice, and the menu. */
export const listTabs = (customBottomTabs: CustomBottomTabs): Tab[] => [
  homeTab,
  trainingTab,
  ...customBottomTabs.flatMap((key) => (key ? clubTabs[key] : [])),
  menuTab,
];
