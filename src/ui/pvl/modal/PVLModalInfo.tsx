/*
 * Shows a titled sheet of collapsible sections for reading. displayInfo opens it and at once marks
 * the dialog as one that may simply be closed, since nothing in it gives an answer. The heading
 * stays fixed above the scroll view, and the sections are drawn from the options of the current
 * call.
 */
import { Fragment, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible } from '@/ui/pvl/surfaces/Collapsible';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalSwipeable } from './PVLModalSwipeable';

type InfoSection = { title?: string; content?: string };

type ModalInfoOptions = {
  surTitle?: string;
  title?: string;
  contents?: readonly InfoSection[];
};

export type PVLModalInfoHandle = { displayInfo: (options?: ModalInfoOptions) => Promise<void> };

export function PVLModalInfo({ ref }: { ref?: Ref<PVLModalInfoHandle> }) {
  const { options, call, open, keep, container } = usePromiseDialog<ModalInfoOptions>();
  useImperativeHandle(
    ref,
    () => ({
      displayInfo: (info) => {
        const closing = open(info);
        // Called without a value, as there is nothing to return. It makes closing the sheet
        // resolve the promise, so callers can await the end of reading without handling a
        // rejection.
        keep();
        return closing;
      },
    }),
    [open, keep],
  );
  // contents falls back to an empty list, so the sheet can also render while no options are set.
  const { surTitle, title, contents = [] } = options;

  // The scroll view is keyed by call, so a new opening starts at the top with its sections in
  // their initial state. The heading holds no state and needs no key.
  return (
    <PVLModalSwipeable {...container} aria-label={title || surTitle}>
      <View style={styles.head}>
        <PVLLabel empty tag="b2" odd="t2">
          {surTitle}
        </PVLLabel>
        <PVLLabel empty tag="h3" odd="t2" maxFontSizeMultiplier={1.3}>
          {title}
        </PVLLabel>
      </View>
      <PVLSeparator />
      <DialogScrollView key={call}>
        {contents.map((section, index) => (
          // Sections have no name of their own, and never move.
          <Fragment key={index}>
            {index > 0 ? <PVLSeparator /> : null}
            <Section {...section} />
          </Fragment>
        ))}
      </DialogScrollView>
      <PVLSeparator />
    </PVLModalSwipeable>
  );
}

/**
 * The title sits in a view with flex 1, so it fills the header's free width and long titles wrap
 * there.
 */
const Section = ({ title, content }: InfoSection) => (
  <Collapsible
    styleHeader={styles.header}
    headerElement={
      <View style={styles.title}>
        <PVLLabel empty tag="h5">
          {title}
        </PVLLabel>
      </View>
    }
  >
    <PVLLabel tag="b1" style={styles.content}>
      {content}
    </PVLLabel>
  </Collapsible>
);

const styles = StyleSheet.create({
  head: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  header: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  title: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
