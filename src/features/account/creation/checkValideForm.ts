import { emailValidation } from '@/app/validation/emailValidation';
import type { AccountForm } from './accountDraft';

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
