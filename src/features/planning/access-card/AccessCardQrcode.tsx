import { useFocusEffect } from '@react-navigation/native';
import { encodeQR } from 'qr';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import {
  isNetworkError,
  isServerError,
  isTemporaryFailure,
  retryDelayInMs,
} from '@/app/http/QueryManager';
import { initStorageManager } from '@/app/StorageManager';
import { getSession, useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { brightenScreen, preventScreenCapture } from '@/platform/screen';
import {
  type AccessQrValue,
  getResamaniaQRCode,
  setupResamaniaIdentificator,
} from '@/stores/account/accessIdentifier';
import { MediumProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

const defaultQrCodeSize = 0.8;
/** The share of a low window's height that is left for the code. */
const heightForCode = 0.6;

/** The code that opens the club's door, bright and as large as its reader wants it. */
export function AccessCardQrcode() {
  const { localText } = useTranslation('AccessCardQrcode');
  const { noNetwork } = useTranslation('General').localText;
  const title = useTranslation('MinimalQRCodeScreen').localText.screenTitle;
  const { palette } = useContextTheme();
  const { width, height } = useWindowDimensions();
  const { code, error, failure } = useAccessCode();
  const [isEnlarged, setIsEnlarged] = useState(false);
  useFocusEffect(brightenScreen);
  useFocusEffect(preventScreenCapture);

  if (error) {
    return (
      <View style={styles.area}>
        <PVLLabel tag="b3" themeShade="sw" textAlign="center" style={styles.error}>
          {localText[error]}
        </PVLLabel>
      </View>
    );
  }
  if (!code) {
    return (
      <View style={styles.area}>
        <MediumProgress color={palette.sw.on} containerStyle={styles.progress} />
        {failure ? (
          <PVLLabel tag="b3" themeShade="sw" textAlign="center" style={styles.error}>
            {isNetworkError(failure) ? noNetwork : localText.errorMessage}
          </PVLLabel>
        ) : null}
      </View>
    );
  }
  const size = (!isEnlarged && Number(code.barcodeRecommendedSize)) || defaultQrCodeSize;
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={() => setIsEnlarged(!isEnlarged)}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      <QRCode text={code.qrcodeValue} size={Math.min(width, height * heightForCode) * size} />
    </Pressable>
  );
}

function QRCode({ text, size }: { text: string; size: number }) {
  // The encoder insists on a border, which the card has by itself.
  const rows = encodeQR(text, 'raw', { ecc: 'medium', border: 1 }).slice(1, -1);
  const squares = rows.flatMap((row, y) =>
    row.slice(1, -1).map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')),
  );
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${rows.length} ${rows.length}`}>
      <Path d={squares.join('')} fill="#000000" />
    </Svg>
  );
}

type ErrorText = keyof Translations['AccessCardQrcode'];
type AccessCode = {
  code?: AccessQrValue;
  error?: ErrorText;
  /** Why there is no code yet. Another try follows. */
  failure?: unknown;
};
/** A refusal counts at the club that has spoken it. */
type CardState = Omit<AccessCode, 'error'> & { refusal?: { clubId: string; text: ErrorText } };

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
  const [{ code, refusal, failure }, setCard] = useState<CardState>({});
  /** The club whose fetched code may be shown from the phone. */
  const [fetchedClubId, setFetchedClubId] = useState<string | null>(null);
  const [refreshInterval, setRefreshInterval] = useState(refreshRate);

  const show = (next: AccessQrValue) => setCard((card) => ({ refusal: card.refusal, code: next }));
  const refuse = (clubId: string, text: ErrorText) =>
    setCard((card) => ({ code: card.code, refusal: { clubId, text } }));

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
    await fetchCode(clubId).catch((reason) => {
      const text = findRefusal(reason);
      if (text) return refuse(clubId, text);
      setCard((card) => {
        if (card.code) return card; // It still opens the door.
        if (isTemporaryFailure(reason)) return { ...card, failure: reason };
        return { refusal: { clubId, text: 'errorMessage' } };
      });
    });
  });

  useEffect(() => {
    void refresh(mainClubId, fetchedClubId === mainClubId);
    const timer = setInterval(() => void refresh(mainClubId, false), refreshInterval);
    return () => clearInterval(timer);
  }, [mainClubId, fetchedClubId, refreshInterval]);

  useEffect(() => {
    if (!failure) return;
    const retry = setTimeout(() => void refresh(mainClubId, false), retryDelayInMs);
    return () => clearTimeout(retry);
  }, [mainClubId, failure]);

  return { code, error: refusal?.clubId === mainClubId ? refusal.text : undefined, failure };
}

const styles = StyleSheet.create({
  // Readers want white around the code, in dark mode as well, so nothing is drawn near it.
  area: {
    flexGrow: 1,
    paddingVertical: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  error: { padding: 24 },
  progress: { flexGrow: 0, flexBasis: 'auto' },
  pressed: { opacity: 0.8 },
});
