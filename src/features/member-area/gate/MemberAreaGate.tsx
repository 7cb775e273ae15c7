import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { getSession, useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { contactResamaniaGet } from '@/stores/member-area/memberAreaApi';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { untitled } from '../common/area';
import { MemberAreaNoAccountNavigator } from '../contact/MemberAreaNoAccountNavigator';
import { MemberAreaNavigator } from './MemberAreaNavigator';
import { mayEnter } from './mayEnter';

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

type Answer = { clubId: string | null; contact: 'present' | 'absent' };

/**
 * Whether the club's management service knows the member. Any failure counts as absent, so it is
 * asked again at each focus, and after a network failure, until the contact is found. Without a
 * club nothing is sent.
 */
function useContact(clubId: string | null) {
  const [answer, setAnswer] = useState<Answer>();
  const contact = answer?.clubId === clubId ? answer.contact : 'pending';

  const ask = () =>
    mapAnswer(contactResamaniaGet(clubId ?? ''), () => {
      // The club may have changed since a new contact was sent.
      if (getSession().mainClubId === clubId) setAnswer({ clubId, contact: 'present' });
    });

  useFocusLoad(() => (clubId && contact !== 'present' ? ask() : null), [clubId], {
    retriesOffline: true,
    // It may have been found meanwhile.
    onError: () =>
      setAnswer((last) => (last?.clubId === clubId ? last : { clubId, contact: 'absent' })),
  });

  /** Resolves with whether there is a contact now, and never rejects. */
  const reloadContact = (): RequestPair<boolean> => {
    const [found, request] = ask();
    const isFound = found.then(
      () => true,
      () => false,
    );
    return [isFound, request];
  };

  return { contact, reloadContact };
}

const Stack = createStackNavigator<Routes>();

function ForbiddenScreen() {
  const { localText } = useTranslation('ForbiddenScreen');
  return (
    <PVLScreen themeShade="s1">
      <PVLEmptyListView icon="lock-outline" title={localText.error} />
    </PVLScreen>
  );
}

function ForbiddenNavigator() {
  return (
    <SafeAreaProvider>
      <Stack.Navigator {...useStackOptions(untitled, { hasPalette: false })}>
        <Stack.Screen name="ForbiddenScreen" getComponent={() => ForbiddenScreen} />
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
