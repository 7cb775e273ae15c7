import { HeaderBackButton } from '@react-navigation/elements';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { NVLPalette } from '@/ui/theme/NVLThemeProvider';

type HeaderBackImageProps = { tintColor?: string; style?: StyleProp<TextStyle> };

function HeaderBackImageChevron({ tintColor, style }: HeaderBackImageProps) {
  return <PVLIcon name="chevron-left" size={26} color={tintColor} style={[styles.image, style]} />;
}

export function HeaderBackImageClose({ tintColor }: HeaderBackImageProps) {
  return <PVLIcon name="close" size={24} color={tintColor} style={styles.image} />;
}

/** The library would name it in English, after the screen that it leads to. */
function HeaderBack(props: ComponentProps<typeof HeaderBackButton>) {
  const { localText } = useTranslation('UXWendrel');
  return (
    <HeaderBackButton
      {...props}
      accessibilityLabel={localText.labelBack}
      style={[styles.back, props.style]}
    />
  );
}

const headerLeft: StackNavigationOptions['headerLeft'] = ({ canGoBack, ...back }) =>
  canGoBack ? <HeaderBack {...back} /> : null;

/**
 * The options that all stacks of screens share. Without a palette the header takes the colours of
 * the navigation theme.
 */
export const headerOptions = (
  palette: NVLPalette | null,
  isMotionReduced = false,
  overrides: StackNavigationOptions = {},
): StackNavigationOptions => ({
  gestureEnabled: false,
  headerStyle: [styles.header, palette && { backgroundColor: palette.background.raw }],
  headerTintColor: palette?.background.on,
  headerLeftContainerStyle: styles.side,
  headerRightContainerStyle: styles.side,
  headerTitleContainerStyle: styles.title,
  headerTitleStyle: PVLLabel.getStyleTag('s2'),
  headerTitleAlign: 'center',
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage: HeaderBackImageChevron,
  headerLeft,
  headerShadowVisible: false,
  // In a browser a long screen would otherwise grow beyond the window, with its end out of reach.
  cardStyle: styles.card,
  animation: isMotionReduced ? 'none' : 'default',
  ...overrides,
});

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden' },
  // A browser knows no hit slop.
  back: { minWidth: 48, minHeight: 48, marginHorizontal: 0, justifyContent: 'center' },
  image: { marginLeft: 0 },
  header: { elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 },
  side: { flexGrow: 1, flexBasis: 54 },
  title: { flexShrink: 1, flexGrow: 1, marginHorizontal: 0, alignItems: 'center' },
});
