import { Component, type ErrorInfo, type ReactNode } from 'react';

import { reportErrorToDatadog } from '@/analytics/reportErrorToDatadog';
import { APP_HOME_ROOT_STATE, resetRootNavigator } from '@/app/navigation/resets';

import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

interface State {
  hasError: boolean;
}

/**
 * Replaces screens that can't be drawn. It stands inside the root stack's navigator, around all that the navigator
 * draws: the navigation state lives on while the fallback shows, so a retry returns to the same screen.
 */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { hasError: false };

  /** Failures since the screens were last drawn well. */
  private retryCount = 0;

  static getDerivedStateFromError = (): State => ({ hasError: true });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.retryCount += 1;
    reportErrorToDatadog(error, info);
  }

  override componentDidUpdate(_props: unknown, previous: State) {
    if (previous.hasError && !this.state.hasError) this.retryCount = 0;
  }

  private handleTryAgain = () => {
    if (this.retryCount > 1) this.handleGoHome();
    else this.setState({ hasError: false });
  };

  /** Both happen in one update: the screen that failed isn't drawn again on the way. */
  private handleGoHome = () => {
    resetRootNavigator(APP_HOME_ROOT_STATE);
    this.setState({ hasError: false });
  };

  override render() {
    if (!this.state.hasError) return this.props.children;
    return <ErrorBoundaryFallback onGoHome={this.handleGoHome} onTryAgain={this.handleTryAgain} />;
  }
}
