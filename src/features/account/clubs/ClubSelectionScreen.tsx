import { useRef } from 'react';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { AccountModal, type AccountModalHandle } from '@/features/account/info/AccountModal';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { ClubSelectionCommon } from './ClubSelectionCommon';
import { ClubSelectionHeader } from './ClubSelectionHeader';
import { ClubSelectionJoinCode } from './ClubSelectionJoinCode';
import { joinFirstClub } from './joinFirstClub';

/** What a member without a main club sees in place of the app. */
export function ClubSelectionScreen() {
  const account = useRef<AccountModalHandle>(null);
  const Mode = getBundleConfigValue('clubSelectionJoinCodeMode', false)
    ? ClubSelectionJoinCode
    : ClubSelectionCommon;
  return (
    <ModalProvider>
      <PVLScreen disableSafeViewArea>
        <ClubSelectionHeader modalAccountRef={account} />
        <Mode onClubPress={joinFirstClub} />
        <AccountModal ref={account} />
      </PVLScreen>
    </ModalProvider>
  );
}
