import { PVLModalActions, type PVLModalActionsHandle } from './PVLModalActions';
import {
  PVLModalAlert,
  type PVLModalAlertHandle,
  PVLModalInfo,
  type PVLModalInfoHandle,
} from './PVLModalAlert';
import {
  PVLModalButtons,
  type PVLModalButtonsHandle,
  PVLModalChoice,
  type PVLModalChoiceHandle,
} from './PVLModalChoice';
import {
  PVLModalConfirm,
  type PVLModalConfirmHandle,
  PVLModalConfirmStrict,
  type PVLModalConfirmStrictHandle,
} from './PVLModalConfirm';
import { PVLModalEditText, type PVLModalEditTextHandle } from './PVLModalEditText';
import { PVLModalFilter, type PVLModalFilterHandle } from './PVLModalFilter';
import { PVLModalSelect, type PVLModalSelectHandle } from './PVLModalSelect';
import {
  PVLModalEditDuration,
  type PVLModalEditDurationHandle,
  PVLModalSelectDate,
  type PVLModalSelectDateHandle,
} from './PVLModalSelectDate';
import {
  PVLModalSelectItems,
  type PVLModalSelectItemsHandle,
  PVLModalSortItems,
  type PVLModalSortItemsHandle,
} from './PVLModalSelectItems';

/**
 * Asks the member something. Each promise settles once its dialog is gone, and rejects without a
 * reason when the member declines.
 */
export type ModalContext = PVLModalActionsHandle &
  PVLModalAlertHandle &
  PVLModalButtonsHandle &
  PVLModalChoiceHandle &
  PVLModalConfirmHandle &
  PVLModalConfirmStrictHandle &
  PVLModalEditDurationHandle &
  PVLModalEditTextHandle &
  PVLModalFilterHandle &
  PVLModalInfoHandle &
  PVLModalSelectHandle &
  PVLModalSelectDateHandle &
  PVLModalSelectItemsHandle &
  PVLModalSortItemsHandle;

type DialogsProps = {
  /** Takes what each dialog offers, as soon as it is mounted. */
  attach: (handle: object | null) => void;
};

/** Messages that may come while a sheet is open, and lie above it. */
export const MessageDialogs = ({ attach }: DialogsProps) => (
  <>
    <PVLModalAlert ref={attach} />
    <PVLModalChoice ref={attach} />
    <PVLModalInfo ref={attach} />
  </>
);

export const SheetDialogs = ({ attach }: DialogsProps) => (
  <>
    <PVLModalActions ref={attach} />
    <PVLModalButtons ref={attach} />
    <PVLModalConfirm ref={attach} />
    <PVLModalConfirmStrict ref={attach} />
    <PVLModalEditDuration ref={attach} />
    <PVLModalEditText ref={attach} />
    <PVLModalFilter ref={attach} />
    <PVLModalSelect ref={attach} />
    <PVLModalSelectDate ref={attach} />
    <PVLModalSelectItems ref={attach} />
    <PVLModalSortItems ref={attach} />
  </>
);
