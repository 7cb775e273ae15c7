import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { ShadedPicture } from '@/ui/shared/pictures/ShadedPicture';

type ShadowInsideProps = {
  hide?: boolean;
  /** From 0 to 1. Less than 1 only where no text stands on the picture. */
  strength?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Darkens a picture towards its lower corners, where white text stands. */
export function ShadowInside({ hide = false, strength = 1, ...picture }: ShadowInsideProps) {
  // A page looks a gradient up by its id, and finds none in a screen that is hidden.
  const gradientId = `shadow${useId().replace(/\W/g, '')}`;
  const renderShade = (corners: ViewStyle) =>
    hide ? null : (
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.shade, corners]}>
        {/* A square stretched to the picture: the gradient stretches with it, unmeasured. */}
        <Svg
          width="100%"
          height="100%"
          viewBox="0 0 100 100"
          preserveAspectRatio="none"
          style={[StyleSheet.absoluteFill]}
        >
          <Defs>
            <RadialGradient id={gradientId} cx={50} cy={20} r={175} gradientUnits="userSpaceOnUse">
              <Stop offset={0} stopColor="#000000" stopOpacity={0} />
              <Stop offset={1} stopColor="#000000" stopOpacity={strength} />
            </RadialGradient>
          </Defs>
          <Rect width={100} height={100} fill={`url(#${gradientId})`} />
        </Svg>
      </View>
    );
  return <ShadedPicture {...picture} renderShade={renderShade} />;
}

const styles = StyleSheet.create({ shade: { overflow: 'hidden', pointerEvents: 'none' } });
