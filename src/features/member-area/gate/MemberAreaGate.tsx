import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { isRefusal, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { getSession, useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { contactResamaniaGet } from '@/stores/member-area/memberAreaApi';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { untitled } from '../common/area';
import { MemberAreaNoAccountNavigator } from '../contact/MemberAreaNoAccountNavigator';
import { MemberAreaNavigator } from './MemberAreaNavigator';
import { mayEnter } from './mayEnter';

/** The one way into the member area. As a tab it sends nothing before it is first opened. */
export function MemberAreaGate({ route, navigation }: ScreenProps<'MemberAreaGate'>) {
  const { mainClubId } = useContextSession();
  const { customViewMap, isPending } = useContextCustomView();
  const isFocused = useIsFocused();
  const isAllowed = mayEnter({
    isEnabled: customViewMap.memberAreaEnabled,
    clubId: mainClubId,
    secret: route.params?.secret,
  });
  const { contact, load, reloadContact } = useContact(isAllowed ? mainClubId : null);

  if (!isAllowed) return isPending ? <ScreenLoading /> : <ForbiddenNavigator />;
  if (contact === 'present') return <MemberAreaNavigator />;
  if (contact === 'absent') return <MemberAreaNoAccountNavigator reloadContact={reloadContact} />;
  if (load.error === undefined) return isFocused ? <ScreenLoading /> : null;
  return (
    <PVLScreen themeShade="s1">
      <LoadState load={load} wayOut={{ onPress: navigation.goBack }} />
    </PVLScreen>
  );
}

type Answer = { clubId: string | null; contact: 'present' | 'absent' };

/**
 * Whether the club's management service knows the member. Any refusal counts as absent, so it is
 * asked again at each focus until the contact is found. Without a club nothing is sent.
 */
function useContact(clubId: string | null) {
  const [answer, setAnswer] = useState<Answer>();
  const contact = answer?.clubId === clubId ? answer.contact : 'pending';

  const ask = () =>
    mapAnswer(contactResamaniaGet(clubId ?? ''), () => {
      // The club may have changed since a new contact was sent.
      if (getSession().mainClubId === clubId) setAnswer({ clubId, contact: 'present' });
    });

  const load = useFocusLoad(() => (clubId && contact !== 'present' ? ask() : null), [clubId], {
    retriesOffline: true,
    // It may have been found meanwhile.
    onError(error) {
      if (!isRefusal(error)) return;
      setAnswer((last) => (last?.clubId === clubId ? last : { clubId, contact: 'absent' }));
    },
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

  return { contact, load, reloadContact };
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
