/*
 * Gets one contact with one phone number, asking for permission first and for a choice only when
 * there are several numbers. Every way of ending without a number, whether refusal, cancelling, no
 * numbers or an error, becomes the same rejection without a reason.
 */
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { pickContact, requestContactsPermission } from '@/platform/contacts';
import type { PickedContact } from '@/platform/pickedContact';

type Phone = PickedContact['phones'][number];

export type DisplayWarning = (message: { title: string; text: string }) => Promise<unknown>;
/** Asks which of a contact's several numbers is meant. */
export type ChoosePhone = (contact: PickedContact) => Promise<Phone>;

async function pick(displayConfirm: DisplayWarning, choosePhone: ChoosePhone) {
  // The picker opens only after permission is granted; otherwise the warning is awaited first.
  if (!(await requestContactsPermission())) {
    const texts = getCurrentTranslations().ContactPicker;
    await displayConfirm({ title: texts.permissionDeniedTitle, text: texts.permissionDeniedText });
    return null;
  }
  const contact = await pickContact();
  // Covers a cancelled picker and a contact without numbers, so phones[0] exists below.
  if (!contact || contact.phones.length === 0) return null;
  const selectedPhone =
    contact.phones.length === 1 ? contact.phones[0] : await choosePhone(contact);
  return { contact, selectedPhone };
}

/** Rejects without a reason when the member cannot or does not pick a number. */
export const pickContactPhone = async (displayConfirm: DisplayWarning, choosePhone: ChoosePhone) =>
  (await pick(displayConfirm, choosePhone).catch(() => null)) ?? Promise.reject();
