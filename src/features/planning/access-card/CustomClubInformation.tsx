/*
 * Puts the club's own text for the access card screen on a padded surface, centred.
 */
import { StyleSheet } from 'react-native';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** What the club has to say about its door, if anything. */
export function CustomClubInformation() {
  // The label may be missing at any level of the custom view. A value that is no string, or an
  // empty one, renders nothing at all.
  const text = useContextCustomView().customLabels?.AccessCardScreen?.clubInformation;
  if (typeof text !== 'string' || !text) return null;
  return (
    <PVLViewSurface themeShade="sw" style={styles.surface}>
      <PVLLabel tag="b3" themeShade="sw" textAlign="center">
        {text}
      </PVLLabel>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({ surface: { padding: 24, borderRadius: 0 } });
