/*
 * Renders a card with up to three partners of the main club and a link to the full list. The hook
 * at the end loads them for the session's club, and the card takes both its rows and its loading
 * state from that one load.
 */
import { StyleSheet } from 'react-native';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { BlogArticleLine } from '@/features/shared/BlogArticleLine';
import { WidgetCard } from '@/features/shared/WidgetCard';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Partner, searchPartner } from '@/stores/club/clubApi';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';

const numberOfPartners = 3;

/** The main club's first partners, and a link to all of them. */
export function PartnerWidget() {
  const { localText } = useTranslation('PartnerWidget');
  const { value: partners = [], isLoading } = usePartners();
  // The default above makes a load without a value look like an empty list, so once loading is
  // over either case removes the whole card, its title and link included.
  if (!isLoading && partners.length === 0) return null;
  return (
    <WidgetCard
      title={localText.title}
      link={{ title: localText.showAll, onPress: () => openRoute('PartnersScreen') }}
    >
      {isLoading ? <NVLLittleProgress style={styles.progress} /> : null}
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

/** The main club's partners. */
export function usePartners(): Load<Partner[]> {
  const { mainClubId } = useContextSession();
  // Without a main club nothing is requested. The club's id is the dependency, so another main
  // club loads its own partners.
  return useLoad(() => (mainClubId ? searchPartner(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
}

const styles = StyleSheet.create({ progress: { padding: 32 } });
