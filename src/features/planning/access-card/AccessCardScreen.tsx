import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { AccessCardQrcode } from './AccessCardQrcode';
import { CustomClubInformation } from './CustomClubInformation';

export function AccessCardScreen() {
  return (
    <PVLScreen themeShade="sw">
      <AccessCardQrcode />
      <CustomClubInformation />
    </PVLScreen>
  );
}
