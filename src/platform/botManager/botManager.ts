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

/**
 * The bot manager has only a closed SDK, which no public registry carries. Bind it here: give the SDK's calls the shape
 * of `BotManager`. Without it requests go out without sensor data, and a challenge can't be shown.
 */
export const botManager: BotManager | null = null as BotManager | null;
