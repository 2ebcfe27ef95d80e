import type { Ref } from 'react';

export interface AdWidgetHandle {
  /** The order that an ad is wanted for. */
  setParameters: (parameters: Record<string, string>) => void;
}

export interface AdWidgetProps {
  ref?: Ref<AdWidgetHandle>;
  /** Whether there is an ad. */
  onAdShow: (isShown: boolean) => void;
}

/** What the app calls of the advertising partner's SDK. */
export interface Advertising {
  start: (settings: { apiKey: string; referrer: string }) => Promise<void>;
}
