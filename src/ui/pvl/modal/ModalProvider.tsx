import { createContext, type ReactNode, use, useState } from 'react';
import { LayerHost } from '@/ui/shared/modal/LayerHost';
import { PVLModalActions, type PVLModalActionsHandle } from './PVLModalActions';
import { PVLModalAlert, type PVLModalAlertHandle } from './PVLModalAlert';
import { PVLModalButtons, type PVLModalButtonsHandle } from './PVLModalButtons';
import { PVLModalChoice, type PVLModalChoiceHandle } from './PVLModalChoice';
import { PVLModalConfirm, type PVLModalConfirmHandle } from './PVLModalConfirm';
import { PVLModalConfirmStrict, type PVLModalConfirmStrictHandle } from './PVLModalConfirmStrict';
import { PVLModalEditDuration, type PVLModalEditDurationHandle } from './PVLModalEditDuration';
import { PVLModalEditText, type PVLModalEditTextHandle } from './PVLModalEditText';
import { PVLModalFilter, type PVLModalFilterHandle } from './PVLModalFilter';
import { PVLModalInfo, type PVLModalInfoHandle } from './PVLModalInfo';
import { PVLModalSelect, type PVLModalSelectHandle } from './PVLModalSelect';
import { PVLModalSelectDate, type PVLModalSelectDateHandle } from './PVLModalSelectDate';
import { PVLModalSelectItems, type PVLModalSelectItemsHandle } from './PVLModalSelectItems';
import { PVLModalSortItems, type PVLModalSortItemsHandle } from './PVLModalSortItems';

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

const functionNames = [
  'displayActions',
  'displayAlert',
  'displayButtons',
  'displayChoice',
  'displayConfirm',
  'displayConfirmStrict',
  'displayEditDuration',
  'displayEditText',
  'displayFilter',
  'displayInfo',
  'displaySelect',
  'displaySelectDate',
  'displaySelectItems',
  'displaySortItems',
] as const satisfies readonly (keyof ModalContext)[];

function createModalService() {
  const dialogs: { [name in keyof ModalContext]?: (options?: object) => Promise<unknown> } = {};
  /** Takes what a dialog offers, as soon as it is mounted. */
  const attach = (handle: object | null) => void Object.assign(dialogs, handle);
  // Screens may hold a function for as long as the provider lives.
  const functions = functionNames.map((name) => [
    name,
    (options?: object) => dialogs[name]?.(options),
  ]);
  return { attach, modals: Object.fromEntries(functions) as ModalContext };
}

const Context = createContext<ModalContext | undefined>(undefined);

/** The dialogs of the nearest provider. There is one above every screen. */
export const useContextModal = () => use(Context) as ModalContext;

/** Holds one dialog of each kind, and draws all sheets and overlays that are opened below it. */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const [{ attach, modals }] = useState(createModalService);
  return (
    <Context value={modals}>
      <LayerHost>
        <PVLModalAlert ref={attach} />
        <PVLModalChoice ref={attach} />
        <PVLModalInfo ref={attach} />
        <LayerHost>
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
          {children}
        </LayerHost>
      </LayerHost>
    </Context>
  );
}
