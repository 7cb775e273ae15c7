/*
 * Supplies sample screens for tabs, headers, a stepped form, a calendar strip, pagination and
 * gradients as one exported topic. The topic is plain data: each example maps state names to
 * functions, so nothing is drawn until a state is rendered. The tab wrappers read a theme through
 * a hook and pass the options to one shared set of tabs, while the stepped form sits in a stack
 * navigator to get a header. React Navigation needs a navigation container above these navigators.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { headerOptions } from '@/ui/navigation/headerOptions';
import { tabButtonOptionsPVL, tabOptions, tabOptionsPVL } from '@/ui/navigation/tabOptions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLCalendarStrip } from '@/ui/pvl/dates/PVLCalendarStrip';
import { UXWendrel } from '@/ui/pvl/forms/UXWendrel';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLPagination, PVLPaginationAnimated } from '@/ui/pvl/lists/PVLPagination';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { UXScreenImageGradient } from '@/ui/pvl/screens/UXScreenImageGradient';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import type { Topic } from '../Topic';

const picture = { uri: '/pictures/scene/harbour-lane.svg' };
const text = 'Warm up for ten minutes, then keep a pace at which you can still talk. '.repeat(3);
const periods = [
  { value: 7, label: 'Week' },
  { value: 30, label: 'Month' },
  { value: 365, label: 'Year' },
];

/**
 * Created once at module level because each call of the factory returns a new component type.
 * Called during a render, it would make React unmount the navigator and lose its state each time.
 */
const Stack = createStackNavigator();

/** A screen with the app's own header. */
const WithHeader = ({ title, children }: { title: string; children: ReactNode }) => (
  <Stack.Navigator screenOptions={headerOptions(null)}>
    <Stack.Screen name={title}>{() => children}</Stack.Screen>
  </Stack.Navigator>
);

const Tab = createMaterialTopTabNavigator();

/**
 * The type of options follows tabOptions, so the results of the two PVL option builders must fit
 * that shape too. Titles double as route names, which must be unique within a navigator.
 */
function TopTabs({ options }: { options: ReturnType<typeof tabOptions> }) {
  return (
    <Tab.Navigator {...options}>
      {['Upcoming', 'History', 'Waiting list'].map((title) => (
        <Tab.Screen key={title} name={title} component={Paragraphs} />
      ))}
    </Tab.Navigator>
  );
}
const SecondKitTabs = () => <TopTabs options={tabOptions(useNVLTheme().palette)} />;
const FirstKitTabs = () => <TopTabs options={tabOptionsPVL(useContextTheme().palette)} />;
function ButtonTabs() {
  const { modeTheme, palette } = useContextTheme();
  return <TopTabs options={tabButtonOptionsPVL(modeTheme, palette)} />;
}

/**
 * Returns a bare array, which React accepts as a component's result. The index serves as key
 * because the length and order never change. TopTabs can name this constant earlier, since its
 * body runs only after the module has been evaluated.
 */
const Paragraphs = () =>
  Array.from({ length: 12 }, (_, place) => (
    <PVLLabel key={place} style={{ margin: 16 }}>
      {text}
    </PVLLabel>
  ));

/**
 * The spread comes after validTab, so a caller can replace that default, but the three inputs
 * written as children win over any children in props. validTab has one entry per input:
 * initialPageIndex 2 therefore points at the third entry, false, and 1 at the second, true.
 */
const Wizard = (props: Partial<ComponentProps<typeof UXWendrel>>) => (
  <WithHeader title="Your diet">
    <UXWendrel validTab={[true, true, false]} {...props}>
      <PVLInputText label="First name" />
      <PVLInputText label="E-mail" />
      <PVLInputText label="Code" />
    </UXWendrel>
  </WithHeader>
);

function Planning({ disabled }: { disabled?: boolean }) {
  // Worked out again on each render, and both limits are counted from it: six days back and 32
  // days ahead. A render after midnight moves the limits, while day keeps its first or last
  // selected value.
  const today = DateUtils.date().startOf('day');
  const [day, setDay] = useState(today.toISOString());
  // Empty until the strip first calls onWeekChanged, so the heading starts without text.
  const [month, setMonth] = useState('');
  return (
    <View>
      <PVLLabel tag="h6">{month}</PVLLabel>
      <PVLCalendarStrip
        selectedDate={day}
        onDateSelected={setDay}
        onWeekChanged={setMonth}
        minDate={today.subtract(6, 'day').toISOString()}
        maxDate={today.add(32, 'day').toISOString()}
        disabled={disabled}
      />
    </View>
  );
}

/**
 * The gradient example generates its states: Object.fromEntries turns each direction into one
 * entry, and the const assertion keeps the directions as literal types instead of plain strings.
 */
export const headers: Topic = {
  title: 'Headers',
  examples: [
    {
      name: 'Top tabs',
      isScreen: true,
      states: {
        tabOptions: SecondKitTabs,
        tabOptionsPVL: FirstKitTabs,
        tabButtonOptionsPVL: ButtonTabs,
      },
    },
    {
      name: 'UXTolvaro',
      isScreen: true,
      states: {
        'Over a picture': () => (
          <WithHeader title="Workout">
            <UXTolvaro>
              <PVLImageShadow imageSource={picture} direction="vTop" aspectRatio={4 / 3} />
              <Paragraphs />
            </UXTolvaro>
          </WithHeader>
        ),
        'Over a plain surface': () => (
          <WithHeader title="Report">
            <UXTolvaro useHeightPadding themeShade="s1" deltaHeight={50}>
              <Paragraphs />
            </UXTolvaro>
          </WithHeader>
        ),
      },
    },
    {
      name: 'UXScreenImageGradient',
      isScreen: true,
      states: {
        'A form': () => (
          <UXScreenImageGradient imageSource={picture} styleContent={{ padding: 16, gap: 16 }}>
            <PVLLabel tag="h4">Welcome back</PVLLabel>
            <PVLInputText label="E-mail" />
            <PVLInputText label="Password" secureTextEntry />
            <PVLButton tag="p" size="l" title="Sign in" />
          </UXScreenImageGradient>
        ),
      },
    },
    {
      name: 'UXWendrel',
      isScreen: true,
      states: {
        'First step': () => <Wizard />,
        'Last step, not valid yet': () => <Wizard initialPageIndex={2} />,
        // Index 1 has true in validTab, so loading is shown on a step that is already valid.
        Sending: () => <Wizard initialPageIndex={1} isLoading />,
      },
    },
    { name: 'ScreenLoading', isScreen: true, states: { Loading: () => <ScreenLoading /> } },
    {
      name: 'PVLCalendarStrip',
      states: { Today: () => <Planning />, Disabled: () => <Planning disabled /> },
    },
    {
      name: 'PVLTabButtons',
      states: {
        // 30 is the value of the Month entry in periods, not a position in the array.
        Selected: () => <PVLTabButtons options={periods} initialValue={30} />,
        'None selected': () => <PVLTabButtons options={periods} />,
        'With icons': () => (
          <PVLTabButtons
            initialValue="portrait"
            options={[
              { value: 'portrait', label: 'Portrait', iconR: 'crop-portrait' },
              { value: 'square', label: 'Square', iconR: 'crop-square' },
            ]}
          />
        ),
        Long: () => (
          <PVLTabButtons
            initialValue={1}
            options={[
              { value: 1, label: 'Subscriptions' },
              { value: 2, label: 'Personal coaching' },
              { value: 3, label: 'Drinks' },
            ]}
          />
        ),
      },
    },
    {
      name: 'PVLPagination',
      states: {
        Static: () =>
          [0, 1, 2].map((value) => <PVLPagination key={value} value={value} total={3} />),
        // The values count from zero: with a total of 4, 1.5 lies halfway between the second and
        // third positions and 3 is the last. No animation is started, so each value stands still.
        Sliding: () =>
          [0, 1.5, 3].map((value) => (
            <PVLPaginationAnimated
              key={value}
              animationValue={new Animated.Value(value)}
              total={4}
            />
          )),
      },
    },
    {
      name: 'LinearGradientBackground',
      states: Object.fromEntries(
        (['vTop', 'vBottom', 'hLeft', 'hRight'] as const).map((direction) => [
          direction,
          () => (
            <View style={{ height: 80 }}>
              <LinearGradientBackground direction={direction} themeShade="c1" />
            </View>
          ),
        ]),
      ),
    },
  ],
};
