/** What the app calls of the feedback-survey service's SDK. */
export interface Feedback {
  start: (token: string) => Promise<void>;
  /** What the next form's answers are filed under. */
  setParameters: (parameters: Record<string, string>) => void;
  showForm: (formId: string) => Promise<void>;
}
