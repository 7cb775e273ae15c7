import { isTemporaryFailure } from '@/app/http/QueryManager';
import { emailValidation, tidyEmail } from '@/app/validation';
import { postAthlete } from '@/stores/account/athleteApi';
import { logInUser } from '@/stores/account/memberSession';
import { signInAfter } from '../form/signInAfter';

export type AccountForm = {
  email: string | null;
  /** Absent until it meets every rule. */
  password: string | null;
  firstname: string | null;
  lastname: string | null;
  phone: string | null;
  gender: 'female' | 'male' | null;
  birthdate: string | null;
};

export type AccountDraft = ReturnType<typeof createAccountDraft>;

/** What somebody has typed of a new account, and the way to make it one. */
export function createAccountDraft() {
  let form: AccountForm = {
    email: null,
    password: null,
    firstname: null,
    lastname: null,
    phone: null,
    gender: null,
    birthdate: null,
  };
  /** The address of an account that exists, or may, without its owner being signed in. */
  let begunEmail: string | null = null;

  return {
    getForm: () => form,
    change(part: Partial<AccountForm>): AccountForm {
      form = { ...form, ...part };
      return form;
    },
    /** Creates the account and signs its owner in. */
    async submit(): Promise<void> {
      const { email, firstname, lastname, phone, gender, birthdate, password } = form;
      // As the login writes it: by this address the phone knows its member, and the last club, again.
      const credentials = [tidyEmail(email ?? ''), password ?? ''] as const;
      try {
        const user = { email, firstname, lastname, phone, gender, birthdate, password };
        await postAthlete(user)[0];
      } catch (refusal) {
        const isBegun = begunEmail === email;
        if (isTemporaryFailure(refusal)) begunEmail = email;
        else if (isBegun) return signInAfter(refusal, ...credentials);
        throw refusal;
      }
      begunEmail = email;
      await logInUser(...credentials);
    },
  };
}

const submitValidPhoneMinLength = 5;

const hasLength = (text: string | null, length: number) => text !== null && text.length >= length;

/** Which steps of the form are complete. The last one asks for nothing that is needed. */
export const checkValideForm = ({
  email,
  password,
  firstname,
  lastname,
  phone,
}: Pick<AccountForm, 'email' | 'password' | 'firstname' | 'lastname' | 'phone'>): boolean[] => [
  emailValidation(email) && password !== null,
  hasLength(firstname, 1) && hasLength(lastname, 1) && hasLength(phone, submitValidPhoneMinLength),
  true,
];
