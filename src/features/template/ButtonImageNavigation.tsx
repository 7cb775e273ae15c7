/*
 * Draws a picture tile that moves to an app screen named by a plain string. The ratio and the icon
 * are settled first and passed to `NVLButtonImageIcon`, and a press hands the screen name and its
 * parameters to `openRoute`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import type { RouteCall } from '@/app/navigation/routes';
import { isRecord } from '@/app/validation/isRecord';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLButtonImageIcon } from '@/ui/nvl/tiles/NVLButtonImageIcon';

type ButtonImageNavigationProps = {
  navigationScreen?: string;
  navigationParams?: Record<string, unknown>;
  imageUrl?: string;
  title?: string | null;
  subTitle?: string | null;
  iconName?: string | null;
  /** Wins over `iconName`. */
  iconProps?: NVLIconProps;
  aspectRatio?: number;
  hideShadow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Reads the ratio from a single style object: `{ aspectRatio: 1.5 }` gives 1.5. A text ratio or a
 * list of styles gives undefined.
 */
const ratioOf = (style: unknown) =>
  isRecord(style) && typeof style.aspectRatio === 'number' ? style.aspectRatio : undefined;

/** A picture tile that opens a screen of the app. A name that no screen has opens nothing. */
export function ButtonImageNavigation(props: ButtonImageNavigationProps) {
  const { navigationScreen, navigationParams, title, subTitle, iconName, iconProps, style } = props;
  const { localText } = useTranslation('ButtonLabelLink');
  // The cast is needed because the name and the parameters arrive as a loose string and record,
  // which the compiler can't match to one route. With an absent or empty name the press does
  // nothing.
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
