import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLModalHeaderIcon } from './PVLModalHeaderIcon';
import { PVLModalSheet } from './PVLModalSheet';

type ModalConfirmOptions = {
  iconName?: string;
  title?: string;
  text?: string;
  confirmLabel?: string;
  confirmThemeShade?: PVLShade;
  cancelLabel?: string;
};

export type PVLModalConfirmHandle = {
  displayConfirm: (options?: ModalConfirmOptions) => Promise<void>;
};

export function PVLModalConfirm({ ref }: { ref?: Ref<PVLModalConfirmHandle> }) {
  const { localText } = useTranslation('PVLModalConfirm');
  const { options, open, answer, decline, container } = usePromiseDialog<ModalConfirmOptions>();
  useImperativeHandle(ref, () => ({ displayConfirm: open }), [open]);
  const { confirmLabel, confirmThemeShade = 'c1', cancelLabel, ...head } = options;

  return (
    <PVLModalSheet
      {...container}
      disableSwipe
      role="alertdialog"
      aria-label={head.title || head.text}
    >
      <DialogScrollView contentContainerStyle={styles.head}>
        <PVLModalHeaderIcon {...head} />
      </DialogScrollView>
      <View style={styles.buttons}>
        <PVLButton
          tag="p"
          size="l"
          themeShade={confirmThemeShade}
          title={confirmLabel ?? localText.confirm}
          onPress={() => answer()}
        />
        <PVLButton tag="t" size="l" title={cancelLabel ?? localText.cancel} onPress={decline} />
      </View>
    </PVLModalSheet>
  );
}

const styles = StyleSheet.create({
  head: { padding: 24, paddingBottom: 8 },
  buttons: { gap: 8, padding: 16 },
});
