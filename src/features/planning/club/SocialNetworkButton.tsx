import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { capitalize } from '@/localization/textFunctions';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';

type SocialNetworkButtonProps = {
  /** Also the name of its icon. */
  socialNetwork: string;
  size: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands on a shaded picture, which is dark in both modes. */
export const SocialNetworkButton = ({
  socialNetwork,
  size,
  onPress,
  style,
}: SocialNetworkButtonProps) => (
  <Touchable
    role="link"
    aria-label={capitalize(socialNetwork)}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <NVLIcon name={socialNetwork} size={size} color="#ffffff" />
  </Touchable>
);

const styles = StyleSheet.create({ button: { padding: 8 } });
