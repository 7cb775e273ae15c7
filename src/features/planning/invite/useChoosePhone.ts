/*
 * Turns a contact's numbers into buttons and returns the phone entry whose button was pressed.
 */
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { ChoosePhone } from './inviteFriend';

/** Lists a contact's numbers in a sheet. */
export function useChoosePhone(): ChoosePhone {
  const { displayButtons } = useContextModal();
  return async ({ givenName, familyName, phones }) => {
    const title = [givenName, familyName].filter(Boolean).join(' ');
    // The id is the place in the list, so the second number has id "1", which leads back to
    // phones[1].
    const buttons = phones.map(({ number }, place) => ({ id: String(place), title: number }));
    return phones[Number(await displayButtons({ iconName: 'phone-outline', title, buttons }))];
  };
}
