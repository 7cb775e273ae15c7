import type { Subject } from '../../subject.ts';
import { athlete } from './athlete.ts';
import { avatar, avatars } from './avatar.ts';
import { device } from './device.ts';
import { emailValidation } from './emailValidation.ts';
import { passwordRecovery } from './passwordRecovery.ts';
import { session } from './session.ts';
import { versionCheck } from './versionCheck.ts';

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
