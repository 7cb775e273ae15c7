import { type HeaderBackButtonProps, HeaderButton, HeaderTitle } from '@react-navigation/elements';
import { useTheme } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { largestTitleScale } from '@/ui/shared/text/useTextGrowth';
import type { NVLPalette } from '@/ui/theme/NVLThemeProvider';

type HeaderBackImageProps = { tintColor?: string; style?: StyleProp<TextStyle> };

function HeaderBackImageChevron({ tintColor, style }: HeaderBackImageProps) {
  return <PVLIcon name="chevron-left" size={26} color={tintColor} style={[styles.image, style]} />;
}

export function HeaderBackImageClose({ tintColor }: HeaderBackImageProps) {
  return <PVLIcon name="close" size={24} color={tintColor} style={styles.image} />;
}

/**
 * The library's own button acts a frame after the press, and not at all if a busy app has handled
 * a press on a tab by then.
 */
function HeaderBack({ backImage, tintColor, href, onPress }: HeaderBackButtonProps) {
  const { localText } = useTranslation('General');
  const { colors } = useTheme();
  return (
    <HeaderButton
      href={href}
      onPress={onPress}
      accessibilityLabel={localText.backArrow}
      style={styles.back}
    >
      {backImage?.({ tintColor: tintColor ?? colors.text })}
    </HeaderButton>
  );
}

const headerLeft: StackNavigationOptions['headerLeft'] = ({ canGoBack, ...back }) =>
  canGoBack ? <HeaderBack {...back} /> : null;

const headerTitle: StackNavigationOptions['headerTitle'] = (title) => (
  <HeaderTitle {...title} maxFontSizeMultiplier={largestTitleScale} />
);

/**
 * A modal screen keeps its own transition. For the others a browser's default would zoom, and a list
 * that is measured meanwhile keeps the wrong width.
 */
const transitionOf = ({ presentation }: StackNavigationOptions) =>
  presentation ? 'default' : 'fade_from_right';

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
  headerTitle,
  headerTitleContainerStyle: styles.title,
  headerTitleStyle: PVLLabel.getStyleTag('s2'),
  headerTitleAlign: 'center',
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage: HeaderBackImageChevron,
  headerLeft,
  headerShadowVisible: false,
  // In a browser a long screen would otherwise grow beyond the window, with its end out of reach.
  cardStyle: styles.card,
  animation: isMotionReduced ? 'none' : transitionOf(overrides),
  ...overrides,
});

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden' },
  // A browser knows no hit slop.
  back: { minWidth: 48, minHeight: 48, paddingHorizontal: 0, justifyContent: 'center' },
  image: { marginLeft: 0 },
  header: { elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 },
  side: { flexGrow: 1, flexBasis: 54 },
  title: { flexShrink: 1, flexGrow: 1, marginHorizontal: 0, alignItems: 'center' },
});
