import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { RequestPair } from '@/app/http/QueryManager';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { contactResamaniaGet } from '@/stores/member-area/contactApi';

type Contact = 'pending' | 'present' | 'absent';

/**
 * Whether the club's management service knows the member. Any failure counts as absent, so it is
 * asked again at each focus until the contact is found. Without a club nothing is sent.
 */
export function useContact(clubId: string | null) {
  const isFocused = useIsFocused();
  const [contact, setContact] = useStateUntilChange<Contact>('pending', [clubId]);
  const latest = useRef<RequestPair<unknown>[1]>(undefined);

  /** Resolves once the response is applied, and never rejects. */
  const reloadContact = (): RequestPair<void> => {
    latest.current?.abort();
    const [response, request] = contactResamaniaGet(clubId ?? '');
    latest.current = request;
    const apply = (found: Contact) => () => {
      if (!request.signal.aborted) setContact(found);
    };
    return [response.then(apply('present'), apply('absent')), request];
  };

  const askUnlessFound = useEffectEvent(() => {
    if (contact !== 'present') reloadContact();
  });
  useEffect(() => {
    if (clubId && isFocused) askUnlessFound();
  }, [clubId, isFocused]);

  useEffect(() => {
    if (clubId) return () => latest.current?.abort();
  }, [clubId]);

  return { contact, reloadContact };
}
