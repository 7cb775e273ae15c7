/*
 * Places a pill at the foot of its parent, with an optional icon, a count in a badge and a title,
 * and builds the filter button on top of it. The strip around the pill is laid over the parent's
 * content but takes no touches itself, so what lies beside the pill can still be pressed.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type NVLFloatBottomButtonProps = {
  onPress: () => void;
  iconName?: string;
  /**
   * Zero, the default, or less hides the badge.
   */
  badgeNumber?: number;
  title?: string;
};

/**
 * Keeps the number to two digits, as the badge has a fixed width: 120 shows as 99.
 */
const highestBadgeNumber = 99;

/** A pill that floats over the bottom of its parent. */
export function NVLFloatBottomButton({
  onPress,
  iconName,
  badgeNumber = 0,
  title,
}: NVLFloatBottomButtonProps) {
  const { palette } = useNVLTheme();
  // The colours of the surface are swapped here: its `on` colour becomes the background, and icon
  // and title take 'surface' as their alternative shade. The badge number ignores the font scaling
  // of the system, because its circle stays 20 by 20.
  return (
    <ScreenFoot style={styles.strip}>
      <Touchable
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.pill, { backgroundColor: palette.surface.on }]}
      >
        <PressReach by={4} />
        {iconName ? <NVLIcon name={iconName} size={18} themeShadeAlt="surface" /> : null}
        {badgeNumber > 0 ? (
          <NVLViewSurface themeShade="c1" style={styles.badge}>
            <NVLLabel themeShade="c1" allowFontScaling={false} style={styles.number}>
              {Math.min(badgeNumber, highestBadgeNumber)}
            </NVLLabel>
          </NVLViewSurface>
        ) : null}
        <NVLLabel themeShadeAlt="surface" style={styles.title}>
          {title}
        </NVLLabel>
      </Touchable>
    </ScreenFoot>
  );
}

export function NVLFilterButton(props: Pick<NVLFloatBottomButtonProps, 'onPress' | 'badgeNumber'>) {
  const { localText } = useTranslation('NVLFilterButton');
  return (
    <NVLFloatBottomButton {...props} iconName="tune-vertical" title={localText.filterButton} />
  );
}

/**
 * In a parent 360 wide the strip measures 328, and the pill, centred in it, grows with its title
 * up to that width.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 0,
    left: 16,
    right: 16,
    paddingBottom: 24,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 16,
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.3)',
  },
  badge: { width: 20, height: 20, justifyContent: 'center', borderRadius: 10 },
  number: { fontSize: 12, fontWeight: '600' },
  title: { fontSize: 14, fontWeight: '500' },
});
