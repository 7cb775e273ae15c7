import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

const icons = { ms: 'check-circle', mw: 'clock-outline', md: 'alert-circle-outline' };

type StatusLineProps = { themeShade: keyof typeof icons; text: string };

/** How an action went. Only the icon is coloured: a yellow text is hard to read. */
export function StatusLine({ themeShade, text }: StatusLineProps) {
  return (
    <View style={styles.row}>
      <PVLIcon name={icons[themeShade]} themeShadeAlt={themeShade} />
      <PVLLabel tag="s1" flex={1}>
        {text}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
});
