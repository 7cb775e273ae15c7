/*
 * Asks for a name and a phone number in a form dialog and returns them in the shape of a picked
 * contact, or null on cancel.
 */
import type { PickedContact } from '../pickedContact';
import { getDialogTexts } from './dialogTexts';
import { showFormDialog } from './showFormDialog';

/**
 * Accepts an optional plus and at least three digits, with separators between them. Browsers that
 * compile patterns with the `v` flag ignore the whole pattern if the brackets or the hyphen in the
 * class lose their backslashes.
 */
const phonePattern = String.raw`\s*\+?[\s.\-\(\)]*(\d[\s.\-\(\)]*){3,}`;

export async function showContactForm(): Promise<PickedContact | null> {
  const texts = getDialogTexts();
  const fields = await showFormDialog({
    title: texts.contact,
    cancelLabel: texts.cancel,
    submitLabel: texts.select,
    content: (
      <>
        <label>
          {texts.givenName}
          <input name="givenName" autoComplete="off" />
        </label>
        <label>
          {texts.familyName}
          <input name="familyName" autoComplete="off" />
        </label>
        <label>
          {texts.phone}
          <input name="phone" type="tel" autoComplete="off" pattern={phonePattern} required />
        </label>
      </>
    ),
  });
  if (!fields) return null;
  const read = (name: string) => String(fields.get(name)).trim();
  // Names left blank become null. The phone cannot be blank, as the form does not submit without a
  // match.
  return {
    givenName: read('givenName') || null,
    familyName: read('familyName') || null,
    emails: [],
    phones: [{ number: read('phone') }],
  };
}
