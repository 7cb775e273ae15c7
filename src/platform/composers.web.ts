import { openLink } from './links';
import { type Email, emailLink, phoneLink, smsLink } from './messages';

const open = async (link: string): Promise<void> => void openLink(link).catch(() => {});

export const sendEmail = (email: Email): Promise<void> => open(emailLink(email));

export const sendSMS = (number: string, text: string): Promise<void> => open(smsLink(number, text));

export const callPhoneNumber = (number: string): Promise<void> => open(phoneLink(number));

export const openMaps = (query: string): Promise<void> =>
  open(`https://www.openstreetmap.org/search?query=${encodeURIComponent(query)}`);
