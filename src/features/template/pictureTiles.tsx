/*
 * Holds three picture components for club templates: one opens a web address, one opens an app
 * screen and one only shows its picture. The two buttons leave the drawing to the `NVL` tiles and
 * work out the press action, the spoken label and the fallbacks between props. They keep no state
 * of their own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import type { RouteCall } from '@/app/navigation/routes';
import { isRecord } from '@/app/validation';
import { useUrlTemplate } from '@/features/shared/ButtonLabelLink';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import type { NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLButtonImage } from '@/ui/nvl/tiles/NVLButtonImage';
import { NVLButtonImageIcon } from '@/ui/nvl/tiles/NVLButtonImageIcon';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { openURL } from '@/ui/shared/links/openURL';

/**
 * Each prop is optional because an entry may bring none: `readProps` leaves out whatever has a
 * wrong type.
 */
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
  // A null `subTitle` gives way to `surTitle`: null with 'New' shows 'New' above the title. An
  // empty string doesn't give way, since `??` passes over only null and undefined.
  const { url, imageUrl, title, surTitle, subTitle, iconName, aspectRatio, hideShadow } = props;
  const { localText } = useTranslation('ButtonLabelLink');
  const address = useUrlTemplate(url);
  // This one flag both blocks the press and dims the tile, so the two can't disagree.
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

type ButtonImageNavigationProps = {
  navigationScreen?: string;
  navigationParams?: Record<string, unknown>;
  imageUrl?: string;
  title?: string | null;
  subTitle?: string | null;
  iconName?: string | null;
  /** Wins over `iconName`. */
  iconProps?: NVLIconProps;
  /**
   * Wins over a ratio found in `style`: 2 here and `{ aspectRatio: 1.5 }` there give 2.
   */
  aspectRatio?: number;
  hideShadow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The value is checked at run time because the `StyleProp` type also allows lists, false and null,
 * from which no ratio is read.
 */
const ratioOf = (style: unknown) =>
  isRecord(style) && typeof style.aspectRatio === 'number' ? style.aspectRatio : undefined;

/** A picture tile that opens a screen of the app. A name that no screen has opens nothing. */
export function ButtonImageNavigation(props: ButtonImageNavigationProps) {
  const { navigationScreen, navigationParams, title, subTitle, iconName, iconProps, style } = props;
  const { localText } = useTranslation('ButtonLabelLink');
  // The pair is spread into the arguments of `openRoute`, so `CartScreen` without parameters
  // becomes `openRoute('CartScreen', {})`.
  const open = () => {
    // A screen that needs parameters throws without a record of them.
    if (navigationScreen) openRoute(...([navigationScreen, navigationParams ?? {}] as RouteCall));
  };
  return (
    <NVLButtonImageIcon
      imageSource={props.imageUrl}
      title={title}
      subTitle={subTitle}
      aria-label={title || subTitle ? undefined : localText.defaultTitle}
      iconProps={iconProps ?? (iconName ? { name: iconName } : undefined)}
      aspectRatio={props.aspectRatio ?? ratioOf(style)}
      hideShadow={props.hideShadow}
      onPress={open}
      style={style}
    />
  );
}

type ImageRatioProps = { imageUrl?: string; aspectRatio?: number; hideShadow?: boolean };

/**
 * The entry `img a.png 0 3.1x` arrives here with a ratio of 3.1, while `img a.png 1 0` brings
 * none, since 0 isn't positive, and so gets 2.3.
 */
export function ImageRatio({ imageUrl, aspectRatio = 2.3, hideShadow }: ImageRatioProps) {
  return (
    <ViewRatio aspectRatio={aspectRatio} style={styles.frame}>
      <ShadowInside hide={hideShadow} style={StyleSheet.absoluteFill}>
        <NVLPicture source={imageUrl} style={StyleSheet.absoluteFill} />
      </ShadowInside>
    </ViewRatio>
  );
}

/**
 * The picture and its shadow are positioned absolutely and add no height, so the frame's size has
 * to come from `ViewRatio`. The hidden overflow cuts them to the rounded corners.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  frame: { borderRadius: 8, overflow: 'hidden' },
});
