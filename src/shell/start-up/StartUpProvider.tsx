import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react';
import { initStorageManager } from '@/app/StorageManager';
import { getSession, useContextSession } from '@/app/session';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { restartApp } from '@/platform/restart';
import { followForgottenIdentificator } from '@/stores/account/accessIdentifier';
import { followAccountDeletion } from '@/stores/account/memberSession';
import { clientAppVersionCheck } from '@/stores/account/sessionApi';
import { showToast } from '@/ui/shared/toast/toast';
import { restoreSession } from './restoreSession';

const waitingTimeBeforeShowingQRCode = 3000;

type StartUp = {
  isStarting: boolean;
  userEmail?: string;
  /** Start-up takes long, so the member gets the card that opens the door. */
  isCardOffered: boolean;
  skipCard: () => void;
};

const StartUpContext = createContext<StartUp>({
  isStarting: true,
  isCardOffered: false,
  skipCard: () => {},
});

export const useContextStartUp = (): StartUp => use(StartUpContext);

/**
 * Restores the member's session once, when the app starts. Renders nothing until the phone has told
 * whether it knows a member, which takes a moment, so that a visitor sees no splash before the login.
 */
export function StartUpProvider({ children }: { children: ReactNode }) {
  const [isStorageRead, setIsStorageRead] = useState(false);
  const [isStarting, setIsStarting] = useState(true);
  const [userEmail, setUserEmail] = useState<string>();
  const [isCardOffered, setIsCardOffered] = useState(false);

  useLayoutEffect(() => {
    const end = new AbortController();
    let offer: ReturnType<typeof setTimeout> | undefined;
    let isToastAllowed = true;

    const [check, request] = clientAppVersionCheck();
    check.catch(() => {}); // A refusal has already brought up the update screen.

    const offerCard = () => {
      isToastAllowed = false;
      setIsCardOffered(true);
    };
    const listeners = {
      onStorageRead: (email?: string) => {
        setIsStorageRead(true);
        setUserEmail(email);
      },
      onAccessCard() {
        if (!end.signal.aborted) offer = setTimeout(offerCard, waitingTimeBeforeShowingQRCode);
      },
      onOffline() {
        if (!isToastAllowed) return;
        void showToast(getCurrentTranslations().AppSwitchNavigator.networkConnexionFailed);
      },
    };
    const finish = () => {
      clearTimeout(offer);
      end.abort();
      setIsStarting(false);
    };
    restoreSession(listeners, end.signal).then(finish, finish);
    return () => {
      clearTimeout(offer);
      end.abort();
      request.abort();
    };
  }, []);

  // After a sign-out the login offers the address of who has just left, not of the one before.
  const { athleteId } = useContextSession();
  useEffect(() => {
    if (athleteId === null) return;
    void initStorageManager()
      .getLoginUserEmail()
      .then((email) => setUserEmail(email ?? undefined));
  }, [athleteId]);

  useEffect(() => followAccountDeletion(() => setUserEmail(undefined)), []);

  useEffect(followOtherTabs, []);
  useEffect(() => followForgottenIdentificator(() => setIsCardOffered(false)), []);

  const skipCard = () => setIsCardOffered(false);
  return (
    <StartUpContext value={{ isStarting, userEmail, isCardOffered, skipCard }}>
      {isStorageRead ? children : null}
    </StartUpContext>
  );
}

const storage = initStorageManager();

/**
 * In another tab the member may have signed out, or the next one in. Without a fresh start this tab
 * would go on showing the first one, and its refused requests would end the session of the next.
 */
const followOtherTabs = (): (() => void) =>
  storage.followLoginUserToken(async () => {
    const { userToken } = getSession();
    if (userToken === null) return;
    const stored = await storage.getLoginUserToken().catch(() => userToken);
    if (stored !== userToken && getSession().userToken === userToken) restartApp();
  });
