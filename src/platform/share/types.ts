export interface ShareContent {
  message: string;
  url?: string;
  title?: string;
}

/** `copied`: the platform has no share sheet, so the text lies in the clipboard and the guest should be told. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied';
