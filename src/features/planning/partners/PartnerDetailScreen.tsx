/*
 * Loads one partner by the id in the route and shows its picture, name, offer and a row of contact
 * buttons. Until a partner is there, LoadState stands in for the whole page. The buttons come from
 * a fixed table, of which only the entries that this partner has data for are drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openMaps } from '@/platform/composers';
import { getPartner } from '@/stores/club/clubApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { openURL } from '@/ui/shared/links/openURL';
import { PartnerPicture } from './PartnerPicture';

/**
 * Links each partner field to a translation key, an icon and the function that opens its value.
 * The order here is the order of the buttons. The const assertion keeps the names as literal
 * types, so they can index partner and localText.
 */
const actions = [
  {
    field: 'phone',
    label: 'phone',
    icon: 'phone',
    open: (phone: string) => openURL(`tel:${phone}`),
  },
  { field: 'address', label: 'route', icon: 'directions', open: openMaps },
  { field: 'website', label: 'website', icon: 'web', open: openURL },
  { field: 'facebook', label: 'facebook', icon: 'facebook', open: openURL },
] as const;

export function PartnerDetailScreen({ route }: ScreenProps<'PartnerDetail'>) {
  // This and the other hooks must stay above the early return below, or their number would change
  // once the partner arrives.
  useCloseOnClubChange();
  const { partnerId } = route.params;
  const { localText } = useTranslation('PartnerDetailScreen');
  const load = useLoad(() => getPartner(partnerId), [partnerId], {
    retriesOffline: true,
  });
  const partner = load.value;
  // Covers loading and failure alike, and lets the code below rely on a partner.
  if (!partner) {
    return (
      <PVLScreen>
        <LoadState load={load} />
      </PVLScreen>
    );
  }

  // Drops missing and empty values. A partner with a phone, a null address and an empty website
  // gets the phone button only.
  const offered = actions.filter(
    ({ field }) => typeof partner[field] === 'string' && partner[field],
  );
  // The row of actions is left out entirely when no field is filled. String() is there for the
  // types, because the check made in the filter does not carry over to the press handler.
  return (
    <PVLScreen>
      <ScrollView contentContainerStyle={formColumn}>
        <PartnerPicture partner={partner} />
        <View style={styles.body}>
          <PVLLabel empty tag="h5" headingLevel={1}>
            {partner.name}
          </PVLLabel>
          {offered.length > 0 ? (
            <View style={styles.actions}>
              {offered.map(({ field, label, icon, open }) => (
                <PVLActionBarButton
                  key={field}
                  title={localText[label]}
                  icon={icon}
                  themeShade="sc2"
                  onPress={() => open(String(partner[field]))}
                />
              ))}
            </View>
          ) : null}
          <PVLLabel empty selectable tag="b3">
            {partner.offer}
          </PVLLabel>
        </View>
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  body: { gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
  actions: { flexDirection: 'row', justifyContent: 'center' },
});
