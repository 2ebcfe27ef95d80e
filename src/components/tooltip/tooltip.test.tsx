/*
 * Runs the hook, the store and the portal together under fake timers, with only the announcement
 * mocked. One hook instance raises and dismisses the tooltip, while the rendered portal does the
 * sliding and timing.
 */
import { act, renderHookAsync, screen } from '@testing-library/react-native';

import { announce } from '@/platform/screenReader/announce';
import { selectTooltip } from '@/store/slices/tooltipSlice';
import { store } from '@/store/store';

import { Providers, renderComponent } from '../../../jest/renderComponent';
import { wait } from '../../../jest/wait';
import { TooltipPortal } from './TooltipPortal';
import { useTooltip } from './useTooltip';

jest.mock('@/platform/screenReader/announce', () => ({ announce: jest.fn() }));

/**
 * Covers the three forms a run can take: ready text in an object, a key to translate, and a bare
 * string.
 */
const notice = [{ message: '3-night ' }, { key: 'common.required', style: { color: 'red' } }, ' for these dates.'];
let owner: { current: ReturnType<typeof useTooltip> };

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  owner = (await renderHookAsync(useTooltip, { wrapper: Providers })).result;
  await renderComponent(<TooltipPortal />);
});

test('reads its runs out as one sentence, and says when that has ended', async () => {
  const first = jest.fn();
  const last = jest.fn();
  await act(async () => owner.current.showTooltip(notice, first));
  await wait(600);
  await act(async () => owner.current.showTooltip(notice, last));
  await wait(600);
  // The second call brings the same text, so nothing is announced again and the first timer runs
  // on. It fires at 1,000 of the 1,200 ms and finds `last` in place of `first`.
  expect(jest.mocked(announce).mock.calls).toEqual([['3-night Required for these dates.']]);
  expect(first).not.toHaveBeenCalled();
  expect(last).toHaveBeenCalledTimes(1);
});

test('goes when it is dismissed, unless it is shown again meanwhile', async () => {
  const onAnnounced = jest.fn();
  await act(async () => owner.current.showTooltip('Two nights at least', onAnnounced));
  await act(async () => owner.current.dismissTooltip());
  // At 150 ms the slide down has begun (100 ms), but the tooltip isn't cleared yet (200 ms).
  // Showing it now must cancel that.
  await wait(150);
  await act(async () => owner.current.showTooltip('Two nights at least'));
  await wait(1500);
  expect(screen.getByTestId('tooltip-text', { includeHiddenElements: true })).toHaveTextContent('Two nights at least');
  expect(onAnnounced).not.toHaveBeenCalled();
  await act(async () => owner.current.dismissTooltip());
  await wait(250);
  expect(selectTooltip(store.getState())).toBeNull();
});
