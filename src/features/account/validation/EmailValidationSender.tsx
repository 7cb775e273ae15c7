import { useEffect, useRef } from 'react';
import { HttpStatusCode, isServerError, type RequestPair } from '@/app/http/QueryManager';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { emailValidationCreate } from '@/stores/emailValidationApi';
import { MailResend } from '../mailed-code/MailResend';

const isAlreadyValidated = (error: unknown): boolean =>
  isServerError(error) &&
  error.statusCode === HttpStatusCode.unprocessableEntity &&
  error.reason === 'ALREADY_VALIDATED';

/** Has the code mailed, the first time by itself. */
export function EmailValidationSender() {
  const { localText } = useTranslation('EmailValidationSender');
  const { setUsrValidated } = useContextSession();
  const request = useRef<RequestPair<unknown>[1]>(undefined);
  useEffect(() => () => request.current?.abort(), []);

  const send = async () => {
    const [answer, handle] = emailValidationCreate();
    request.current = handle;
    try {
      await answer;
    } catch (error) {
      // Confirmed meanwhile, on another device.
      if (isAlreadyValidated(error)) setUsrValidated(true);
      throw error;
    }
  };

  return <MailResend texts={localText} send={send} isSentAtOnce />;
}
