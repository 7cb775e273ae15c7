import type { RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import {
  type BankDetails,
  type Mandate,
  mandateSearchByClub,
} from '@/stores/member-area/paymentApi';
import { timeOf } from '../common/dates';

type MandateFormState = 'CREATE' | 'SENDCODE' | 'SIGN' | 'DISPLAY' | 'INACTIVE';

function byLatestStart(a: Mandate, b: Mandate): number {
  // One that has not started yet waits for its signature, and must not drop off the card.
  const [first, second] = [a.validFrom ?? '9', b.validFrom ?? '9'];
  return Number(first < second) - Number(first > second);
}

export const loadMandates = (clubId: string): RequestPair<Mandate[]> =>
  mapAnswer(mandateSearchByClub(clubId), (mandates) => mandates.sort(byLatestStart));

export function isMandateValid(
  { validFrom, validTo, validThrough }: Mandate,
  now: number,
): boolean {
  const end = validTo ?? validThrough;
  return timeOf(validFrom) <= now && (!end || now <= timeOf(end));
}

/** The keys of the texts that name the empty required fields. */
export function listMissing({ holder, iban, bic }: BankDetails) {
  const fields = [
    ['noName', holder],
    ['noIban', iban],
    ['noBic', bic],
  ] as const;
  return fields.filter(([, value]) => !value?.trim()).map(([key]) => key);
}

/** `mandate` is the one that the server holds: typing never leaves "CREATE". */
export function getFormState(mandate?: Mandate, signatureRequestId?: string): MandateFormState {
  if (mandate?.signedAt && !mandate.validThrough) return 'DISPLAY';
  if (!mandate || listMissing(mandate).length > 0) return 'CREATE';
  if (mandate.signedAt) return 'INACTIVE';
  return signatureRequestId ? 'SIGN' : 'SENDCODE';
}

export const toMandateBody = ({ holder, iban, bic, bank }: BankDetails): BankDetails => ({
  holder,
  iban: iban?.replace(/\s/g, ''),
  bic: bic?.replace(/\s/g, ''),
  bank: bank ?? undefined,
});

/** The id of a mandate with these bank details that waits for its signature. */
export function findUnsigned(mandates: Mandate[], details: BankDetails): string | undefined {
  const isSame = (mandate: Mandate) =>
    (['holder', 'iban', 'bic'] as const).every((name) => mandate[name] === details[name]);
  return mandates.find((mandate) => !mandate.signedAt && isSame(mandate))?.id;
}
