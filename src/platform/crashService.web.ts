import type { Breadcrumb, CrashServiceSettings, CrashUser } from './crashTrail';
import { crashTrail } from './crashTrail';

/** The browser version reports to nobody: the trail stays in the page. */
export const crashService = {
  start(_settings: CrashServiceSettings): void {},
  notify(error: unknown): void {
    crashTrail.errors.push(error);
  },
  leaveBreadcrumb(breadcrumb: Breadcrumb): void {
    crashTrail.add(breadcrumb);
  },
  setUser(_user: CrashUser): void {},
  pauseSession(): void {},
};
