import { Component, type ErrorInfo, type ReactNode } from 'react';

import { reportErrorToDatadog } from '@/analytics/reportErrorToDatadog';
import { APP_HOME_ROOT_STATE, resetRootNavigator, type RootState } from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { waitAtMost } from '@/services/waitAtMost';
import { queryClient } from '@/store/queryClient';

import { FullscreenLoadingSpinner } from '../LoadingSpinner/FullscreenLoadingSpinner';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

interface Props {
  children: ReactNode;
  /**
   * For the one around all that the root stack draws. The root stack's own state lives on while the fallback shows; that
   * of the navigators inside, as the chosen tab, goes with them and is put back by a retry, which so returns to the same
   * place.
   */
  isAroundNavigator?: boolean;
  /** For a screen without a header, whose own way back is gone with it. */
  hasBackLink?: boolean;
}

interface State {
  hasError: boolean;
  isLoading: boolean;
}

const LOADING_LIMIT_MS = 5000;

/** Replaces what can't be drawn: a screen, what a sheet shows, or all screens. Whatever stands around it stays. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasError: false, isLoading: false };

  /** Failures since the screens were last drawn well. */
  private retryCount = 0;

  /** Where the guest was, down to the innermost navigator. */
  private place: RootState | undefined;

  static getDerivedStateFromError = (): State => ({ hasError: true, isLoading: false });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.retryCount += 1;
    if (this.props.isAroundNavigator && rootNavigationRef.isReady()) this.place = rootNavigationRef.getRootState();
    reportErrorToDatadog(error, info);
  }

  override componentDidUpdate(_props: unknown, previous: State) {
    if (previous.hasError && !this.state.hasError) this.retryCount = 0;
  }

  /** Mostly an answer is to blame, which would fail in the same way for ever. */
  private handleTryAgain = async () => {
    if (this.retryCount > 1) return this.handleGoHome();
    this.setState({ isLoading: true });
    await waitAtMost(LOADING_LIMIT_MS, queryClient.refetchQueries());
    this.drawAgain(this.place);
  };

  private handleGoHome = () => this.drawAgain(APP_HOME_ROOT_STATE);

  /** Both happen in one update: no other screen is drawn on the way. */
  private drawAgain(place: RootState | undefined) {
    if (place) resetRootNavigator(place);
    this.setState({ hasError: false, isLoading: false });
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    if (this.state.isLoading) return <FullscreenLoadingSpinner />;
    return (
      <ErrorBoundaryFallback
        hasBackLink={this.props.hasBackLink}
        onGoHome={this.handleGoHome}
        onTryAgain={this.handleTryAgain}
      />
    );
  }
}
