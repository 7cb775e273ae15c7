import { useIsFocused } from '@react-navigation/native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { MemberAreaNoAccountNavigator } from '../contact/MemberAreaNoAccountNavigator';
import { ForbiddenNavigator } from './ForbiddenNavigator';
import { MemberAreaNavigator } from './MemberAreaNavigator';
import { mayEnter } from './mayEnter';
import { useContact } from './useContact';

/** The one way into the member area. As a tab it sends nothing before it is first opened. */
export function MemberAreaGate({ route }: ScreenProps<'MemberAreaGate'>) {
  const { mainClubId } = useContextSession();
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  const isFocused = useIsFocused();
  const isAllowed = mayEnter({
    isEnabled: memberAreaEnabled,
    clubId: mainClubId,
    secret: route.params?.secret,
  });
  const { contact, reloadContact } = useContact(isAllowed ? mainClubId : null);

  if (!isAllowed) return <ForbiddenNavigator />;
  if (contact === 'pending') return isFocused ? <ScreenLoading /> : null;
  if (contact === 'present') return <MemberAreaNavigator />;
  return <MemberAreaNoAccountNavigator reloadContact={reloadContact} />;
}
