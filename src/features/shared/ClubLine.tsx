/*
 * Draws a club as a row with its icon, its name and, when known, its distance, followed by
 * progress, a chevron and the caller's own children. The row keeps no choice of its own: a press
 * goes to onSelect, and the caller reports the work that follows through isBusy. Progress takes
 * the chevron's place while that work runs.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatDistance } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { Touchable } from '@/ui/shared/touch/Touchable';

type ClubLineProps = {
  name?: string;
  appIcon?: string;
  /** Metres from the device. Only a finite number is shown. */
  geoDistance?: number | '';
  /**
   * Without it the row is disabled and only displays the club.
   */
  onSelect?: () => void;
  showChevron?: boolean;
  /** What the last press has begun still runs. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands at the end of the row. */
  children?: ReactNode;
};

/**
 * Sets the icon's width and height and the row's least height together, so the row is never lower
 * than its icon.
 */
const defaultIconSize = 48;

/** The row of one club in every list of clubs. */
export function ClubLine({
  name,
  appIcon,
  geoDistance,
  onSelect,
  showChevron = false,
  isBusy = false,
  style,
  children,
}: ClubLineProps) {
  const { localText } = useTranslation('ClubLine');
  // When there is no picture to show, the placeholder fills the same box.
  const picture = usePicture({ uri: appIcon });
  // Number.isFinite does not convert its argument, so an empty string is refused instead of
  // counting as 0, while a real 0 is shown as a distance. It does not narrow the type either,
  // hence the Number call.
  const distance = Number.isFinite(geoDistance) ? formatDistance(Number(geoDistance)) : undefined;

  return (
    <Touchable
      disabled={!onSelect}
      aria-busy={isBusy}
      onPress={onSelect}
      style={[styles.row, style]}
    >
      <PVLViewSurface themeShade="s2" style={styles.icon}>
        {picture ? (
          <Image {...picture} contentFit="scale-down" style={StyleSheet.absoluteFill} />
        ) : (
          <ImagePlaceHolder />
        )}
      </PVLViewSurface>
      <View style={styles.texts}>
        <PVLLabel tag="s1" numberOfLines={1}>
          {name}
        </PVLLabel>
        <PVLLabel empty tag="b1" odd="t2" numberOfLines={1}>
          {distance && fillString(localText.clubDistance, distance)}
        </PVLLabel>
      </View>
      {isBusy ? <LittleProgress /> : null}
      {showChevron && !isBusy ? <PVLIcon name="chevron-right" size={16} odd="t3" /> : null}
      {children}
    </Touchable>
  );
}

// Exposed on the component so that other layouts can match the icon's size without repeating the
// number.
ClubLine.defaultIconSize = defaultIconSize;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: defaultIconSize },
  icon: {
    width: defaultIconSize,
    height: defaultIconSize,
    borderRadius: 8,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
});
