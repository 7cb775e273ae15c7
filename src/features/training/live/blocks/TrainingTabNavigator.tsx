/*
 * Turns the shown blocks into tabs, or shows the empty view when there are none. The id serves as
 * key and route name, by which `TrainingBlockTab` finds its block again, so renaming a block
 * changes only the tab's title.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { Dimensions } from 'react-native';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { TrainingTabHeader } from '../header/TrainingTabHeader';
import { useShownBlocks } from './TrainingBlocksContext';
import { TrainingBlockTab } from './TrainingBlockTab';
import { TrainingEmpty } from './TrainingEmptyViews';

const Tab = createMaterialTopTabNavigator();

/** One tab for each block, named by the block's id. */
export function TrainingTabNavigator() {
  const { blocks } = useShownBlocks();
  const { palette } = useContextTheme();
  // React Navigation throws for a navigator without screens, so the empty case has to return
  // first.
  if (blocks.length === 0) return <TrainingEmpty />;
  // A tab is rendered when it is reached or is next to the open one. The window's width serves
  // until the first layout is measured.
  return (
    <Tab.Navigator
      backBehavior="none"
      tabBar={(bar) => <TrainingTabHeader {...bar} />}
      initialLayout={{ width: Dimensions.get('window').width }}
      screenLayout={({ children }) => <WhileShown>{children}</WhileShown>}
      screenOptions={{
        lazy: true,
        lazyPreloadDistance: 1,
        tabBarPressColor: palette.c1.alt,
        sceneStyle: { backgroundColor: palette.s3.raw },
      }}
    >
      {blocks.map(({ id, name }) => (
        <Tab.Screen key={id} name={id} component={TrainingBlockTab} options={{ title: name }} />
      ))}
    </Tab.Navigator>
  );
}
