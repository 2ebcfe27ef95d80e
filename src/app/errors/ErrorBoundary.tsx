import { Component, type ErrorInfo, type ReactNode } from 'react';

import { reportErrorToDatadog } from '@/analytics/reportErrorToDatadog';
import { APP_HOME_ROOT_STATE, resetRootNavigator, type RootState } from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';

import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

interface State {
  hasError: boolean;
}

/**
 * Replaces screens that can't be drawn. It stands inside the root stack's navigator, around all that the navigator
 * draws. The root stack's own state lives on while the fallback shows; that of the navigators inside, as the chosen
 * tab, goes with them and is put back by a retry, which so returns to the same place.
 */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { hasError: false };

  /** Failures since the screens were last drawn well. */
  private retryCount = 0;

  /** Where the guest was, down to the innermost navigator. */
  private place: RootState | undefined;

  static getDerivedStateFromError = (): State => ({ hasError: true });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.retryCount += 1;
    if (rootNavigationRef.isReady()) this.place = rootNavigationRef.getRootState();
    reportErrorToDatadog(error, info);
  }

  override componentDidUpdate(_props: unknown, previous: State) {
    if (previous.hasError && !this.state.hasError) this.retryCount = 0;
  }

  private handleTryAgain = () => {
    if (this.retryCount > 1) this.handleGoHome();
    else this.drawAgain(this.place);
  };

  private handleGoHome = () => this.drawAgain(APP_HOME_ROOT_STATE);

  /** Both happen in one update: no other screen is drawn on the way. */
  private drawAgain(place: RootState | undefined) {
    if (place) resetRootNavigator(place);
    this.setState({ hasError: false });
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return <ErrorBoundaryFallback onGoHome={this.handleGoHome} onTryAgain={this.handleTryAgain} />;
  }
}
