/*
 * Puts the door code on a screen of the `sw` shade.
 */
import { PVLScreen } from '@/ui/pvl/PVLScreen';
import { AccessCardQrcode } from './AccessCardQrcode';

export function AccessCardScreen() {
  return (
    <PVLScreen themeShade="sw">
      <AccessCardQrcode />
    </PVLScreen>
  );
}
