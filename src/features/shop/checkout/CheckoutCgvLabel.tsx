/*
 * Joins two translated pieces into one sentence, the second of them a link whose press is handed
 * to the caller through `openCGV`.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { TextLink } from '@/ui/shared/links/TextLink';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';

/** The sentence that accepts the terms of sale, with the link to them. */
export function CheckoutCgvLabel({ openCGV }: { openCGV: () => void }) {
  // The texts are filed under `CheckoutScreen`, not under this component's name.
  const { localText } = useTranslation('CheckoutScreen');
  const color = contentColor(useContextTheme().palette, { themeShadeAlt: 'c2' });
  // The link is nested in the label so that it wraps as part of the sentence.
  return (
    <NVLLabel style={styles.sentence}>
      {localText.acceptCGV1}
      <TextLink address="#" onPress={() => openCGV()} style={[styles.link, { color }]}>
        {localText.acceptCGV2}
      </TextLink>
    </NVLLabel>
  );
}

const styles = StyleSheet.create({
  sentence: { flex: 1, fontSize: 14, lineHeight: 21, textAlign: 'left' },
  link: { textDecorationLine: 'underline' },
});
