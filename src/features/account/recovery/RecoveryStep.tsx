/*
 * Lays out one step of the recovery: icon, heading, explanation and then the fields given as
 * children, in a column that scrolls.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PanelIcon } from '@/features/account/form/PanelIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';

type RecoveryStepProps = {
  icon: ComponentProps<typeof PanelIcon>['name'];
  title: string;
  explanation: string;
  children: ReactNode;
};

/**
 * With "handled" a button gets the first tap even while the keyboard is open; otherwise that tap
 * would only close the keyboard.
 */
export const RecoveryStep = ({ icon, title, explanation, children }: RecoveryStepProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
    <PanelIcon name={icon} />
    <PVLLabel tag="h4" headingLevel={1}>
      {title}
    </PVLLabel>
    <PVLLabel odd="t2">{explanation}</PVLLabel>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  column: { ...formColumn, gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
