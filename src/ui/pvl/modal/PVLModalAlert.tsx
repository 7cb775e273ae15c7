import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { useAlertDialog } from '@/ui/shared/modal/useAlertDialog';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';
import { PVLModalBasic } from './PVLModalBasic';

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

const styles = StyleSheet.create({
  surface: { flexShrink: 1, gap: 20, padding: 20 },
  texts: { gap: 8 },
});
