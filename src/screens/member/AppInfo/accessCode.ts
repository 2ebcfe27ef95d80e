import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { sha256 } from '@/platform/random/random';

const FREE_TRIES = 3;
const FIRST_WAIT_MS = 5000;
const LONGEST_WAIT_MS = 5 * 60_000;

let wrongTries = 0;
let opensAt = Number.NEGATIVE_INFINITY;

/** Looks at every digit, however early the first difference comes. */
function isSame(one: string, other: string): boolean {
  let difference = one.length ^ other.length;
  for (let place = 0; place < one.length; place += 1) difference |= one.charCodeAt(place) ^ other.charCodeAt(place);
  return difference === 0;
}

/** A build without a code lets nobody in. */
async function isAccessCode(code: string): Promise<boolean> {
  const expected = getBuildExtras().devMenuAccessCode;
  if (!expected || !code) return false;
  return isSame((await sha256(expected.salt + code)).toLowerCase(), expected.hash);
}

/** From the third wrong code on, each doubles the time until the next is looked at. `waitMs` tells what is left of it. */
export async function tryAccessCode(code: string): Promise<{ isRight: boolean; waitMs: number }> {
  const now = performance.now(); // runs on whatever the device's clock is set to
  if (now < opensAt) return { isRight: false, waitMs: opensAt - now };
  // Counted before the check, so that tries at the same moment count too.
  wrongTries += 1;
  const waitMs =
    wrongTries < FREE_TRIES ? 0 : Math.min(FIRST_WAIT_MS * 2 ** (wrongTries - FREE_TRIES), LONGEST_WAIT_MS);
  opensAt = now + waitMs;
  if (!(await isAccessCode(code))) return { isRight: false, waitMs };
  wrongTries = 0;
  opensAt = Number.NEGATIVE_INFINITY;
  return { isRight: true, waitMs: 0 };
}
