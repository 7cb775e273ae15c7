import { useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { useFocusLoad } from '@/app/loading/useLoad';
import { getSession } from '@/app/session/session';
import { contactResamaniaGet } from '@/stores/member-area/contactApi';

type Answer = { clubId: string | null; contact: 'present' | 'absent' };

/**
 * Whether the club's management service knows the member. Any failure counts as absent, so it is
 * asked again at each focus, and after a network failure, until the contact is found. Without a
 * club nothing is sent.
 */
export function useContact(clubId: string | null) {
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
