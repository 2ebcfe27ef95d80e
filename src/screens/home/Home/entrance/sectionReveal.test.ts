import { createSectionRevealCoordinator } from './sectionReveal';

type Coordinator = ReturnType<typeof createSectionRevealCoordinator>;
type Step = [time: number, act: (coordinator: Coordinator, ask: (priority: number) => () => void) => void];

/** Does each step at its time, and tells when which section came in. */
function play(steps: readonly Step[]): string[] {
  jest.useFakeTimers({ now: 0 });
  const revealed: string[] = [];
  const coordinator = createSectionRevealCoordinator();
  const ask = (priority: number) =>
    coordinator.requestReveal(priority, () => void revealed.push(`${priority} at ${Date.now()}`));
  for (const [time, act] of steps) {
    jest.advanceTimersByTime(time - Date.now());
    act(coordinator, ask);
  }
  jest.runAllTimers();
  jest.useRealTimers();
  return revealed;
}

const request =
  (priority: number): Step[1] =>
  (_coordinator, ask) =>
    void ask(priority);

test.each<[string, Step[], string[]]>([
  [
    'sections that get their content soon after each other come in together, in the page’s order',
    [
      [200, request(3)],
      [350, request(1)],
      [400, request(5)],
      [1600, request(4)],
    ],
    ['1 at 700', '3 at 760', '5 at 820', '4 at 1600'],
  ],
  [
    'a page that keeps moving holds nobody back for longer than its deadline',
    [
      [100, request(0)],
      ...[300, 500, 700, 900, 1100, 1300].map((time): Step => [time, (it) => it.reportLayoutChange()]),
    ],
    ['0 at 1500'],
  ],
  ['a change of layout alone reveals nothing', [[100, (it) => it.reportLayoutChange()]], []],
  [
    'a section that has gone by then stays away',
    [
      [0, (_it, ask) => ask(2)()],
      [0, request(4)],
    ],
    ['4 at 300'],
  ],
  [
    'who asks again comes in once',
    [
      [0, request(2)],
      [100, request(2)],
    ],
    ['2 at 400'],
  ],
  [
    'a page that has gone reveals nothing more, not even the rest of a batch',
    [
      [0, request(0)],
      [0, request(1)],
      [330, (it) => it.dispose()],
    ],
    ['0 at 300'],
  ],
])('%s', (_name, steps, revealed) => {
  expect(play(steps)).toEqual(revealed);
});
