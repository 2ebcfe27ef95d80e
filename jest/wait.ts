import { act } from '@testing-library/react-native';

const STEP_MS = 50;

/** Lets fake time pass in steps: what a component sets when one timer ends can only start the next after a render. */
export async function wait(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= STEP_MS) {
    // oxlint-disable-next-line no-await-in-loop
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, STEP_MS)));
  }
}
