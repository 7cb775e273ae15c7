/*
 * Tests the three looks of the top tabs, once by calculation and once in the browser. `Bookings`
 * builds a small navigator in the look it is given, and each look has to open its second tab by a
 * press. The contrast is checked on the options alone, without rendering.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { contrastRatio, textContrast } from '@/ui/theme/contrast';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { computeNVLPalette } from '@/ui/theme/nvlPalette';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { computePalette } from '@/ui/theme/pvlPalette';
import { tabButtonOptionsPVL, tabOptions, tabOptionsPVL } from './tabOptions';

const Tab = createMaterialTopTabNavigator();

function Bookings({ look }: { look: 'second kit' | 'first kit' | 'buttons' }) {
  const { palette, modeTheme } = useContextTheme();
  const second = useNVLTheme().palette;
  // The entries are functions, so only the options of the look asked for are built.
  const options = {
    'second kit': () => tabOptions(second),
    'first kit': () => tabOptionsPVL(palette),
    buttons: () => tabButtonOptionsPVL(modeTheme, palette),
  }[look]();
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Tab.Navigator {...options}>
        <Tab.Screen name="Upcoming">{() => <Text>Yoga at noon</Text>}</Tab.Screen>
        <Tab.Screen name="History">{() => <Text>Boxing last week</Text>}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>
  );
}

test('the chosen tab can be read in a dark club of any colour', () => {
  const color = '#be123c';
  const first = computePalette('dark', { c1: { raw: color } });
  const second = computeNVLPalette('dark', color, [color]);
  // Pairs each set of options with the colour its tab bar is painted in, `s1` for the first kit
  // and `background` for the second. A change of the bar's colour in `tabOptions` has to be
  // repeated here.
  for (const [options, ground] of [
    [tabOptionsPVL(first), first.s1.raw],
    [tabOptions(second), second.background.raw],
  ] as const) {
    const chosen = options.screenOptions.tabBarActiveTintColor;
    expect(contrastRatio(String(chosen), ground)).toBeGreaterThanOrEqual(textContrast);
  }
});

test.each(['second kit', 'first kit', 'buttons'] as const)(
  'tabs in the look of %s',
  async (look) => {
    renderInApp(<Bookings look={look} />);
    await screen.findByText('Yoga at noon');
    // The second screen must not exist yet, since `lazy` builds a screen only when its tab is
    // opened.
    expect(screen.queryByText('Boxing last week')).toBeNull();
    const tab = screen.getByRole('tab', { name: 'History' });
    // Keeps the tab high enough to be hit with a finger, whatever padding the look uses.
    expect(tab.clientHeight).toBeGreaterThanOrEqual(44);
    await userEvent.click(tab);
    await screen.findByText('Boxing last week');
    // Polls because the selected state may follow a little after the text of the screen has
    // appeared.
    await expect.poll(() => tab.ariaSelected).toBe('true');
  },
);
