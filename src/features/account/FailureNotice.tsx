import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/PVLIcon';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { PVLViewSurface } from '@/ui/pvl/PVLViewSurface';

type FailureNoticeProps = {
  text?: string | null;
  /** The button that was pressed. */
  children: ReactNode;
};

/** Tells of a failure that no field is to blame for, above the button that led to it. */
export function FailureNotice({ text, children }: FailureNoticeProps) {
  return (
    <View>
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
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12, padding: 12 },
});
