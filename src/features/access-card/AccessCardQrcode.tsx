/*
 * Draws the member's door code, or the reason why there is none, or a spinner until either is
 * known. While the screen has the focus it is bright and guarded against capture.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useTranslation } from '@/localization/LocalizationProvider';
import { preventScreenCapture } from '@/platform/screenCapture';
import { MediumProgress } from '@/ui/pvl/MediumProgress';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { handleBrightnessOnFocus } from './handleBrightnessOnFocus';
import { useAccessCode } from './useAccessCode';

const defaultQrCodeSize = 0.8;

/** The code that opens the club's door, bright and as large as its reader wants it. */
export function AccessCardQrcode() {
  const { localText } = useTranslation('AccessCardQrcode');
  const title = useTranslation('MinimalQRCodeScreen').localText.screenTitle;
  const { width } = useWindowDimensions();
  const { code, error } = useAccessCode();
  const [isEnlarged, setIsEnlarged] = useState(false);
  // Both effects are functions of their modules and keep their identity; an inline arrow would
  // stop and start the effect at each render.
  useFocusEffect(handleBrightnessOnFocus);
  useFocusEffect(preventScreenCapture);

  // Comes before the code because the hook can hold both, and a refusal then hides the stored
  // code.
  if (error) {
    return (
      <View style={styles.area}>
        <PVLLabel tag="b3" themeShade="sw" textAlign="center">
          {localText[error]}
        </PVLLabel>
      </View>
    );
  }
  if (!code) return <MediumProgress />;
  // On a screen 400 wide, a recommended 0.5 gives 200, and a press changes that to 320. Without a
  // recommendation it is 320 either way.
  const size = (!isEnlarged && code.barcodeRecommendedSize) || defaultQrCodeSize;
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={() => setIsEnlarged(!isEnlarged)}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      <QRCode value={code.qrcodeValue} size={width * size} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: '#ffffff',
  },
  pressed: { opacity: 0.8 },
});
