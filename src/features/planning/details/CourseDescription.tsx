/*
 * Shows the description text of a class on a titled card, or nothing when there is no text to
 * read.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

export function CourseDescription({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseDescription');
  const detail = seance.description?.detail;
  // The type check comes first because trim exists on strings alone. A text of blanks, such as '
  // ', trims to '' and hides the card with its heading.
  if (typeof detail !== 'string' || !detail.trim()) return null;
  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      <PVLLabel tag="h6">{localText.seanceDescriptionHeader}</PVLLabel>
      <PVLLabel tag="b1">{detail.trim()}</PVLLabel>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 16 } });
