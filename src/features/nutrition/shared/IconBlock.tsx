/*
 * Stacks an icon, a title and a body text in a centred column.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type IconBlockProps = { icon: string; iconSize: number; title: string; body: string };

export const IconBlock = ({ icon, iconSize, title, body }: IconBlockProps) => (
  <View style={styles.block}>
    <PVLIcon name={icon} size={iconSize} themeShadeAlt="nutrition.lime" />
    <PVLLabel tag="s1" textAlign="center">
      {title}
    </PVLLabel>
    <PVLLabel odd="t2" textAlign="center">
      {body}
    </PVLLabel>
  </View>
);

/**
 * This centres the children as boxes; the labels need textAlign as well, for text that wraps over
 * several lines.
 */
const styles = StyleSheet.create({ block: { alignItems: 'center', gap: 4 } });
