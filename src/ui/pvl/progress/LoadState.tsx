import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import type { Load } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { LittleProgress, MediumProgress } from './PVLProgress';

export type LoadStateProps = {
  load: Pick<Load<unknown>, 'error' | 'isRetrying' | 'isReloading' | 'reload'>;
  /**
   * `screen` fills the place of the content, and `card` takes the room that it needs.
   * `line` stands beside content that is out of date, and shows nothing while there is no error.
   */
  as?: 'screen' | 'card' | 'line';
  /** For a screen that has neither a header nor tabs to leave it by. */
  wayOut?: WayOut;
  /** For a place that has a picture of its own. */
  hidesIcon?: boolean;
  /** The room that a card keeps for its content. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Says what becomes of a load: it is waited for, or it failed and the member may try again.
 * Without a network the wait goes on, as long as the load retries by itself.
 */
export function LoadState({ load, as = 'screen', wayOut, hidesIcon, style }: LoadStateProps) {
  const { localText } = useTranslation('General');
  const isOffline = load.isRetrying && isNetworkError(load.error);
  if (as === 'line') return <LoadLine load={load} isOffline={isOffline} style={style} />;

  const place = as === 'card' ? styles.card : styles.screen;
  if (load.error !== undefined && !load.isReloading && !isOffline) {
    return (
      <View role="alert" style={[place, style]}>
        <PVLLoadFailure hidesIcon={hidesIcon} onRetry={load.reload} wayOut={wayOut} />
      </View>
    );
  }
  return (
    <View style={[place, styles.waiting, style]}>
      {as === 'card' ? <LittleProgress /> : <MediumProgress containerStyle={styles.progress} />}
      <OfflineNotice show={isOffline} />
      {wayOut && isOffline ? (
        <PVLButton
          tag="t"
          title={wayOut.title ?? localText.back}
          onPress={() => wayOut.onPress()}
        />
      ) : null}
    </View>
  );
}

function LoadLine({ load, isOffline, style }: LoadStateProps & { isOffline: boolean }) {
  const { localText } = useTranslation('General');
  const hasFailed = load.error !== undefined;
  return (
    <View style={hasFailed && [styles.line, style]}>
      <OfflineNotice show={isOffline} />
      {hasFailed && !isOffline ? (
        <View role="alert" style={styles.row}>
          <PVLIcon name="cloud-off-outline" odd="t2" />
          <PVLLabel tag="b1" odd="t2" flex={1}>
            {localText.loadFailure}
          </PVLLabel>
          <PVLButton size="s" title={localText.retry} onPress={() => load.reload()} />
        </View>
      ) : null}
    </View>
  );
}

/** Says beside a progress indicator why it takes so long. */
export function OfflineNotice({ show }: { show: boolean }) {
  const { localText } = useTranslation('General');
  return (
    <View aria-live="polite">
      {show ? (
        <View style={styles.notice}>
          <PVLIcon name="wifi-off" odd="t2" />
          <PVLLabel tag="b1" odd="t2">
            {localText.noNetwork}
          </PVLLabel>
        </View>
      ) : null}
    </View>
  );
}

/** The title is "Back" unless it says more. */
type WayOut = { title?: string; onPress(): void };

type PVLLoadFailureProps = {
  /** For a place that has a picture of its own. */
  hidesIcon?: boolean;
  onRetry(): void;
  /** For a screen that has neither a header nor tabs to leave it by. */
  wayOut?: WayOut;
};

/** Shown where content could not be loaded, so that a failure does not look like "nothing here". */
function PVLLoadFailure({ hidesIcon = false, onRetry, wayOut }: PVLLoadFailureProps) {
  const { localText } = useTranslation('General');
  return (
    <View style={styles.column}>
      {hidesIcon ? null : <PVLIcon name="cloud-off-outline" size={32} odd="t2" />}
      <PVLLabel odd="t2" textAlign="center">
        {localText.loadFailure}
      </PVLLabel>
      <PVLButton title={localText.retry} onPress={() => onRetry()} />
      {wayOut ? (
        <PVLButton
          tag="t"
          title={wayOut.title ?? localText.back}
          onPress={() => wayOut.onPress()}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, justifyContent: 'center' },
  card: { justifyContent: 'center' },
  waiting: { gap: 16 },
  progress: { flexGrow: 0, flexBasis: 'auto' },
  line: { paddingVertical: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  notice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  column: { alignItems: 'center', gap: 12, padding: 24 },
});
