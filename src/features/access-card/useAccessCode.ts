import { useEffect, useEffectEvent, useState } from 'react';
import { isServerError } from '@/app/http/QueryManager';
import { useContextSession } from '@/app/session/session';
import { initStorageManager } from '@/app/storage/StorageManager';
import type { Translations } from '@/localization/loadTranslations';
import {
  type AccessQrValue,
  getResamaniaQRCode,
  setupResamaniaIdentificator,
} from '@/stores/accessIdentifier';

type ErrorText = keyof Translations['AccessCardQrcode'];
type AccessCode = { code?: AccessQrValue; error?: ErrorText };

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
  const [{ code, error }, setCard] = useState<AccessCode>({});
  const [isFetched, setIsFetched] = useState(false);
  const [refreshInterval, setRefreshInterval] = useState(refreshRate);

  const show = (next: AccessQrValue) => setCard((card) => ({ ...card, code: next }));
  const refuse = (text: ErrorText) => setCard((card) => ({ ...card, error: text }));

  const showStored = async () => {
    const stored = await getResamaniaQRCode();
    if (stored && !stored.noCache) show(stored);
  };

  const fetchCode = async (clubId: string) => {
    const installationId = await initStorageManager().getInstallationId();
    const record = await setupResamaniaIdentificator(clubId, installationId);
    if (!record) return refuse('errorMessage');
    if (!record.noCache) {
      setIsFetched(true);
      return showStored();
    }
    setRefreshInterval(toRefreshInterval(record.TTL));
    const { qrcodeValue = '', barcodeRecommendedSize } = record;
    show({ qrcodeValue, barcodeRecommendedSize });
  };

  const refresh = useEffectEvent(async (clubId: string | null, isStoredEnough: boolean) => {
    await showStored();
    // While the app is still starting the club is not known, and the phone's own code has to do.
    if (clubId === null || isStoredEnough) return;
    await fetchCode(clubId).catch((failure) => {
      const refusal = findRefusal(failure);
      if (refusal) refuse(refusal);
      // A code on screen still opens the door.
      else setCard((card) => (card.code ? card : { error: 'errorMessage' }));
    });
  });

  useEffect(() => {
    void refresh(mainClubId, isFetched);
    const timer = setInterval(() => void refresh(mainClubId, false), refreshInterval);
    return () => clearInterval(timer);
  }, [mainClubId, isFetched, refreshInterval]);

  return { code, error };
}
