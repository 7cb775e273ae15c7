import { Component, type ReactNode } from 'react';
import { CrashReporter } from './CrashReporter';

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
