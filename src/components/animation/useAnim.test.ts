/*
 * Drives the hook through its controls under fake timers and reads the rounded values after set
 * stretches of time. Most cases share three moves of 300 ms from 0 to 100, so the three numbers
 * tell how far a run has come. Runs are started without waiting for them, since they complete only
 * as the clock is advanced.
 */
import { renderHookAsync } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';

import type { RunnerOptions } from './createRunner';
import { anim, sequence } from './steps';
import { delayMs, timingTo } from './timing';
import { useAnim } from './useAnim';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Three moves of 300 ms, one after another. */
async function renderMoves(options: Partial<RunnerOptions> = {}) {
  // Made outside the render callback, so every render is given the same mutables.
  const values = { a: makeMutable(0), b: makeMutable(0), c: makeMutable(0) };
  const { result } = await renderHookAsync(() =>
    useAnim(
      values,
      ({ a, b, c }) =>
        sequence([
          timingTo(a, 100, { duration: 300 }),
          timingTo(b, 100, { duration: 300 }),
          timingTo(c, 100, { duration: 300 }),
        ]),
      { initialState: { page: 1 }, ...options },
    ),
  );
  const read = () => [values.a, values.b, values.c].map((value) => Math.round(value.get()));
  return { controls: result.current, read };
}

test('a run plays to its end and leaves nothing done', async () => {
  const { controls, read } = await renderMoves();
  const run = controls.run();
  await pass(1000);
  expect(read()).toEqual([100, 100, 100]);
  expect(await run).toMatchObject({ done: false, abortReason: undefined, error: undefined });
});

test('a paused value goes on from where it stood, over the time that was left', async () => {
  const { controls, read } = await renderMoves();
  void controls.run();
  await pass(150);
  controls.pause();
  const [stopped] = read();
  await pass(5000);
  expect(read()).toEqual([stopped, 0, 0]);
  expect(stopped).toBeGreaterThan(0);
  expect(stopped).toBeLessThan(100);
  // About 150 of the 300 ms are left. The value is therefore still on its way after 100 ms and
  // there after 190, which a move begun again at its full length would not be.
  controls.resume();
  await pass(100);
  expect(read()[0]).toBeLessThan(100);
  await pass(90);
  expect(read()[0]).toBe(100);
});

test('a soft pause lets the value arrive and holds the next step; a run goes on', async () => {
  const { controls, read } = await renderMoves();
  void controls.run();
  await pass(100);
  controls.softPause();
  await pass(1000);
  expect(read()).toEqual([100, 0, 0]);
  // The gate is closed, so this call only opens it and the held run goes on with b; no new run
  // starts.
  void controls.run();
  await pass(1000);
  expect(read()).toEqual([100, 100, 100]);
});

test('step by step: one child each, and a run that ended paused is only unpaused first', async () => {
  const { controls, read } = await renderMoves({ restartFromAbortDurationMs: 0 });
  const seen: number[][] = [];
  for (let count = 0; count < 3; count++) {
    // The first call starts the run with a budget of 1; each later one adds 1 and opens the gate.
    // The child that then ends spends it, which closes the gate again.
    void controls.step();
    await pass(1000);
    seen.push(read());
  }
  expect(seen).toEqual([
    [100, 0, 0],
    [100, 100, 0],
    [100, 100, 100],
  ]);
  // The third child spent its budget too, so the run ended with the gate closed. The next step
  // opens it and starts nothing.
  expect(controls.isPaused()).toBe(true);
  void controls.step();
  expect(controls.isPaused()).toBe(false);
});

test.each([
  ['hard', 'hardAbort', (value: number) => value < 100],
  ['soft', 'softAbort', (value: number) => value === 100],
] as const)(
  'after a %s abort no step starts, and the next run begins from the start',
  async (_kind, abort, isExpected) => {
    const { controls, read } = await renderMoves();
    const run = controls.run();
    await pass(150);
    controls[abort]('left');
    await pass(1000);
    expect(read().slice(1)).toEqual([0, 0]);
    expect(isExpected(read()[0]!)).toBe(true);
    expect(await run).toMatchObject({ done: true, abortReason: 'left' });

    // The abort reason left on the context makes this run rewind first, for the default 100 ms. At
    // 110 ms the first move has barely begun, and the three moves end at about 1000.
    void controls.run();
    await pass(110);
    expect(read()[0]).toBeLessThan(10);
    await pass(1000);
    expect(read()).toEqual([100, 100, 100]);
  },
);

test.each([false, true])('a second run while one plays (replacing: %s)', async (replaceRunning) => {
  const { controls, read } = await renderMoves({ replaceRunning });
  const first = controls.run();
  await pass(150);
  const [before] = read();
  const second = controls.run({ page: 2 });
  await pass(200);
  // The first run would have arrived by now; its replacement started anew from where the value stood.
  const [after = 0] = read();
  // At 350 ms the first run's move is over, while the replacement is 200 ms into a new one of 300.
  expect(after === 100).toBe(!replaceRunning);
  expect(after).toBeGreaterThan(before!);
  await pass(2000);
  expect(read()).toEqual([100, 100, 100]);
  // A run that was replaced returns the runner's current record, so it reports the replacement's
  // page and a `done` of false. Without replacing, the second call merged its page into the record
  // of the run already playing.
  expect(await first).toMatchObject({ page: 2, done: false });
  expect(await second).toMatchObject({ page: 2 });
});

test.each([
  ['an error', new Error('broken'), 'broken'],
  ['a text', 'broken', 'Animation failed'],
])('a failing step ends the run with %s, never the caller', async (_case, failure, message) => {
  const { result } = await renderHookAsync(() =>
    // oxlint-disable-next-line typescript/prefer-promise-reject-errors -- a step may fail with anything
    useAnim({}, () => sequence([delayMs(10), anim(() => Promise.reject(failure))])),
  );
  const run = result.current.run();
  await pass(100);
  // The runner turns the rejection into a result. An Error is kept as it is; anything else, such
  // as the bare text, gives way to an Error with a fixed message.
  expect(await run).toMatchObject({ done: true, error: { message }, abortReason: undefined });
});
