import { emitPushDeepLink, subscribeToPushDeepLinks } from './pushDeepLinkBridge';
import { isValidDeepLinkUrl } from './useDeepLinkListener';

test('the latest pressed notification waits for a listener, and is heard once', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  emitPushDeepLink('a');
  emitPushDeepLink('b');
  const endFirst = subscribeToPushDeepLinks(first);
  const endSecond = subscribeToPushDeepLinks(second);
  endFirst(); // no longer the listener
  emitPushDeepLink('c');
  endSecond();
  expect([first.mock.calls, second.mock.calls]).toEqual([[['b']], [['c']]]);
});

test.each([
  [null, false],
  ['', false],
  ['demo://anything', false],
  ['zandoro://auth/callback?code=1', false],
  ['zandoro://expo-development-client/?url=http%3A%2F%2F10.0.0.2', false],
  ['zandoro://hotels/87041', true],
  ['https://www.zandoro.example/callback', true],
  ['no address', true],
])('of %j the app takes notice: %j', (url, isTaken) => {
  expect(isValidDeepLinkUrl(url)).toBe(isTaken);
});
