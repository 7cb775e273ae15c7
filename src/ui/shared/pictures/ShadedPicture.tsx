import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { followedCorners } from '@/ui/shared/layout/followedCorners';

type ShadedPictureProps = {
  /** Gets the corners that make it lie exactly over the picture. */
  renderShade: (corners: ViewStyle) => ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A picture under the shade that keeps white text on it legible. */
export const ShadedPicture = ({ renderShade, style, children }: ShadedPictureProps) => (
  <View style={[styles.box, style]}>
    {children}
    {renderShade(followedCorners(style, children))}
  </View>
);

const styles = StyleSheet.create({ box: { flexGrow: 1, alignSelf: 'stretch' } });
