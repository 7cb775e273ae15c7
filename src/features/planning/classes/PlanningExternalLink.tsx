/*
 * Shows one button for each chosen club that has external links, and opens the picked link in the
 * app's web view screen. The outer component only checks the club's setting; the inner one joins
 * the planning filter with the club directory. A press first asks which link is meant, then
 * navigates.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { asList } from '@/app/http/checkedQueries';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Club } from '@/stores/club/clubApi';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';

type Props = { style?: StyleProp<ViewStyle> };

/** The pages on which the chosen clubs take other bookings, where the main club shows them. */
export function PlanningExternalLink({ style }: Props) {
  const { planning0PlanningExternalLinkDisplay } = useContextCustomView().customViewMap;
  // The list is a component of its own, so its hooks for the modal, the filter and the directory
  // run only where the setting is on.
  return planning0PlanningExternalLinkDisplay ? <PlanningExternalLinkList style={style} /> : null;
}

function PlanningExternalLinkList({ style }: Props) {
  const { localText } = useTranslation('PlanningExternalLinkList');
  const { displayButtons } = useContextModal();
  const chosen = useContextPlanningFilterSetting().filterSetting.club ?? [];
  const directory = useSlotValue(useStoreClub().slot).value ?? [];
  // Filtering the directory keeps its order, whatever the order in which the clubs were chosen.
  const clubs = directory.filter(
    (club) => chosen.includes(club.id) && asList(club.externalLinks).length > 0,
  );

  const [chooseLink] = useAction(async (club: Club) => {
    const links = asList(club.externalLinks);
    // A link's position serves as its id: picking the second button gives '1', which Number turns
    // into 1 to find links[1] again.
    const buttons = links.map(({ title }, place) => ({ id: String(place), title }));
    const { link } = links[Number(await displayButtons({ title: localText.booking, buttons }))];
    // An entry without an address opens nothing.
    if (link) openRoute('webviewScreen', { url: link });
  });

  // The title below names the club as soon as several are chosen, even if just one of them has
  // links, so it stays clear whose page opens.
  if (clubs.length === 0) return null;
  return (
    <PVLViewSurface themeShade="s2" style={[styles.bar, style]}>
      {clubs.map((club) => (
        <PVLButton
          key={club.id}
          size="s"
          iconR="open-in-new"
          title={chosen.length > 1 ? `${localText.booking} (${club.name})` : localText.booking}
          onPress={() => chooseLink(club)}
          style={styles.button}
        />
      ))}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    borderRadius: 0,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  button: { flexGrow: 1, flexShrink: 1 },
});
