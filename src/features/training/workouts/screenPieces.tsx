import { StyleSheet, View } from 'react-native';
import { isServerError, isTemporaryFailure } from '@/app/http/QueryManager';
import type { Load } from '@/app/loading/useLoad';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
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

type UnavailableProps = {
  load: Load<unknown>;
  texts: { resourceGone: string; errorOnLoad: string };
};

/** Takes the place of a workout or a pack that cannot be shown, or not yet. */
export function Unavailable({ load, texts }: UnavailableProps) {
  const { error } = load;
  if (error === undefined || isTemporaryFailure(error)) return <LoadState load={load} />;
  const isGone = isServerError(error) && error.restCode === 'resourceGone';
  return (
    <View style={styles.unavailable}>
      <PVLLabel tag="h5" odd="t2" textAlign="center" headingLevel={1}>
        {isGone ? texts.resourceGone : texts.errorOnLoad}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 4, padding: 16 },
  unavailable: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
