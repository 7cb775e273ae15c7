import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { ReadPair } from '@/app/loading/pending';
import type { Athlete } from '@/stores/account/athleteApi';
import type { StoreAthlete } from '@/stores/account/StoreAthleteProvider';
import type { Club } from './clubApi';
import type { StoreClub } from './StoreClubProvider';

type Subjects = { club?: Club; athlete?: Athlete };

const getFields = ({ club, athlete }: Subjects): Map<string, string | null | undefined> =>
  new Map([
    ['clubId', club?.id],
    ['clubName', club?.name],
    ['athleteId', athlete?.id],
    ['athleteEmail', athlete?.email],
    ['athleteFirstname', athlete?.firstname],
    ['athleteLastname', athlete?.lastname],
    ['athleteBirthdate', athlete?.birthdate],
    ['athletePhone', athlete?.phone],
  ]);

const digestMark = 'MD5_';

/**
 * Fills the "§clubId§" fields of a club's link. "§MD5_athleteId_salt§" gives the digest of its
 * parts, by which the linked site can tell that the link comes from the app.
 */
export function fillUrlTemplate(template: string, subjects: Subjects): string {
  const fields = getFields(subjects);
  return template.replace(/§([^§]+)§/g, (_, name: string) => {
    if (!name.startsWith(digestMark)) return encodeURIComponent(fields.get(name) ?? '');
    const parts = name.slice(digestMark.length).split('_');
    const text = parts.map((part) => fields.get(part) || part).join('');
    return bytesToHex(md5(utf8ToBytes(text)));
  });
}

/** Fills a link with the values of a club and of the signed-in member. */
export function loadUrlTemplate(
  template: string,
  clubId: string | null,
  stores: Pick<StoreClub, 'getStoreClubOnce'> & Pick<StoreAthlete, 'getStoreAthlete'>,
): ReadPair<string> {
  const [club, clubReader] = stores.getStoreClubOnce(clubId);
  const [athlete, athleteReader] = stores.getStoreAthlete();
  const cancel = () => {
    clubReader.cancel();
    athleteReader.cancel();
  };
  const fill = ([club, athlete]: [Club | undefined, Athlete]) =>
    fillUrlTemplate(template, { club, athlete });
  return [Promise.all([club, athlete]).then(fill), { cancel }];
}
