/*
 * Logs a drawing error to the console, then hands its message and stacks to the error reporter
 * without waiting for it.
 */
import type { ErrorInfo } from 'react';

import { type ErrorReport, errorReporting } from '@/platform/errorReporting/errorReporting';

/**
 * Catches a failed report, since the caller drops the promise and a rejection would go unhandled.
 */
async function report(error: ErrorReport): Promise<void> {
  try {
    await errorReporting?.addError(error);
  } catch (failure) {
    console.warn('The error could not be reported:', failure);
  }
}

/** Reports a failure to draw. */
export function reportErrorToDatadog(error: Error, info: ErrorInfo): void {
  console.error('ErrorBoundary caught an error:', error, info);
  void report({ message: error.message, stack: error.stack ?? '', componentStack: info.componentStack ?? '' });
}
