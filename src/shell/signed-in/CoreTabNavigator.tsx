import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { memberLinks } from '@/app/links/linkRoutes';
import { useLinkRouting } from '@/app/links/useLinkRouting';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { OverTabsContext } from '@/ui/shared/layout/OverTabsContext';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { listTabs } from './tabs';

const tabBarHeight = 52;
const iconSize = 24;

const Tab = createBottomTabNavigator();

/** The tabs at the foot of the app. Links into the app open their screens from here. */
export function CoreTabNavigator() {
  const { localText } = useTranslation('CoreTabNavigator');
  const { customBottomTabs } = useContextCustomView();
  const { palette } = useContextTheme();
  const { bottom } = useSafeAreaInsets();
  useLinkRouting(memberLinks);

  return (
    <Tab.Navigator
      screenLayout={({ children }) => (
        <OverTabsContext value>
          <WhileShown>{children}</WhileShown>
        </OverTabsContext>
      )}
      screenOptions={{
        lazy: false,
        headerShown: false,
        tabBarActiveTintColor: palette.c1.alt,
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
  );
}
