import { areSameTexts } from './passwords.ts';

const lifetimeInMs = 60 * 60_000;
const maximumTries = 5;
/** The app lets a member ask again after a minute; its clock may have started a little earlier. */
const pauseBetweenMailsInMs = 45_000;

export type Mail = {
  to: string;
  purpose: 'emailConfirmation' | 'passwordRecovery' | 'mandateSignature';
  code: string;
  sentAt: number;
};

type SentCode = Mail & { triesLeft: number };

const makeCode = (): string => {
  const [random = 0] = crypto.getRandomValues(new Uint32Array(1));
  return String(random % 1_000_000).padStart(6, '0');
};

export type MailedCodes = ReturnType<typeof createMailedCodes>;

/** One-time codes sent by e-mail: six digits, an hour, a few tries. The newest one counts. */
export function createMailedCodes(now: () => number, onMail: (mail: Mail) => void) {
  const sent = new Map<string, SentCode>();
  const slot = (purpose: Mail['purpose'], email: string) => `${purpose} ${email}`;
  const isUsable = (code: SentCode) => code.triesLeft > 0 && now() < code.sentAt + lifetimeInMs;

  return {
    /** Says whether a mail went out: not when the last one has only just gone. */
    send(purpose: Mail['purpose'], to: string): boolean {
      const last = sent.get(slot(purpose, to));
      if (last && now() < last.sentAt + pauseBetweenMailsInMs) return false;
      const mail: Mail = { to, purpose, code: makeCode(), sentAt: now() };
      sent.set(slot(purpose, to), { ...mail, triesLeft: maximumTries });
      onMail(mail);
      return true;
    },
    isWaiting(purpose: Mail['purpose'], email: string): boolean {
      const code = sent.get(slot(purpose, email));
      return code !== undefined && isUsable(code);
    },
    use(purpose: Mail['purpose'], email: string, typed: string): 'accepted' | 'wrong' | 'gone' {
      const code = sent.get(slot(purpose, email));
      if (!code) return 'wrong';
      if (!isUsable(code)) return 'gone';
      const isRight = areSameTexts(code.code, typed);
      code.triesLeft = isRight ? 0 : code.triesLeft - 1;
      return isRight ? 'accepted' : 'wrong';
    },
  };
}
