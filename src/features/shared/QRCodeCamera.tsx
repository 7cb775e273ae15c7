/*
 * Reads QR codes with the camera or, where the platform offers it, from a picture file, and hands
 * the text of either to the same callback. The camera permission decides what is drawn: a notice
 * after a refusal, otherwise the camera area with its frame. The scanner itself is mounted only
 * once permission is granted and while the screen has the focus. The permission hook asks at mount
 * and then follows the app's return to the foreground, so a member who allows the camera in the
 * settings needs no restart.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { canOpenAppSettings } from '@/platform/appSettings';
import { followAppState } from '@/platform/appState';
import {
  hasCameraPermission,
  QRScanner,
  readQRFromFile,
  requestCameraPermission,
} from '@/platform/qrScanner';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { showToast } from '@/ui/shared/toast/toast';

type QRCodeCameraProps = {
  /** Called again and again while a code is in view. */
  onBarCodeRead: (text: string) => void;
  /** The member asks for the system settings, to allow the camera. */
  onParamMove: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Reads QR codes while its screen has the focus. A browser also takes a picture of the code. */
export function QRCodeCamera({ onBarCodeRead, onParamMove, style }: QRCodeCameraProps) {
  const { localText } = useTranslation('QRCodeCamera');
  const isGranted = useCameraPermission();
  const isFocused = useIsFocused();

  // A null text is passed over in silence, and a failed read shows a toast. The second handler
  // covers only the reading, not an error thrown by onBarCodeRead.
  const readFile = () =>
    readQRFromFile?.().then(
      (text) => text !== null && onBarCodeRead(text),
      () => showToast(localText.noCode),
    );
  // Offered beside the camera and in the refusal notice, so a member without a camera can still
  // use a picture.
  const fileButton = readQRFromFile ? (
    <NVLButton title={localText.readFile} hideLoader onPress={readFile} />
  ) : null;

  // Compares with false because undefined means that the answer is pending. Until then the black
  // area and its frame are drawn without a scanner.
  if (isGranted === false) {
    return (
      <NVLViewSurface themeShade="background" style={[styles.refusal, style]}>
        <ScrollView contentContainerStyle={styles.notice}>
          <NVLIcon name="camera-off-outline" size={56} style={styles.icon} />
          <NVLLabel headingLevel={2} style={styles.title}>
            {localText.warningMessage}
          </NVLLabel>
          <NVLLabel style={styles.text}>{localText.unauthorized}</NVLLabel>
          {canOpenAppSettings ? (
            <NVLButton title={localText.buttonSetting} onPress={onParamMove} />
          ) : null}
          {fileButton}
        </ScrollView>
      </NVLViewSurface>
    );
  }
  // Losing the focus unmounts the scanner, so codes are not read behind another screen.
  return (
    <View style={[styles.camera, style]}>
      {isGranted && isFocused ? (
        <QRScanner onRead={onBarCodeRead} style={StyleSheet.absoluteFill} />
      ) : null}
      <View style={styles.frame} />
      <ScreenFoot style={styles.file}>{fileButton}</ScreenFoot>
    </View>
  );
}

/**
 * Asks for the camera once, at mount, and looks again when the member returns from the settings.
 * Undefined until they have decided.
 */
function useCameraPermission(): boolean | undefined {
  const [isGranted, setIsGranted] = useState<boolean>();
  useEffect(() => {
    // A request that fails counts as a refusal, which leads to the notice instead of an endless
    // wait.
    requestCameraPermission().then(setIsGranted, () => setIsGranted(false));
    // Returns what followAppState gives back, so that React calls it as the cleanup at unmount.
    return followAppState(async (isActive) => {
      // This check can only raise the state to true. A negative or failed one leaves it alone, so
      // it cannot bring up the notice while the first request is still open.
      if (isActive && (await hasCameraPermission().catch(() => false))) setIsGranted(true);
    });
  }, []);
  return isGranted;
}

/**
 * The frame is a square two thirds as wide as the area. It is only a guide for the eye, as the
 * scanner fills the whole area.
 */
const styles = StyleSheet.create({
  camera: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#000000',
  },
  frame: { width: '66%', aspectRatio: 1, borderWidth: 3, borderRadius: 24, borderColor: '#ffffff' },
  file: { position: 'absolute', bottom: 0, paddingBottom: 24 },
  refusal: { flex: 1, borderRadius: 0 },
  notice: { ...formColumn, flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  icon: { alignSelf: 'center' },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center', marginBottom: 8 },
});
