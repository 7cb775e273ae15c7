/*
 * Runs the restoring of the session next to the app version check and turns its news into state
 * for the start screen. Success and failure both end the start, and unmounting cancels what is
 * still running.
 */
import { useEffect, useState } from 'react';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { clientAppVersionCheck } from '@/stores/appVersionApi';
import { showToast } from '@/ui/shared/toast';
import { restoreSession } from './restoreSession';

const waitingTimeBeforeShowingQRCode = 3000;

type StartUp = {
  isStarting: boolean;
  userEmail?: string;
  /** Start-up takes long, so the member gets the card that opens the door. */
  isCardOffered: boolean;
  skipCard: () => void;
};

/** Restores the member's session once, when the app starts. */
export function useStartUp(): StartUp {
  const [isStarting, setIsStarting] = useState(true);
  const [userEmail, setUserEmail] = useState<string>();
  const [isCardOffered, setIsCardOffered] = useState(false);

  useEffect(() => {
    const end = new AbortController();
    let offer: ReturnType<typeof setTimeout> | undefined;
    // Falls once the card is offered, so no offline toast appears from then on.
    let isToastAllowed = true;

    const [check, request] = clientAppVersionCheck();
    check.catch(() => {}); // A refusal has already brought up the update screen.

    const offerCard = () => {
      isToastAllowed = false;
      setIsCardOffered(true);
    };
    const news = {
      onEmail: setUserEmail,
      onAccessCard() {
        // News that comes after the end must not start a timer that nothing would clear.
        if (!end.signal.aborted) offer = setTimeout(offerCard, waitingTimeBeforeShowingQRCode);
      },
      onOffline() {
        if (!isToastAllowed) return;
        void showToast(getCurrentTranslations().AppSwitchNavigator.networkConnexionFailed);
      },
    };
    const finish = () => {
      // A start that ends within the 3000 ms never offers the card.
      clearTimeout(offer);
      end.abort();
      setIsStarting(false);
    };
    restoreSession(news, end.signal).then(finish, finish);
    return () => {
      clearTimeout(offer);
      end.abort();
      // Finishing the start leaves the version check running; unmounting cuts it off.
      request.abort();
    };
  }, []);

  return { isStarting, userEmail, isCardOffered, skipCard: () => setIsCardOffered(false) };
}
