import { showContactForm } from './browser/systemDialogs';
import type { PickedContact } from './pickedContact';

export const requestContactsPermission = async (): Promise<boolean> => true;

/** A page has no address book, so the member types the contact. */
export const pickContact = (): Promise<PickedContact | null> => showContactForm();
