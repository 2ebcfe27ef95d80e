import { act, fireEvent, renderHookAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setUpTests } from 'react-native-reanimated';

import { endHomeEntrance, startHomeEntrance } from '@/store/slices/homeEntranceSlice';
import { store } from '@/store/store';

import { Providers, renderComponent } from '../../../../../jest/renderComponent';
import { EntranceSection } from './EntranceSection';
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
