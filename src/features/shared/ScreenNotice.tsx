/*
 * Centres an icon, a text and any children, such as a button, in the space the parent gives.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type ScreenNoticeProps = { icon: string; text: string; children?: ReactNode };

/** Fills a screen that has nothing to show, and says why. */
export const ScreenNotice = ({ icon, text, children }: ScreenNoticeProps) => (
  <View style={styles.notice}>
    <PVLIcon name={icon} size={48} odd="t2" />
    <PVLLabel textAlign="center">{text}</PVLLabel>
    {children}
  </View>
);

/**
 * `flex: 1` takes the height the parent has left, so the centring needs a parent with height to
 * spare.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
