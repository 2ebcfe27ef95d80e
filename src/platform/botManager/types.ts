export type ChallengeStatus = 'success' | 'cancel' | 'fail';

export interface ChallengeOutcome {
  status: ChallengeStatus;
  message: string;
}

/** What the app calls of the bot manager's SDK. */
export interface BotManager {
  /** Collects signals for the host. Settles once: whether the SDK has started. */
  start(host: string): Promise<boolean>;
  /** The current sensor text, empty when there is none. */
  getSensorData(): Promise<string>;
  showChallenge(challenge: {
    context: string;
    title: string;
    message: string;
    cancelLabel: string;
  }): Promise<ChallengeOutcome>;
}
