import { useEffect, useEffectEvent, useState } from 'react';
import { isServerError } from '@/app/http/QueryManager';
import { getSession, useContextSession } from '@/app/session/session';
import { initStorageManager } from '@/app/storage/StorageManager';
import type { Translations } from '@/localization/loadTranslations';
import {
  type AccessQrValue,
  getResamaniaQRCode,
  setupResamaniaIdentificator,
} from '@/stores/access/accessIdentifier';

type ErrorText = keyof Translations['AccessCardQrcode'];
type AccessCode = { code?: AccessQrValue; error?: ErrorText };
/** A refusal counts at the club that has spoken it. */
type Card = { code?: AccessQrValue; refusal?: { clubId: string; text: ErrorText } };

const refreshRate = 300_000;
const shortestRefresh = 1000;
const longestRefresh = 24 * 60 * 60 * 1000;

/** A timer takes neither a missing lifetime nor one of months: it would never rest. */
const toRefreshInterval = (lifetimeInMs = refreshRate): number =>
  Math.min(Math.max(lifetimeInMs || refreshRate, shortestRefresh), longestRefresh);

/** Why the server gives no card, where the member can do something about it. */
const refusalTexts: Record<string, ErrorText> = {
  InstallationId: 'errorMessageInstallation',
  BadIdentificator: 'errorMessageBadIdentificator',
};

const findRefusal = (error: unknown): ErrorText | undefined =>
  isServerError(error) ? refusalTexts[error.resource?.type ?? ''] : undefined;

/** The member's door code: the one on the phone at once, then kept current by the server. */
export function useAccessCode(): AccessCode {
  const { mainClubId } = useContextSession();
  const [{ code, refusal }, setCard] = useState<Card>({});
  /** The club whose fetched code may be shown from the phone. */
  const [fetchedClubId, setFetchedClubId] = useState<string | null>(null);
  const [refreshInterval, setRefreshInterval] = useState(refreshRate);

  const show = (next: AccessQrValue) => setCard((card) => ({ ...card, code: next }));
  const refuse = (clubId: string, text: ErrorText) =>
    setCard((card) => ({ ...card, refusal: { clubId, text } }));

  const showStored = async () => {
    const stored = await getResamaniaQRCode();
    if (stored && !stored.noCache) show(stored);
  };

  const fetchCode = async (clubId: string) => {
    const installationId = await initStorageManager().getInstallationId();
    // Sent after the next club's request, this one would make that one count as outdated.
    if (clubId !== getSession().mainClubId) return;
    const record = await setupResamaniaIdentificator(clubId, installationId);
    if (clubId !== getSession().mainClubId) return; // The member is at another door by now.
    if (!record) return refuse(clubId, 'errorMessage');
    if (!record.noCache) {
      setFetchedClubId(clubId);
      return showStored();
    }
    setFetchedClubId(null);
    setRefreshInterval(toRefreshInterval(record.TTL));
    const { qrcodeValue = '', barcodeRecommendedSize } = record;
    show({ qrcodeValue, barcodeRecommendedSize });
  };

  const refresh = useEffectEvent(async (clubId: string | null, isStoredEnough: boolean) => {
    await showStored();
    // While the app is still starting the club is not known, and the phone's own code has to do.
    if (clubId === null || isStoredEnough) return;
    await fetchCode(clubId).catch((failure) => {
      const text = findRefusal(failure);
      if (text) refuse(clubId, text);
      // A code on screen still opens the door.
      else setCard((card) => (card.code ? card : { refusal: { clubId, text: 'errorMessage' } }));
    });
  });

  useEffect(() => {
    void refresh(mainClubId, fetchedClubId === mainClubId);
    const timer = setInterval(() => void refresh(mainClubId, false), refreshInterval);
    return () => clearInterval(timer);
  }, [mainClubId, fetchedClubId, refreshInterval]);

  return { code, error: refusal?.clubId === mainClubId ? refusal.text : undefined };
}
