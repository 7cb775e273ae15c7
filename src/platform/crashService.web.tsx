import { Component, type ReactNode } from 'react';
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

type BoundaryProps = { onError?: (error: unknown) => void; children?: ReactNode };

export class ErrorBoundary extends Component<BoundaryProps, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch(error: unknown) {
    crashTrail.errors.push(error);
    this.props.onError?.(error);
  }
  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
