/*
 * Takes a friend from the phone's contacts, records the invitation on the server, then opens a
 * text message with the wording for the club or class. The steps run strictly in that order, and a
 * failure in one stops those after it and reaches showFailure. The caller supplies the two
 * dialogs, one for a refused permission and one for choosing among several numbers.
 */
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { sendSMS } from '@/platform/composers';
import { pickContact, requestContactsPermission } from '@/platform/contacts';
import type { PickedContact } from '@/platform/pickedContact';
import { type Club, getClubs, postInvitation } from '@/stores/club/clubApi';
import type { Seance } from '@/stores/seance/seanceApi';

type Invitation = {
  /**
   * The id is enough, as the name, own text and store links are read from the server later.
   */
  club: { id: string };
  /**
   * Left out for an invitation to the club itself; seanceId is then undefined and the club wording
   * is used.
   */
  seance?: Seance;
  displayConfirm: DisplayWarning;
  choosePhone: ChoosePhone;
};

function writeInvitation({ name, sponsorInviteMessage, stores }: Club, seance?: Seance): string {
  // The class's own text wins over the club's. Trimming only tests for blank text: " \n" is passed
  // over, while a text that is used keeps its spaces.
  const own = [seance?.inviteMessage, sponsorInviteMessage].find((text) => text?.trim());
  if (own) return own;
  const texts = getCurrentTranslations().Invitation;
  // The texts name Android first.
  const links = [stores?.play, stores?.app];
  if (!seance) return fillString(texts.inviteFriendBodyClub, [name, ...links]);
  // Gives the date, then the time, in the current locale: 2030-05-16T18:30 becomes 16/5/2030 or
  // 16/05/2030, and 18:30, in British English.
  const when = ['l', 'LT'].map((pattern) => DateUtils.format(seance.starts, pattern));
  return fillString(texts.inviteFriendBodySeance, [name, seance.name, ...when, ...links]);
}

/** Records an invitation to a club or a class, and opens a text message to the friend. */
export async function inviteFriend({
  club,
  seance,
  displayConfirm,
  choosePhone,
}: Invitation): Promise<void> {
  try {
    // Must come first: when no number is obtained this rejects, so nothing is posted and no
    // message opens.
    const { contact, selectedPhone } = await pickContactPhone(displayConfirm, choosePhone);
    await postInvitation(
      { clubId: club.id, seanceId: seance?.id },
      {
        phone: selectedPhone.number,
        firstname: contact.givenName,
        lastname: contact.familyName,
        email: contact.emails[0]?.address ?? null,
        gender: null,
        birthdate: null,
      },
    );
    // The invitation is already recorded here, so a failed read prevents the message but does not
    // undo the record.
    const [record] = await getClubs(club.id)[0];
    await sendSMS(selectedPhone.number, writeInvitation(record, seance));
  } catch (error) {
    showFailure(error);
  }
}

type Phone = PickedContact['phones'][number];

type DisplayWarning = (message: { title: string; text: string }) => Promise<unknown>;
/** Asks which of a contact's several numbers is meant. */
export type ChoosePhone = (contact: PickedContact) => Promise<Phone>;

async function pick(displayConfirm: DisplayWarning, choosePhone: ChoosePhone) {
  // A refusal is explained and waited for before null is returned, and the picker is not opened.
  if (!(await requestContactsPermission())) {
    const texts = getCurrentTranslations().ContactPicker;
    await displayConfirm({ title: texts.permissionDeniedTitle, text: texts.permissionDeniedText });
    return null;
  }
  const contact = await pickContact();
  if (!contact || contact.phones.length === 0) return null;
  // A single number is used without asking. With two or more, choosePhone decides, and its
  // rejection is turned into null by pickContactPhone.
  const selectedPhone =
    contact.phones.length === 1 ? contact.phones[0] : await choosePhone(contact);
  return { contact, selectedPhone };
}

/** Rejects without a reason when the member cannot or does not pick a number. */
const pickContactPhone = async (displayConfirm: DisplayWarning, choosePhone: ChoosePhone) =>
  (await pick(displayConfirm, choosePhone).catch(() => null)) ?? Promise.reject();
