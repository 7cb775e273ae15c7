/*
 * Draws a labelled button that opens WorkoutPerformScreen with no report id, taking the same given
 * props as the tiles but bypassing FeatureTile.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import type { TileProps } from './FeatureTile';

export function WorkoutPerformStartEmptyButtonLabel(given: TileProps) {
  // The default covers only undefined. A null shade reaches the button as undefined, while a null
  // title, subtitle or icon name gets its default back.
  const { title, subTitle, iconName, iconThemeShadeAlt = 'c1' } = given;
  const { localText } = useTranslation('WorkoutPerformStartEmptyButtonLabel');
  return (
    <NVLButtonLabel
      title={title ?? localText.title}
      subTitle={subTitle ?? localText.subTitle}
      iconProps={{ name: iconName ?? 'play-circle', themeShadeAlt: iconThemeShadeAlt ?? undefined }}
      onPress={() => openRoute('WorkoutPerformScreen')}
      subTitleStyle={styles.subTitle}
    />
  );
}

const styles = StyleSheet.create({
  subTitle: { fontSize: 12, fontWeight: '400', textAlign: 'left', opacity: 0.5 },
});
