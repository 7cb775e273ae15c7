import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { tabButtonOptionsPVL } from '@/ui/navigation/tabOptions';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { ExerciseDetailNavHeader } from './ExerciseDetailNavHeader';
import { ExerciseDetailProvider } from './ExerciseDetailProvider';
import { ExerciseDetailTabInfoScreen } from './ExerciseDetailTabInfoScreen';
import { ExerciseReportAddButton } from './ExerciseReportAddButton';
import { ExerciseDetailTabReportScreen } from './performance/ExerciseDetailTabReportScreen';
import { ExerciseDetailTabBriefScreen } from './summary/ExerciseDetailTabBriefScreen';

const Tab = createMaterialTopTabNavigator();

export function ExerciseDetailScreen({ route, navigation }: ScreenProps<'ExerciseDetailScreen'>) {
  useCloseOnClubChange();
  const { localText } = useTranslation('ExerciseDetailScreen');
  const { modeTheme, palette } = useContextTheme();
  return (
    <PVLScreen themeShade="s1">
      <ExerciseDetailProvider identity={route.params}>
        <ExerciseDetailNavHeader navigation={navigation} />
        <Tab.Navigator
          initialRouteName="brief"
          backBehavior="none"
          {...tabButtonOptionsPVL(modeTheme, palette)}
        >
          <Tab.Screen
            name="brief"
            component={ExerciseDetailTabBriefScreen}
            options={{ title: localText.briefTitle }}
          />
          <Tab.Screen
            name="report"
            component={ExerciseDetailTabReportScreen}
            options={{ title: localText.reportTitle }}
          />
          <Tab.Screen
            name="info"
            component={ExerciseDetailTabInfoScreen}
            options={{ title: localText.infoTitle }}
          />
        </Tab.Navigator>
        <ExerciseReportAddButton />
      </ExerciseDetailProvider>
    </PVLScreen>
  );
}
