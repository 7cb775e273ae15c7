import { composeAsync } from 'expo-mail-composer';
import { sendSMSAsync } from 'expo-sms';
import { openLink } from './links';
import { compactNumber, type Email, listRecipients, phoneLink } from './messages';

// Each of these hands over to another app and resolves at once. Without such an app nothing happens.
const handOver = async (opening: Promise<unknown>): Promise<void> => void opening.catch(() => {});

export const sendEmail = ({ to, cc, bcc, subject, body }: Email): Promise<void> =>
  handOver(
    composeAsync({
      recipients: listRecipients(to),
      ccRecipients: listRecipients(cc),
      bccRecipients: listRecipients(bcc),
      subject,
      body,
    }),
  );

export const sendSMS = (number: string, text: string): Promise<void> =>
  handOver(sendSMSAsync(compactNumber(number), text));

export const callPhoneNumber = (number: string): Promise<void> =>
  handOver(openLink(phoneLink(number)));

export const openMaps = (query: string): Promise<void> =>
  handOver(openLink(`geo:0,0?q=${encodeURIComponent(query)}`));
