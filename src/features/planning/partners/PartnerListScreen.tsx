import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Partner } from '@/stores/club/partnerApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLTitle } from '@/ui/pvl/text/PVLTitle';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { PartnerLine } from './PartnerLine';
import { usePartners } from './usePartners';

const Separator = () => <PVLSeparator style={styles.separator} />;

const openPartner = ({ id }: Partner) => openRoute('PartnerDetail', { partnerId: id });

export function PartnerListScreen() {
  const { localText } = useTranslation('PartnerListScreen');
  const { value: partners, error, reload } = usePartners();
  return (
    <PVLScreen>
      <RecyclingList
        data={partners}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PartnerLine item={item} onPress={openPartner} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={<PVLTitle title={localText.title} />}
        ListEmptyComponent={partners ? null : <LoadState error={error} onRetry={reload} />}
        contentContainerStyle={styles.content}
      />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  separator: { marginVertical: 20 },
});
