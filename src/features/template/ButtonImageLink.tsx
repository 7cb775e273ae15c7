/*
 * Draws a picture tile whose press opens a web address built from a template. The raw `url` goes
 * through `useUrlTemplate`, and the result decides both whether the tile can be pressed and where
 * the press leads.
 */
import { StyleSheet } from 'react-native';
import { useUrlTemplate } from '@/features/shared/useUrlTemplate';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonImage } from '@/ui/nvl/tiles/NVLButtonImage';
import { openURL } from '@/ui/shared/links/openURL';

type ButtonImageLinkProps = {
  /** May hold fields such as "§athleteId§". */
  url?: string;
  imageUrl?: string;
  title?: string | null;
  surTitle?: string;
  /** Stands above the title too, and wins over `surTitle`. */
  subTitle?: string | null;
  iconName?: string | null;
  aspectRatio?: number;
  hideShadow?: boolean;
};

/** A picture tile that opens one of the club's links. */
export function ButtonImageLink(props: ButtonImageLinkProps) {
  const { url, imageUrl, title, surTitle, subTitle, iconName, aspectRatio, hideShadow } = props;
  // The default title serves only as a spoken name, for a tile whose title is empty and whose
  // `subTitle` and `surTitle` are both null or undefined.
  const { localText } = useTranslation('ButtonLabelLink');
  const address = useUrlTemplate(url);
  // Without an address the tile keeps its place in the layout, but is disabled and drawn at half
  // opacity.
  const isDisabled = address === undefined;
  return (
    <NVLButtonImage
      imageSource={imageUrl}
      title={title}
      surTitle={subTitle ?? surTitle}
      aria-label={title ? undefined : (subTitle ?? surTitle ?? localText.defaultTitle)}
      iconName={iconName ?? undefined}
      aspectRatio={aspectRatio}
      hideShadow={hideShadow}
      isDisabled={isDisabled}
      onPress={() => openURL(address)}
      style={isDisabled && styles.disabled}
    />
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
