import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHookAsync, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { setUpTests } from 'react-native-reanimated';

import { endHomeEntrance, startHomeEntrance } from '@/store/slices/homeEntranceSlice';
import { QueryKeys } from '@/store/queryKeys';
import { store } from '@/store/store';

import { Providers, renderComponent } from '../../../../../jest/renderComponent';
import { wait } from '../../../../../jest/wait';
import { EntranceSection } from './EntranceSection';
import { useHasSettled } from './useHasSettled';
import { useHomeEntrance } from './useHomeEntrance';
import { HomeSectionRevealContext, useHomeSectionRevealCoordinator } from './useHomeSectionRevealCoordinator';

setUpTests();

const Page = () => (
  <HomeSectionRevealContext value={useHomeSectionRevealCoordinator()}>
    <EntranceSection element="discoverMore">
      <Text>More</Text>
    </EntranceSection>
  </HomeSectionRevealContext>
);

const getSection = () => screen.getByText('More').parent?.parent;
const lay = (height: number) =>
  act(async () => fireEvent(screen.getByText('More'), 'layout', { nativeEvent: { layout: { height } } }));
const getPlayed = () => store.getState().homeEntrance.played;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => {
  store.dispatch(endHomeEntrance());
  jest.useRealTimers();
});

test('a section hides until it has something to show, and comes in once', async () => {
  store.dispatch(startHomeEntrance());
  await renderComponent(<Page />);
  expect(getSection()).toHaveAnimatedStyle({ opacity: 0 });
  await lay(0);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(getPlayed()).toEqual([]);
  await lay(200);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(getPlayed()).toEqual(['discoverMore']);
  expect(getSection()).toHaveAnimatedStyle({ opacity: 1 });
});

test('a section that still waits is there at once when the entrance ends', async () => {
  store.dispatch(startHomeEntrance());
  await renderComponent(<Page />);
  await lay(200);
  await act(async () => void store.dispatch(endHomeEntrance()));
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(getSection()).toHaveAnimatedStyle({ opacity: 1 });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(getPlayed()).toEqual([]);
});

test('a part of the header has its animation in the render that first draws it, and never again', async () => {
  store.dispatch(startHomeEntrance());
  const seen: boolean[] = [];
  const { rerenderAsync } = await renderHookAsync(
    ({ isDrawn }: { isDrawn: boolean }) => {
      const animation = useHomeEntrance('searchBar', isDrawn);
      if (isDrawn) seen.push(animation !== undefined);
    },
    { initialProps: { isDrawn: false }, wrapper: Providers },
  );
  await rerenderAsync({ isDrawn: true });
  await rerenderAsync({ isDrawn: true });
  expect([seen[0], seen.at(-1)]).toEqual([true, false]);
});

test('the sections wait for the first answers, and nothing listens for more', async () => {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </Providers>
  );
  const ask = (page: number) =>
    client.fetchQuery({
      queryKey: [QueryKeys.GET_ALL_BADGES, page],
      queryFn: () => new Promise((resolve) => setTimeout(resolve, 300, page)),
    });
  void ask(1).then(() => ask(2));
  const { result } = await renderHookAsync(useHasSettled, { wrapper });
  await wait(500);
  expect(result.current).toBe(false);
  await wait(200);
  expect(result.current).toBe(true);
  expect(client.getQueryCache().hasListeners()).toBe(false);
});
