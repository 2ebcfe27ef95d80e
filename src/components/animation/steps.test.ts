/*
 * Plays small trees of steps on a plain log record under Jest's fake timers and compares the names
 * played, in their order. Steps write to the log that flows through them, so it shows both what
 * ran and when an abort took hold. The later tests check failures in parallel and the time that
 * moves take.
 */
import { delayMs, timingTo } from './timing';
import { anim, ifElse, parallel, repeat, repeatUntil, sequence } from './steps';
import type { AnimStep } from './types';
import { makeMutable } from 'react-native-reanimated';

type Log = { played: string[]; abortReason?: string; error?: Error };
type Step = AnimStep<Log>;

const note = (name: string): Step =>
  anim(async (context) => {
    context.played.push(name);
    return context;
  });
const wait = (name: string, milliseconds: number): Step => sequence([delayMs(milliseconds), note(name)]);
/**
 * Marks and returns the same record, which the identity check in `play` depends on.
 */
const abort: Step = anim(async (context) => Object.assign(context, { abortReason: 'enough' }));
/**
 * Reads progress from the log itself: with 3, a repeat passes at lengths 0, 1 and 2 and stops at
 * 3.
 */
const hasFewerThan = (count: number) => (context: Log) => context.played.length < count;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

async function play(step: Step, context: Log = { played: [] }) {
  // Not awaited yet: the delays inside end only when the fake clock is advanced on the next line.
  const outcome = step.run(context);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await outcome).toBe(context);
  return context.played.join(' ');
}

// A count of 2.7 admits passes 1 and 2, as 3 is above it. The choice sees one name already played,
// so "fewer than 1" is false and c follows a.
test.each<[string, Step, string]>([
  ['a sequence plays in order', sequence([wait('a', 100), note('b'), wait('c', 10)]), 'a b c'],
  ['an abort ends a sequence', sequence([note('a'), abort, note('b')]), 'a'],
  ['parallel steps start together', parallel([wait('slow', 200), wait('quick', 100), note('now')]), 'now quick slow'],
  ['nothing in parallel', parallel([]), ''],
  ['a choice is made when its turn comes', sequence([note('a'), ifElse(hasFewerThan(1), note('b'), note('c'))]), 'a c'],
  ['a repeat counts whole passes', repeat(2.7, note('a')), 'a a'],
  ['a repeat of fewer than none', repeat(-1, note('a')), ''],
  ['an abort ends a repeat', repeat(3, sequence([note('a'), abort])), 'a'],
  ['repeat while it holds', repeatUntil(hasFewerThan(3), note('a')), 'a a a'],
  ['repeat what never holds', repeatUntil(hasFewerThan(0), note('a')), ''],
  ['an endless repeat ends by an abort', repeatUntil(() => true, sequence([wait('a', 10), abort])), 'a'],
])('%s', async (_case, step, played) => {
  expect(await play(step)).toBe(played);
});

test('a failure in parallel comes at once, and the others play on', async () => {
  const context: Log = { played: [] };
  const fail: Step = anim(() => Promise.reject(new Error('broken')));
  await expect(parallel([wait('slow', 100), fail]).run(context)).rejects.toThrow('broken');
  // The rejection came without the clock moving, so the slow step's 100 ms haven't begun to pass.
  expect(context.played).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(context.played).toEqual(['slow']);
});

test.each([
  ['the default', undefined, 300],
  ['a duration', 120, 120],
  ['none left', -5, 0],
])('a value moves to its target in its time: %s', async (_case, duration, expected) => {
  // A missing duration becomes 300, and -5 is raised to 0.
  const value = makeMutable(0);
  const start = Date.now();
  const outcome = timingTo(value, 1, { duration }).run({});
  let end = 0;
  void outcome.then(() => (end = Date.now()));
  await jest.advanceTimersByTimeAsync(1000);
  expect(value.get()).toBe(1);
  expect(Math.abs(end - start - expected)).toBeLessThan(20);
});

test('an endless animation keeps its pace where nothing moves', async () => {
  const value = makeMutable(1);
  const context: Log = { played: [] };
  // The value is at its target from the first pass, so only the time that is still passed keeps
  // this loop from spinning. At 100 ms a pass, 1000 ms hold at most 10 notes.
  void repeatUntil(() => true, sequence([timingTo<Log>(value, 1, { duration: 100 }), note('a')])).run(context);
  await jest.advanceTimersByTimeAsync(1000);
  expect(context.played.length).toBeLessThanOrEqual(10);
  // Ends the loop, which would otherwise go on for ever; the time after it lets the current pass
  // notice.
  context.abortReason = 'end of the test';
  await jest.advanceTimersByTimeAsync(200);
});
