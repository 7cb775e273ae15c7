import { StyleSheet, View } from 'react-native';
import { isNetworkError, isServerError } from '@/app/http/QueryManager';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';
import { OfflineNotice } from '@/ui/pvl/progress/LoadState';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

export const EmptyWeek = ({ text }: { text: string }) => (
  <View style={styles.column}>
    <PVLIcon name="weight-lifter" size={24} odd="t2" />
    <PVLLabel odd="t2" textAlign="center">
      {text}
    </PVLLabel>
  </View>
);

export function TagList({ tags }: { tags: string[] }) {
  if (tags.length === 0) return null;
  return (
    <View style={styles.tags}>
      {[...new Set(tags)].map((tag) => (
        <PVLTagLabel key={tag} text={tag} />
      ))}
    </View>
  );
}

type UnavailableProps = { error: unknown; texts: { resourceGone: string; errorOnLoad: string } };

/** Takes the place of a workout or a pack that cannot be shown. */
export function Unavailable({ error, texts }: UnavailableProps) {
  const isGone = isServerError(error) && error.restCode === 'resourceGone';
  return (
    <View style={styles.unavailable}>
      <PVLLabel tag="h5" odd="t2" textAlign="center" headingLevel={1}>
        {isGone ? texts.resourceGone : texts.errorOnLoad}
      </PVLLabel>
      <OfflineNotice show={isNetworkError(error)} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 4, padding: 16 },
  unavailable: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
