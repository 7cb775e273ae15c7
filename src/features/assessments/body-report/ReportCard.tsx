import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { InbodyTitle } from './InbodyTitle';

type ReportCardProps = { title?: string; subtitle?: string; children?: ReactNode };

export const ReportCard = ({ title, subtitle, children }: ReportCardProps) => (
  <PVLViewSurface themeShade="s1" style={styles.card}>
    {title ? <InbodyTitle title={title} subtitle={subtitle} /> : null}
    {children}
  </PVLViewSurface>
);

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 8, paddingVertical: 16, borderRadius: 12 },
});
