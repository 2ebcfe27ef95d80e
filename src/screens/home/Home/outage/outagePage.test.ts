import { runInNewContext } from 'node:vm';

import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { INJECTED_HEIGHT_SCRIPT, readHeight, writeOutagePage } from './outagePage';

test('the message keeps its words and safe links, which name their host', () => {
  store.dispatch(setEnvironment('prod'));
  const message =
    '<p onclick="x()">Back <b>soon</b><script>x()</script><img src="a.png">. <a href="/help?a=1&amp;b=2">Help</a> <a href="HTTP://a.example">A</a> <a href="javascript:x()">B</a></p>';
  expect(writeOutagePage(message)).toContain(
    '<body><p>Back <b>soon</b>. <a href="https://www.zandoro.example/help?a=1&amp;b=2">Help</a> <a href="https://a.example">A</a> <a>B</a></p></body>',
  );
});

test('the message tells its height when it is laid out, and again when that changes', () => {
  const postMessage = jest.fn<void, [string]>();
  const body = { scrollHeight: 0 };
  const observers: (() => void)[] = [];
  class ResizeObserver {
    constructor(onChange: () => void) {
      observers.push(onChange);
    }
    observe() {}
  }
  runInNewContext(INJECTED_HEIGHT_SCRIPT, {
    window: { ReactNativeWebView: { postMessage }, ResizeObserver },
    document: { body },
    ResizeObserver,
  });
  for (body.scrollHeight of [240, 260]) observers.forEach((tell) => tell());
  expect(postMessage.mock.calls.map(([text]) => readHeight(text))).toEqual([240, 260]);
});

test('an old web view, which observes no sizes, tells the height at once', () => {
  const postMessage = jest.fn<void, [string]>();
  const window = { ReactNativeWebView: { postMessage } };
  runInNewContext(INJECTED_HEIGHT_SCRIPT, { window, document: { body: { scrollHeight: 240 } } });
  expect(postMessage.mock.calls.map(([text]) => readHeight(text))).toEqual([240]);
});

test.each([
  ['{"type":"height","value":81.2}', 82],
  ['{"type":"height","value":"81"}', undefined],
  ['{"type":"width","value":81}', undefined],
  ['null', undefined],
  ['81', undefined],
  ['hello', undefined],
])('%s tells a height of %s', (text, height) => {
  expect(readHeight(text)).toBe(height);
});
