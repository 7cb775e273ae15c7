import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/PVLIcon';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { PVLViewSurface } from '@/ui/pvl/PVLViewSurface';

/** A failure that no field is to blame for, above the button that was pressed. */
export function FailureNotice({ text }: { text?: string | null }) {
  return (
    <View aria-live="polite">
      {text ? (
        <PVLViewSurface themeShade="sd" style={styles.notice}>
          <PVLIcon name="alert-circle-outline" themeShade="sd" />
          <PVLLabel tag="s1" flex={1}>
            {text}
          </PVLLabel>
        </PVLViewSurface>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
});
