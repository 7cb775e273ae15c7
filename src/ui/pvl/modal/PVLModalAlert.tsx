import { Fragment, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { Collapsible } from '@/ui/pvl/surfaces/Collapsible';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { useAlertDialog } from '@/ui/shared/modal/useAlertDialog';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';
import { PVLModalBasic } from './PVLModalBasic';
import { PVLModalSwipeable } from './PVLModalSheet';

type ModalAlertOptions = {
  /** Callers pass on what a server sent: anything but a text is left out. */
  title?: unknown;
  text?: string;
  continueLabel?: string;
};

export type PVLModalAlertHandle = { displayAlert: (options?: ModalAlertOptions) => Promise<void> };

export function PVLModalAlert({ ref }: { ref?: Ref<PVLModalAlertHandle> }) {
  const { localText } = useTranslation('PVLModalAlert');
  const { options, open, answer, container } = useAlertDialog<ModalAlertOptions>();
  useImperativeHandle(ref, () => ({ displayAlert: open }), [open]);
  const { bottom } = useLayerInsets();
  const { text = '', continueLabel } = options;
  const title = typeof options.title === 'string' ? options.title : undefined;

  return (
    <PVLModalBasic
      {...container}
      role="alertdialog"
      aria-label={title ?? text}
      style={{ padding: 24, paddingBottom: 24 + bottom }}
    >
      <PVLViewSurface themeShade="s1" style={styles.surface}>
        <DialogScrollView contentContainerStyle={styles.texts}>
          <PVLLabel empty tag="h6" textAlign="center">
            {title}
          </PVLLabel>
          <PVLLabel empty tag="b1" textAlign="center">
            {text}
          </PVLLabel>
        </DialogScrollView>
        <PVLButton
          themeShade="c1"
          title={continueLabel ?? localText.continue}
          onPress={() => answer()}
        />
      </PVLViewSurface>
    </PVLModalBasic>
  );
}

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
        keep();
        return closing;
      },
    }),
    [open, keep],
  );
  const { surTitle, title, contents = [] } = options;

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
  surface: { flexShrink: 1, gap: 20, padding: 20 },
  texts: { gap: 8 },
  head: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  header: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  title: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
