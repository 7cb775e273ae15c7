import { PVLScreen } from '@/ui/pvl/PVLScreen';
import type { AccountDraft } from './accountDraft';

export function CreateAccountScreen(_: { draft: AccountDraft }) {
  return <PVLScreen />;
}
