import { useEffect, useState } from 'react';
import { followAppState } from './appState';
import { hasCameraPermission, requestCameraPermission } from './qrScanner';

/**
 * Asks for the camera once, at mount, and looks again when the member returns from the settings.
 * Undefined until they have decided.
 */
export function useCameraPermission(): boolean | undefined {
  const [isGranted, setIsGranted] = useState<boolean>();
  useEffect(() => {
    requestCameraPermission().then(setIsGranted, () => setIsGranted(false));
    return followAppState(async (isActive) => {
      if (isActive && (await hasCameraPermission().catch(() => false))) setIsGranted(true);
    });
  }, []);
  return isGranted;
}
