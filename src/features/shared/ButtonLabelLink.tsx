/*
 * Draws a row that opens a club's link once the fields in its address are filled in. The hook
 * below resolves the template from the session's main club and the club and athlete stores, and
 * the row stays disabled until it has a result. The hook is exported, so other code can resolve a
 * link without this row.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { loadUrlTemplate } from '@/stores/club/urlTemplate';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { openURL } from '@/ui/shared/links/openURL';
import type { NVLShade } from '@/ui/theme/nvlShades';

type ButtonLabelLinkProps = {
  /** May hold fields such as "§athleteId§". */
  url?: string;
  /**
   * Null or undefined gives the translated default, while an empty string is kept.
   */
  title?: string | null;
  subTitle?: string;
  iconName?: string;
  iconThemeShadeAlt?: NVLShade;
  style?: StyleProp<ViewStyle>;
};

/** A row that opens one of the club's links. */
export function ButtonLabelLink(props: ButtonLabelLinkProps) {
  const { url, title, subTitle, iconName, iconThemeShadeAlt, style } = props;
  const { localText } = useTranslation('ButtonLabelLink');
  const address = useUrlTemplate(url);
  return (
    <NVLButtonLabel
      title={title ?? localText.defaultTitle}
      subTitle={subTitle}
      iconProps={{ name: iconName ?? 'link', themeShadeAlt: iconThemeShadeAlt }}
      isDisabled={address === undefined}
      onPress={() => openURL(address)}
      style={style}
    />
  );
}

/** A club's link, filled in for the main club and the member. Undefined until both are known. */
export function useUrlTemplate(template: unknown): string | undefined {
  // The main club's id is also among the load's dependencies, so another club leads to another
  // address.
  const { mainClubId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const { getStoreAthlete } = useStoreAthlete();
  // The template may be of any type. Whatever is not a string becomes an empty one, and the load
  // then returns null without asking the stores.
  const url = typeof template === 'string' ? template : '';
  return useLoad(
    () => (url ? loadUrlTemplate(url, mainClubId, { getStoreClubOnce, getStoreAthlete }) : null),
    [url, mainClubId],
    { retriesOffline: true },
  ).value;
}
