import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import {
  type ComponentProps,
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useDeferredValue,
  useEffect,
  useState,
} from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { memberLinks } from '@/app/navigation/linkRoutes';
import { announceNavigators } from '@/app/navigation/openRoute';
import type { RouteName } from '@/app/navigation/routes';
import { useLinkRouting } from '@/app/navigation/URIProvider';
import { MenuNavigator } from '@/features/home/menu/MenuNavigator';
import { MemberAreaGate } from '@/features/member-area/gate/MemberAreaGate';
import { TrainingNavigator } from '@/features/training/TrainingNavigator';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { CustomBottomTabs, CustomTabKey } from '@/stores/club/customView';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { TabBarHeightContext } from '@/ui/shared/layout/screenBottom';
import { textContrast } from '@/ui/theme/contrast';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';
import { BlogNavigator, NotificationsNavigator, PlanningNavigator } from './clubTabNavigators';
import { HomeNavigator } from './HomeNavigator';

const tabBarHeight = 52;
const iconSize = 24;

const Tab = createBottomTabNavigator();

/** The tabs at the foot of the app. Links into the app open their screens from here. */
export function CoreTabNavigator() {
  const { localText } = useTranslation('CoreTabNavigator');
  const { customBottomTabs } = useContextCustomView();
  const { palette } = useContextTheme();
  const { bottom } = useSafeAreaInsets();
  const areAllDue = useAllTabs();
  useLinkRouting(memberLinks);

  return (
    <AllTabsContext value={areAllDue}>
      <Tab.Navigator
        screenLayout={({ children }) => <TabContent>{children}</TabContent>}
        screenOptions={{
          lazy: false,
          headerShown: false,
          tabBarActiveTintColor: accentColor(palette, 'c1', 's1', textContrast),
          tabBarInactiveTintColor: palette.b3.raw,
          tabBarHideOnKeyboard: true,
          tabBarLabelPosition: 'below-icon',
          // Five labels share the width of a phone, so larger ones would be cut.
          tabBarAllowFontScaling: false,
          tabBarStyle: {
            height: tabBarHeight + bottom,
            backgroundColor: palette.s1.raw,
            elevation: 0,
            boxShadow: 'none',
          },
          // The library adds 5 of its own around the icon and its label, which long labels need.
          tabBarItemStyle: { height: tabBarHeight, paddingVertical: 1 },
          tabBarIconStyle: { height: iconSize },
          tabBarLabelStyle: {
            marginHorizontal: -5,
            maxWidth: '120%',
            fontFamily: foundFontFamily(),
            fontSize: 9.2,
            lineHeight: 16,
          },
        }}
      >
        {listTabs(customBottomTabs).map(({ route, getComponent, label, icon }) => (
          <Tab.Screen
            key={route}
            name={route}
            options={{
              tabBarLabel: localText[label],
              tabBarAccessibilityLabel: localText[label],
              tabBarIcon: ({ color }) => <PVLIcon name={icon} size={iconSize} color={color} />,
            }}
            getComponent={getComponent}
          />
        ))}
      </Tab.Navigator>
    </AllTabsContext>
  );
}

/** Whether the tabs behind the shown one have their turn. */
const AllTabsContext = createContext(true);

/**
 * The home stands first. The other tabs mount right after it, or as soon as one of their screens is
 * to open.
 */
function useAllTabs(): boolean {
  const [openings, setOpenings] = useState<(() => void)[]>([]);
  const areAllDue = useDeferredValue(true, false) || openings.length > 0;
  useEffect(() => {
    if (!areAllDue) return announceNavigators((open) => setOpenings((others) => [...others, open]));
  }, [areAllDue]);
  useEffect(() => {
    for (const open of openings) open();
  }, [openings]);
  return areAllDue;
}

function TabContent({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const isShown = useIsFocused();
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  const isDue = use(AllTabsContext) || wasShown;
  return (
    <TabBarHeightContext value={tabBarHeight + bottom}>
      <WhileShown>{isDue ? children : null}</WhileShown>
    </TabBarHeightContext>
  );
}

/** A tab's component takes the `ScreenProps` of its own route, or nothing. */
// biome-ignore lint/suspicious/noExplicitAny: each row has props of its own
type TabProps = any;

type TabEntry = {
  route: RouteName;
  label: keyof Translations['CoreTabNavigator'];
  icon: ComponentProps<typeof PVLIcon>['name'];
  /** The tab's stack of screens. */
  getComponent: () => ComponentType<TabProps>;
};

const homeTab: TabEntry = {
  route: 'homeTab',
  label: 'homeTab',
  icon: 'home',
  getComponent: () => HomeNavigator,
};
const trainingTab: TabEntry = {
  route: 'trainingTab',
  label: 'trainingTab',
  icon: 'run',
  getComponent: () => TrainingNavigator,
};
const menuTab: TabEntry = {
  route: 'menuScreen',
  label: 'menuTab',
  icon: 'menu',
  getComponent: () => MenuNavigator,
};

/** The tabs of which a club chooses two. */
const clubTabs: Record<CustomTabKey, TabEntry> = {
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
    getComponent: () => MemberAreaGate,
  },
};

/** Home and training, the club's own choice, and the menu. */
const listTabs = (customBottomTabs: CustomBottomTabs): TabEntry[] => [
  homeTab,
  trainingTab,
  ...customBottomTabs.flatMap((key) => (key ? clubTabs[key] : [])),
  menuTab,
];
