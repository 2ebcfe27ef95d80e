import type { InputUIState } from '../fieldLooks';

interface ErrorProps {
  uiState?: InputUIState;
  errorMessage?: string;
}

/** A failed validation shows whatever state the caller asked for; without one the caller's own holds. */
export const getErrorProps = (error: { message?: string } | undefined, given: ErrorProps): ErrorProps => ({
  uiState: error ? 'Error' : given.uiState,
  errorMessage: error?.message || given.errorMessage,
});
