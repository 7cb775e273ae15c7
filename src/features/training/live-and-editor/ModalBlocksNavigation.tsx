/*
 * Lists the training's blocks in a sheet, one row for each, with a button below to add another. It
 * is opened through a ref and takes no subject: the blocks, the current one and the operations on
 * them come from the two context hooks. Pressing a row dismisses the sheet and moves to that
 * block, while the buttons for actions and for adding do not dismiss it from here.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlock } from '@/stores/training/workoutReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { countSeriesDone } from './blockLookups';
import { useShownBlocks, useTrainingBlocks } from './TrainingBlocksContext';

export type ModalBlocksNavigationHandle = {
  /** Resolves once the sheet has closed. */
  displayBlockNavigation(): Promise<void>;
};

/** The list of the blocks: to jump to one, to change one, or to add one. */
export function ModalBlocksNavigation({ ref }: { ref?: Ref<ModalBlocksNavigationHandle> }) {
  const { localText } = useTranslation('ModalBlocksNavigation');
  const { addBlock } = useTrainingBlocks();
  const { blocks } = useShownBlocks();
  const { open, decline, container } = usePromiseDialog<object>();
  useImperativeHandle(ref, () => ({ displayBlockNavigation: () => open().catch(() => {}) }));
  // isAdding puts the button into its loading state while addBlock is running.
  const [add, isAdding] = useAction(addBlock);
  return (
    <PVLModalSheet {...container} disableSwipe aria-label={localText.title}>
      <DialogScrollView contentContainerStyle={styles.list}>
        {blocks.map((block) => (
          <ModalBlocksNavigationItem key={block.id} item={block} onModalDismiss={decline} />
        ))}
      </DialogScrollView>
      <PVLSeparator />
      <PVLButton
        tag="t"
        size="l"
        iconL="plus-box"
        title={localText.addBlock}
        loading={isAdding}
        onPress={() => add()}
      />
    </PVLModalSheet>
  );
}

type ItemProps = { item: WorkoutReportBlock; onModalDismiss(): void };

function ModalBlocksNavigationItem({ item, onModalDismiss }: ItemProps) {
  const { localText } = useTranslation('General');
  // The progress bar is drawn only for the kind 'Perform'; other kinds show just the name.
  const { kind, displayBlockActions } = useTrainingBlocks();
  const { currentBlockRoute, showBlock } = useShownBlocks();
  const [offerActions] = useAction(() => displayBlockActions({ blockId: item.id }));
  // The route of a block is its id, so the two can be compared directly. The current row gets
  // another shade and cannot be pressed, as it would lead to where the user already is. Its
  // actions button still works.
  const isCurrent = item.id === currentBlockRoute;
  // The function counts over a list of blocks, so this one is wrapped to get its own series alone.
  // With 3 of 4 done the bar gets 0.75. Without series it gets 0 / 0, which is NaN and is handled
  // in the bar.
  const [count, done] = countSeriesDone({ blocks: [item] });
  return (
    <PVLViewSurface themeShade={isCurrent ? 's2' : 's1'} style={styles.row}>
      <Touchable
        disabled={isCurrent}
        onPress={() => {
          // The sheet is told to close before the block changes, so the user ends up on the chosen
          // block and not behind the list.
          onModalDismiss();
          showBlock(item.id);
        }}
        style={styles.body}
      >
        {kind === 'Perform' ? <PVLProgressBar completion={done / count} /> : null}
        <PVLLabel tag="b2" flex={1}>
          {item.name}
        </PVLLabel>
      </Touchable>
      <Touchable
        aria-label={`${localText.actions}, ${item.name}`}
        onPress={() => offerActions()}
        style={styles.options}
      >
        <PVLIcon name="dots-horizontal" size={24} />
      </Touchable>
    </PVLViewSurface>
  );
}

/** A small bar, filled from 0 to 1. */
function PVLProgressBar({ completion = 0 }: { completion?: number }) {
  // NaN would pass through Math.min and Math.max into the width, so anything that is not finite
  // counts as 0. The rest is held between 0 and 1: 2 / 3 gives 67%, and 1.2 gives 100%.
  const share = Number.isFinite(completion) ? Math.min(Math.max(completion, 0), 1) : 0;
  return (
    <PVLViewSurface themeShade="sc2" style={styles.track}>
      <PVLViewSurface
        themeShade="sc3"
        style={[styles.fill, { width: `${Math.round(share * 100)}%` }]}
      />
    </PVLViewSurface>
  );
}

/**
 * fill needs no height of its own: the track is a row, whose children stretch to its height of 6,
 * and the width is set inline from the share.
 */
const styles = StyleSheet.create({
  list: { gap: 2, padding: 12 },
  row: { flexDirection: 'row', minHeight: 52 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  options: { justifyContent: 'center', paddingHorizontal: 14 },
  track: { flexDirection: 'row', width: 32, height: 6, borderRadius: 4 },
  fill: { borderRadius: 4 },
});
