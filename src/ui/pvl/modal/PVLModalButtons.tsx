import { type ComponentProps, type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalHeaderIcon } from './PVLModalHeaderIcon';
import { PVLModalSheet } from './PVLModalSheet';

type ButtonId = string | number | null;

type ModalButtonsOptions<Id extends ButtonId = ButtonId> = {
  iconName?: string;
  title?: string;
  text?: string;
  buttons?: readonly (Omit<ComponentProps<typeof PVLButton>, 'id'> & { id: Id })[];
  cancelLabel?: string;
};

export type PVLModalButtonsHandle = {
  displayButtons: <Id extends ButtonId>(
    options?: ModalButtonsOptions<Id>,
  ) => Promise<NonNullable<Id>>;
};

export function PVLModalButtons({ ref }: { ref?: Ref<PVLModalButtonsHandle> }) {
  const { localText } = useTranslation('PVLModalButtons');
  const { options, open, answer, decline, container } = usePromiseDialog<
    ModalButtonsOptions,
    string | number
  >();
  useImperativeHandle(
    ref,
    () => ({ displayButtons: open as PVLModalButtonsHandle['displayButtons'] }),
    [open],
  );
  const { iconName, title, text, buttons = [], cancelLabel } = options;

  return (
    <PVLModalSheet {...container} aria-label={title || text}>
      <DialogScrollView contentContainerStyle={styles.content}>
        <PVLModalHeaderIcon iconName={iconName} title={title} text={text} />
        {buttons.map(({ id, ...button }) => (
          <PVLButton
            key={id}
            tag="p"
            {...button}
            onPress={() => (id === null ? decline() : answer(id))}
          />
        ))}
        <PVLButton tag="t" title={cancelLabel ?? localText.cancel} onPress={decline} />
      </DialogScrollView>
    </PVLModalSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16, paddingTop: 8 } });
