import type { LinkMetadata } from './types';

export interface PendingAction {
  url: string;
  metadata?: LinkMetadata;
}

/** Holds the one link that waits for a sign-in; a later one takes its place. A restart forgets it. */
export class PendingActionQueue {
  private pending: PendingAction | null = null;

  enqueue(action: PendingAction): void {
    this.pending = action;
  }

  dequeue(): PendingAction | null {
    const action = this.pending;
    this.pending = null;
    return action;
  }

  hasPending(): boolean {
    return this.pending !== null;
  }

  clear(): void {
    this.pending = null;
  }
}

export const pendingActionQueue = new PendingActionQueue();
