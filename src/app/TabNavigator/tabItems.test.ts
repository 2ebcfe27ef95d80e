import { getTabIcon } from './tabIcons';
import { mergeWithMockData } from './tabItems';

const complete = {
  key: 'stays',
  title: 'Aufenthalte',
  altTitle: null,
  screen: 'myStaysScreen',
  visible: true,
  activeIcon: { path: '/icons/stays on.svg' },
  inactiveIcon: { path: '/icons/stays.svg' },
};

test.each([
  ['a complete tab stays as the content gives it', complete, 'Aufenthalte', true],
  ['one without an icon becomes the built-in one', { ...complete, inactiveIcon: { path: '' } }, 'Stays', true],
  [
    'one without a title too, but a hidden tab stays hidden',
    { ...complete, title: '', visible: false },
    'Stays',
    false,
  ],
  ['one without a key goes by its screen', { ...complete, key: undefined! }, 'Stays', true],
  ['one that doesn’t say so is visible', { ...complete, visible: undefined! }, 'Aufenthalte', true],
  ['one that the app has no tab for is left alone', { ...complete, key: 'spa', title: '' }, '', true],
])('%s', (_name, item, title, visible) => {
  expect(mergeWithMockData([item])).toEqual([expect.objectContaining({ title, visible })]);
});

test('icons come from the content host, else from the app', () => {
  expect(getTabIcon('stays', complete, 'https://www.zandoro.example', true)).toEqual({
    uri: 'https://www.zandoro.example/icons/stays%20on.svg',
  });
  const [builtIn] = mergeWithMockData([{ ...complete, title: '' }]);
  expect(getTabIcon('stays', builtIn!, 'https://www.zandoro.example', true)).not.toHaveProperty('uri');
});
