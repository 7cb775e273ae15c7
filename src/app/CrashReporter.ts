import { Component, type ReactNode } from 'react';
import { config } from '@/app/config/config';
import { crashService } from '@/platform/crashService';

export const BreadcrumbType = {
  ERROR: 'error',
  LOG: 'log',
  MANUAL: 'manual',
  NAVIGATION: 'navigation',
  PROCESS: 'process',
  REQUEST: 'request',
  STATE: 'state',
  USER: 'user',
} as const;
export type BreadcrumbType = (typeof BreadcrumbType)[keyof typeof BreadcrumbType];

/**
 * Errors and the trail of notes that leads to them. A note begins with its module's name in
 * brackets, numbered where there are several: "[StorageManager-L01] loading ".
 */
export const CrashReporter = {
  init(): void {
    crashService.start({
      key: config.bugSnapKey,
      codeBundleId: config.appVersion,
      releaseStage: config.bugSnapReleaseStage,
    });
  },
  notifyError(error: unknown): void {
    console.warn(error);
    crashService.notify(error);
  },
  setUser(id: string, email: string, name: string): void {
    crashService.setUser({ id, email, name });
  },
  /** Ends the member's session with the service. Who it was stays known until the next sign-in. */
  clearUser(): void {
    crashService.pauseSession();
  },
  leaveBreadcrumb(
    message: string,
    metadata: Record<string, unknown> = {},
    type: BreadcrumbType = BreadcrumbType.MANUAL,
  ): void {
    crashService.leaveBreadcrumb({ message, metadata, type });
  },
};

type ErrorBoundaryProps = { onError: (error: unknown) => void; children?: ReactNode };

/** Reports an error that no screen survives, and renders nothing from then on. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    CrashReporter.notifyError(error);
    this.props.onError(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
