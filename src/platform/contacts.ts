import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';
import type { PickedContact } from './pickedContact';

export const requestContactsPermission = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;

/** Opens the system's list of contacts. Resolves with null when the member cancels. */
export async function pickContact(): Promise<PickedContact | null> {
  const contact = await Contact.presentPicker();
  if (!contact) return null;
  const { GIVEN_NAME, FAMILY_NAME, EMAILS, PHONES } = ContactField;
  const details = await contact.getDetails([GIVEN_NAME, FAMILY_NAME, EMAILS, PHONES] as const);
  return {
    givenName: details.givenName ?? null,
    familyName: details.familyName ?? null,
    emails: (details.emails ?? []).flatMap(({ address }) => (address ? { address } : [])),
    phones: (details.phones ?? []).flatMap(({ number, label }) =>
      number ? { number, label } : [],
    ),
  };
}
