import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLLabel, type PVLLabelProps } from '@/ui/pvl/text/PVLLabel';

/** One line of the picture, where the device's text size has no say. */
export const PictureLabel = (label: PVLLabelProps) => (
  <PVLLabel allowFontScaling={false} headingLevel={null} numberOfLines={1} {...label} />
);

/** Below this a line would be unreadable, so it is cut instead. */
const smallestScale = 0.4;

const placements = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

type FittedPictureLabelProps = Omit<PVLLabelProps, 'textAlign'> & {
  textAlign?: keyof typeof placements;
};

/** A line that shrinks to fit its room. A browser lacks `adjustsFontSizeToFit`. */
export function FittedPictureLabel({
  textAlign = 'left',
  style,
  ...label
}: FittedPictureLabelProps) {
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const scale = room > 0 && width > room ? room / width : 1;
  const alignItems = placements[textAlign];
  return (
    <View
      style={[styles.room, { alignItems }]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <View style={{ alignItems, width: `${100 / smallestScale}%` }}>
        <PictureLabel
          {...label}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[style, { transform: [{ scale }], transformOrigin: textAlign }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ room: { alignSelf: 'stretch' } });
