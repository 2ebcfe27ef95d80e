import { format } from 'node:util';

/** React only prints these, and may then show one member the text of another. */
const FAULTS = /with the same key|unique "key" prop|change in the order of Hooks/;

const output = { error: console.error.bind(console) };
const uses: { calls: unknown[][]; place: number; test: string | undefined }[] = [];

// A test may silence, clear or restore `console.error` at any time. So whoever reads it is given a spy, and where the call
// that follows will stand is written down before.
const listen = () =>
  Object.defineProperty(console, 'error', {
    configurable: true,
    get: () => {
      const spy = jest.spyOn(output, 'error');
      const { calls } = spy.mock;
      uses.push({ calls, place: calls.length, test: expect.getState().currentTestName });
      return spy;
    },
  });

listen();
// Once a boundary has caught a failure, React has put a function of its own there.
beforeEach(() => void listen());

// Not after each test: React says some only once, and a second try would pass.
afterAll(() => {
  const lines = uses.map(({ calls, place, test }) => `${test}: ${format(...(calls[place] ?? []))}`);
  const faults = new Set(lines.filter((line) => FAULTS.test(line)));
  if (faults.size > 0) throw new Error([...faults].join('\n\n'));
});
