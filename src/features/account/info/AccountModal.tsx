import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { AccountInfo } from './AccountInfo';

export type AccountModalHandle = {
  /** Settles once the sheet has closed. */
  displayAccount: () => Promise<void>;
};

/** The way out for a member who is signed in but not in the app yet. Needs a `ModalProvider`. */
export function AccountModal({ ref }: { ref?: Ref<AccountModalHandle> }) {
  const { localText } = useTranslation('AccountInfo');
  const { open, keep, container } = usePromiseDialog();
  useImperativeHandle(
    ref,
    () => ({
      displayAccount: () => {
        const closing = open();
        keep();
        return closing;
      },
    }),
    [open, keep],
  );
  return (
    <PVLModalSheet {...container} aria-label={localText.title}>
      <AccountInfo />
    </PVLModalSheet>
  );
}
