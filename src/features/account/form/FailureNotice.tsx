import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type FailureNoticeProps = {
  text?: string | null;
  /** The button that was pressed. */
  children: ReactNode;
};

/** Shows a failure that belongs to no field, above the button that led to it. */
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
