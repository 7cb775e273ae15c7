/*
 * Lists the card's theme and the main total as two rows, each of which opens a choice of actions.
 * The component keeps no copy of the values: a choice goes out through a callback and comes back
 * as a prop, which then changes the text shown in the row.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getStatLabelForKey, type StatKey, statOptions } from '@/stores/reference/shareOptions';
import { PVLSettingsList } from '@/ui/pvl/lists/PVLSettingsList';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { ShareTheme } from './picture/WorkoutShareProvider';

type WorkoutShareSettingsProps = {
  theme: ShareTheme;
  mainStat: StatKey;
  onThemeChange(theme: ShareTheme): void;
  onMainStatChange(mainStat: StatKey): void;
};

export function WorkoutShareSettings({
  theme,
  mainStat,
  onThemeChange,
  onMainStatChange,
}: WorkoutShareSettingsProps) {
  const { localText } = useTranslation('WorkoutShareComposerScreen');
  const statTexts = useTranslation('StatShare').localText;
  const { displayActions } = useContextModal();

  // The callback runs after the choice has resolved. If `displayActions` rejects, the theme stays
  // as it was. `as const` keeps the keys as literals, so the result fits `ShareTheme` without a
  // cast.
  const [chooseTheme] = useAction(async () => {
    const { key } = await displayActions({
      actions: [
        { key: 'light', title: localText.light, iconL: 'weather-sunny' },
        { key: 'dark', title: localText.dark, iconL: 'weather-night' },
      ] as const,
    });
    onThemeChange(key);
  });
  // Titles are added at the time of the press, in the current language, over the options' other
  // fields. They come from the same function as the row's value, so both read alike.
  const [chooseMainStat] = useAction(async () => {
    const { key } = await displayActions({
      actions: statOptions.map((stat) => ({
        ...stat,
        title: getStatLabelForKey(stat.key, statTexts),
      })),
    });
    onMainStatChange(key);
  });

  return (
    <PVLSettingsList
      style={styles.list}
      items={[
        { label: localText.theme, selectedValue: localText[theme], onPress: chooseTheme },
        {
          label: localText.mainStat,
          selectedValue: getStatLabelForKey(mainStat, statTexts),
          onPress: chooseMainStat,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ list: { marginHorizontal: 16 } });
