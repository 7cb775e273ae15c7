import { PVLScreen } from '@/ui/pvl/PVLScreen';

export function PasswordRecoveryScreen() {
  return <PVLScreen />;
}
