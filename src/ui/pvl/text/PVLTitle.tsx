/*
 * Shows a title as a level 1 heading, with 32 of space below it.
 */
import { StyleSheet } from 'react-native';
import { PVLLabel } from './PVLLabel';

export function PVLTitle({ title }: { title?: string }) {
  return (
    <PVLLabel tag="h3" headingLevel={1} style={styles.title}>
      {title}
    </PVLLabel>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 32 } });
