/*
 * Shows the club's address in a card, as text that can be selected and copied, beside a button
 * that hands the same address to the maps.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openMaps } from '@/platform/composers';
import type { Club } from '@/stores/club/clubApi';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ClubCard } from './ClubCard';

/** Where the club is, and the way there. A club that only streams has no address. */
export function ClubInformations({ clubInfo: { address } }: { clubInfo: Club }) {
  const { localText } = useTranslation('ClubInformations');
  // The icon has no text of its own, so the button takes its spoken name from the partner page's
  // texts.
  const { route } = useTranslation('PartnerDetailScreen').localText;
  if (!address) return null;
  return (
    <ClubCard title={localText.labelInformation}>
      <View style={styles.row}>
        <NVLLabel selectable style={styles.address}>
          {address}
        </NVLLabel>
        <Touchable aria-label={route} onPress={() => openMaps(address)} style={styles.route}>
          <NVLIcon name="directions" size={32} themeShadeAlt="c1" />
        </Touchable>
      </View>
    </ClubCard>
  );
}

/**
 * The negative margin cancels the padding in the layout: the 32 icon can be pressed over 48
 * without making the row any taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  address: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'left' },
  route: { padding: 8, margin: -8 },
});
