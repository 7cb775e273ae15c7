import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { sendSMS } from '@/platform/composers';
import { type Club, getClubs } from '@/stores/club/clubApi';
import { postInvitation } from '@/stores/club/invitationApi';
import type { Seance } from '@/stores/seance/seanceApi';
import { type ChoosePhone, type DisplayWarning, pickContactPhone } from './pickContactPhone';

type Invitation = {
  club: { id: string };
  seance?: Seance;
  displayConfirm: DisplayWarning;
  choosePhone: ChoosePhone;
};

function writeInvitation({ name, sponsorInviteMessage, stores }: Club, seance?: Seance): string {
  const own = [seance?.inviteMessage, sponsorInviteMessage].find((text) => text?.trim());
  if (own) return own;
  const texts = getCurrentTranslations().Invitation;
  // The texts name Android first.
  const links = [stores?.play, stores?.app];
  if (!seance) return fillString(texts.inviteFriendBodyClub, [name, ...links]);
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
    const [record] = await getClubs(club.id)[0];
    await sendSMS(selectedPhone.number, writeInvitation(record, seance));
  } catch (error) {
    showFailure(error);
  }
}
