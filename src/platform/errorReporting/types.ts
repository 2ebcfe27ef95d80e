export interface ErrorReport {
  message: string;
  stack: string;
  /** Where in the tree of components it happened. */
  componentStack: string;
}

/** What the app calls of the monitoring service. */
export interface ErrorReporting {
  /** The environment under which errors are filed from now on. */
  configure: (environment: string) => void;
  addError: (report: ErrorReport) => Promise<void>;
}
