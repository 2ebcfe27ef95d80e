import { getFate } from '@/services/http/getFate';
import { buildSessionEnded } from '@/services/http/sessionEnded';

import { getMemberNumber, hasMemberLeft } from './session';

/** The member has signed out, or somebody else has signed in: nobody is there whom the rest of the task concerns. */
export class MemberLeftError extends Error {
  override name = 'MemberLeftError';
}

function assertNotLeft(memberNumber: string | undefined): void {
  if (hasMemberLeft(memberNumber)) throw new MemberLeftError();
}

/**
 * Takes one step of what a member has begun: a request, a question, a wait. Without the member it isn't begun, and what it
 * brings after the member has left is dropped. The number is that of the press. Guests have none, and may sign in meanwhile.
 */
export async function asMember<Result>(memberNumber: string | undefined, step: () => Promise<Result>): Promise<Result> {
  assertNotLeft(memberNumber);
  if (memberNumber && !getMemberNumber()) throw buildSessionEnded();
  return step().finally(() => assertNotLeft(memberNumber));
}

/**
 * Sends a member's change. When only its answer was lost, all was done as asked: `isDone` then looks at what is stored by
 * now. The change has failed when it isn't, or when nobody can say.
 */
export const sendAsMember = (
  memberNumber: string | undefined,
  send: () => Promise<unknown>,
  isDone: () => Promise<boolean>,
): Promise<void> =>
  asMember(memberNumber, async () => {
    try {
      await send();
    } catch (failure) {
      if (getFate(failure) === 'refused' || !(await asMember(memberNumber, isDone).catch(() => false))) throw failure;
    }
  });
