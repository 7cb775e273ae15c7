/*
 * Shows a list of buttons in a dialog and resolves the caller's promise with the id of the one
 * pressed. The options go through `NVLDialog` to `OptionList`, which binds each button to `answer`
 * with its id and the cancel button to `decline`.
 */
import { Fragment, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton, type NVLButtonProps } from '@/ui/nvl/buttons/NVLButton';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
  NVLModalText,
} from './NVLDialog';
import { NVLModalPanel } from './NVLModalPanel';

/**
 * Callers give an id instead of a press handler, since the list sets the handler itself.
 */
type NVLOptionButton<Id> = Omit<NVLButtonProps, 'onPress'> & { id: Id };

type Options<Id> = Omit<DialogTexts, 'continueLabel'> & {
  /** Stands under the title. */
  text?: string;
  /**
   * Left out, it counts as an empty list, and just the cancel button remains.
   */
  buttons?: readonly NVLOptionButton<Id>[];
  /** Puts a line under each button. */
  separator?: boolean;
};

export type NVLModalOptionsHandle = {
  /** Resolves with the id of the button pressed. */
  displayConfirm: <Id>(options?: Options<Id>) => Promise<Id>;
};

/**
 * The cast bridges two typings: the handle picks its id type at each call, while the dialog is
 * typed once with `unknown`. It holds because the answer is always an id from the buttons of that
 * same call.
 */
export const NVLModalOptions = ({ ref }: { ref?: Ref<NVLModalOptionsHandle> }) => (
  <NVLDialog ref={ref as Ref<DialogHandle<Options<unknown>, unknown>>} Content={OptionList} />
);

/**
 * Buttons are keyed by place, as an id may be of a type that cannot serve as a key. A button may
 * override the shade, but not the handler, which comes after its own props.
 */
function OptionList({ options, answer, decline }: DialogContentProps<Options<unknown>, unknown>) {
  const { localText } = useTranslation('NVLModalOptions');
  const { title, text, buttons = [], separator = false, cancelLabel } = options;
  return (
    <NVLModalPanel
      title={title}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      {text ? <NVLModalText textAlign="center">{text}</NVLModalText> : null}
      <View>
        {buttons.map(({ id, style, ...button }, place) => (
          <Fragment key={place}>
            <NVLButton
              themeShade="c2"
              {...button}
              style={[styles.button, style]}
              onPress={() => answer(id)}
            />
            {separator ? <NVLSeparator /> : null}
          </Fragment>
        ))}
      </View>
    </NVLModalPanel>
  );
}

const styles = StyleSheet.create({ button: { minHeight: 48, marginVertical: 4 } });
