/*
 * Shows the consent line for the terms of sale, with a checkbox and a link to the club's own text.
 * The consent is read from and written to the cart store, not kept here, while the link address
 * comes from the main club's member area settings.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useToneColor } from '@/ui/pvl/text/useToneColor';
import { openURL } from '@/ui/shared/links/openURL';
import { TextLink } from '@/ui/shared/links/TextLink';
import { Card } from '../common/Card';

/** The terms of sale. They cannot be accepted before their address is known. */
export function CGVCard() {
  const { localText } = useTranslation('CGVCard');
  const { cgvAccepted, setCgvAccepted } = useCartResamania();
  const club = useMainClub();
  // True only while the clubs load and no main club is known yet. A later reload with a club at
  // hand blocks neither the checkbox nor the link.
  const isWaiting = useSlotValue(useStoreClub().slot).isLoading && !club;
  // The link takes this color explicitly, next to its underline.
  const color = useToneColor({ odd: 't2' });

  return (
    <Card title={localText.cgvTitle}>
      <View style={styles.row}>
        <PVLCheckBox
          aria-label={localText.acceptCGV1 + localText.acceptCGV2}
          value={cgvAccepted}
          disabled={isWaiting}
          onPress={setCgvAccepted}
        />
        <PVLLabel flex={1}>
          {localText.acceptCGV1}
          <TextLink
            address={club?.memberAreaConfig?.cgvLink ?? ''}
            style={[styles.link, { color }]}
            onPress={(address) => isWaiting || openURL(address)}
          >
            {localText.acceptCGV2}
          </TextLink>
        </PVLLabel>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  link: { textDecorationLine: 'underline' },
});
