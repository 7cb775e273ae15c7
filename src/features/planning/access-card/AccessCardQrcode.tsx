import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useTranslation } from '@/localization/LocalizationProvider';
import { brightenScreen } from '@/platform/brightness';
import { preventScreenCapture } from '@/platform/screenCapture';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useAccessCode } from './useAccessCode';

const defaultQrCodeSize = 0.8;
/** The share of a low window's height that is left for the code. */
const heightForCode = 0.6;

/** The code that opens the club's door, bright and as large as its reader wants it. */
export function AccessCardQrcode() {
  const { localText } = useTranslation('AccessCardQrcode');
  const title = useTranslation('MinimalQRCodeScreen').localText.screenTitle;
  const { palette } = useContextTheme();
  const { width, height } = useWindowDimensions();
  const { code, error } = useAccessCode();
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
  if (!code) return <MediumProgress color={palette.sw.on} />;
  const size = (!isEnlarged && Number(code.barcodeRecommendedSize)) || defaultQrCodeSize;
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={() => setIsEnlarged(!isEnlarged)}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      <QRCode value={code.qrcodeValue} size={Math.min(width, height * heightForCode) * size} />
    </Pressable>
  );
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
  pressed: { opacity: 0.8 },
});
