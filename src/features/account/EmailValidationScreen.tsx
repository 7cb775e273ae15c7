import { PVLScreen } from '@/ui/pvl/PVLScreen';

export function EmailValidationScreen() {
  return <PVLScreen />;
}
