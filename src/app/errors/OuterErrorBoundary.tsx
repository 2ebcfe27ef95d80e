import { Component, type ErrorInfo, type ReactNode } from 'react';

import { reportErrorToDatadog } from '@/analytics/reportErrorToDatadog';

import { OuterErrorBoundaryFallback } from './OuterErrorBoundaryFallback';

interface State {
  hasError: boolean;
  retryFailed: boolean;
}

/** The last resort, around everything else: a retry mounts the whole app anew. */
export class OuterErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { hasError: false, retryFailed: false };

  /** Failures since the app was last drawn well. */
  private retryCount = 0;

  static getDerivedStateFromError = (): State => ({ hasError: true, retryFailed: false });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.retryCount += 1;
    reportErrorToDatadog(error, info);
    if (this.retryCount > 1) this.setState({ retryFailed: true });
  }

  override componentDidUpdate(_props: unknown, previous: State) {
    if (previous.hasError && !this.state.hasError) this.retryCount = 0;
  }

  private handleTryAgain = () => this.setState({ hasError: false, retryFailed: false });

  override render() {
    if (!this.state.hasError) return this.props.children;
    return <OuterErrorBoundaryFallback onTryAgain={this.handleTryAgain} showRestartGuidance={this.state.retryFailed} />;
  }
}
