import { Children, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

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

const corners = [
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

type Corners = Pick<ViewStyle, (typeof corners)[number]>;

function onlyChildStyle(children: ReactNode): ViewStyle {
  const [child, ...others] = Children.toArray(children);
  if (others.length > 0 || !isValidElement<{ style?: StyleProp<ViewStyle> }>(child)) return {};
  return StyleSheet.flatten(child.props.style) ?? {};
}

/** The corners that a layer needs to lie exactly over a box and the one picture in it. */
function followedCorners(style: StyleProp<ViewStyle>, children: ReactNode): Corners {
  const box = StyleSheet.flatten(style) ?? {};
  const child = onlyChildStyle(children);
  const general = box.borderRadius ?? child.borderRadius ?? 0;
  return Object.fromEntries(
    corners.map((corner) => [corner, box[corner] ?? child[corner] ?? general]),
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, alignSelf: 'stretch' } });
