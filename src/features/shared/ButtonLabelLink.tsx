import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { openURL } from '@/ui/shared/links/openURL';
import type { NVLShade } from '@/ui/theme/nvlShades';
import { useUrlTemplate } from './useUrlTemplate';

type ButtonLabelLinkProps = {
  /** May hold fields such as "§athleteId§". */
  url?: string;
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
