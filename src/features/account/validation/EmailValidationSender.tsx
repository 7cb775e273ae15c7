/*
 * Connects the resend control to the request that mails a validation code. A refusal because the
 * address is already validated also updates the session.
 */
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { emailValidationCreate } from '@/stores/session/emailValidationApi';
import { MailResend } from '../mailed-code/MailResend';

/**
 * The status alone is not enough: another 422 reply must not mark the member as validated, so the
 * reason has to match too.
 */
const isAlreadyValidated = (error: unknown): boolean =>
  isServerError(error) &&
  error.statusCode === HttpStatusCode.unprocessableEntity &&
  error.reason === 'ALREADY_VALIDATED';

/** Has the code mailed, the first time by itself. */
export function EmailValidationSender() {
  const { localText } = useTranslation('EmailValidationSender');
  const { setUsrValidated } = useContextSession();

  const send = async () => {
    try {
      await emailValidationCreate()[0];
    } catch (error) {
      // Confirmed meanwhile, on another device.
      if (isAlreadyValidated(error)) setUsrValidated(true);
      // Rethrown in both cases, so the caller of send never takes a refused request for a mail
      // that was sent.
      throw error;
    }
  };

  return <MailResend texts={localText} send={send} isSentAtOnce />;
}
