import {
  type Breadcrumb,
  type CrashServiceSettings,
  type CrashUser,
  crashTrail,
} from './crashTrail';

/** The browser version reports to nobody: the trail stays in the page. */
export const crashService = {
  start(_settings: CrashServiceSettings): void {},
  notify(error: unknown): void {
    crashTrail.addError(error);
  },
  leaveBreadcrumb(breadcrumb: Breadcrumb): void {
    crashTrail.add(breadcrumb);
  },
  setUser(_user: CrashUser): void {},
  pauseSession(): void {},
};
