import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { BlogArticleLine } from '@/features/shared/blog/BlogArticleLine';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import { useTranslation } from '@/localization/LocalizationProvider';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { usePartners } from './usePartners';

const numberOfPartners = 3;

/** The main club's first partners, and a link to all of them. */
export function PartnerWidget() {
  const { localText } = useTranslation('PartnerWidget');
  const { value: partners = [], isLoading } = usePartners();
  if (!isLoading && partners.length === 0) return null;
  return (
    <WidgetCard
      title={localText.title}
      link={{ title: localText.showAll, onPress: () => openRoute('PartnersScreen') }}
    >
      {isLoading ? <LittleProgress style={styles.progress} /> : null}
      {partners.slice(0, numberOfPartners).map(({ id, name, offer, pictureFileName }) => (
        <BlogArticleLine
          key={id}
          title={name}
          synopsis={offer}
          pictureFileName={pictureFileName}
          onPress={() => openRoute('PartnerDetail', { partnerId: id })}
        />
      ))}
    </WidgetCard>
  );
}

const styles = StyleSheet.create({ progress: { padding: 32 } });
