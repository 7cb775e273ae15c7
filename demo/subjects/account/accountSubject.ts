/*
 * Ties the account's handlers to their paths; uploading a photo needs a signed-in member, while
 * `avatars` serves the pictures to everybody.
 */
import type { Subject } from '../../subject.ts';
import { athlete } from './athlete.ts';
import { avatar, avatars } from './avatar.ts';
import { device, versionCheck } from './device.ts';
import { emailValidation, passwordRecovery, session } from './session.ts';

export const accountSubject: Subject = {
  api: {
    athlete,
    avatar,
    clientAppVersionCheck: versionCheck,
    device,
    emailValidation,
    passwordRecovery,
    session,
  },
  pages: { avatars },
};
