import * as Sentry from '@sentry/react-native';
import {
  type Breadcrumb,
  type CrashServiceSettings,
  type CrashUser,
  crashTrail,
} from './crashTrail';

/** The outside crash-reporting service. Without a key nothing leaves the device. */
export const crashService = {
  start({ key, codeBundleId, releaseStage }: CrashServiceSettings): void {
    if (!key) return;
    Sentry.init({
      dsn: key,
      release: codeBundleId,
      ...(releaseStage ? { environment: releaseStage } : {}),
      // The app leaves its own trail, in which passwords and codes are masked. What the service
      // would gather by itself holds whole addresses and typed texts.
      integrations: (integrations) =>
        integrations.filter(({ name }) => name !== 'Breadcrumbs' && name !== 'HttpClient'),
      sendDefaultPii: false,
    });
  },
  notify(error: unknown): void {
    crashTrail.addError(error);
    Sentry.captureException(error);
  },
  leaveBreadcrumb(breadcrumb: Breadcrumb): void {
    crashTrail.add(breadcrumb);
    Sentry.addBreadcrumb({
      message: breadcrumb.message,
      category: breadcrumb.type,
      data: breadcrumb.metadata,
    });
  },
  setUser({ id, email, name }: CrashUser): void {
    Sentry.setUser({ id, email, username: name });
  },
  pauseSession(): void {
    Sentry.getCurrentScope().setSession();
  },
};
