/*
 * Checks how picture addresses become something the app can load. The first three tables call a
 * pure step each: choosing the source for the current environment, limiting the requested width,
 * and making an address absolute. The last two tests run the carousel prefetch against a mocked
 * disk cache, so no picture is really fetched. The environment lives in the shared store, and the
 * cache mocks are shared too, so each test sets what it depends on.
 */
import { PixelRatio } from 'react-native';

import { isImageOnDisk, prefetchImageToDisk } from '@/platform/imageCache/imageCache';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { clampImageRenditionWidth } from './clampImageWidth';
import { getImageSource } from './getImageSource';
import { resolveAssetUrl } from './imageAddresses';
import { type CancelToken, recursivePrefetch } from './recursivePrefetch';

// Jest lifts this call above the imports, so the prefetch code already gets the fakes. They return
// undefined until a test gives them an answer.
jest.mock('@/platform/imageCache/imageCache', () => ({ isImageOnDisk: jest.fn(), prefetchImageToDisk: jest.fn() }));

const authorization = { headers: { Authorization: `Basic ${btoa('Zandoro:MZD%%B4962')}` } };

// The header is expected only for https on exactly the stage host: plain http and a longer host
// that merely begins with the same name go without it. Bare names and numbers come back unchanged,
// while a missing value becomes an empty uri.
test.each([
  ['prod', 'https://www.zandoro.example/a.png', { uri: 'https://www.zandoro.example/a.png' }],
  ['stage', 'https://stage.zandoro.example/a.png', { uri: 'https://stage.zandoro.example/a.png', ...authorization }],
  ['stage', 'http://stage.zandoro.example/a.png', { uri: 'http://stage.zandoro.example/a.png' }],
  ['stage', 'https://stage.zandoro.example.org/a.png', { uri: 'https://stage.zandoro.example.org/a.png' }],
  ['stage', '/content/dam/a.png', { uri: 'https://stage.zandoro.example/content/dam/a.png' }],
  ['prod', 'assets/a.png', { uri: 'file://assets/a.png' }],
  ['prod', 'a.png', 'a.png'],
  ['prod', '', { uri: '' }],
  ['prod', undefined, { uri: '' }],
  ['prod', 7, 7],
])('in %s the source of %s is %j', (environment, value, expected) => {
  store.dispatch(setEnvironment(environment));
  expect(getImageSource(value)).toEqual(expected);
});

const delivery = 'https://x.example/adobe/dynamicmedia/deliver/a.jpg';

// At most one parameter changes. `width` goes before `downsize`, `wid` counts only under
// /is/image/, and a delivery address without a width gets one added.
test.each([
  ['https://x.example/a?width=2000', 'https://x.example/a?width=1170'],
  ['https://x.example/a?width=800', 'https://x.example/a?width=800'],
  ['https://x.example/a?width=2000&downsize=3000', 'https://x.example/a?width=1170&downsize=3000'],
  [delivery, `${delivery}?width=1170`],
  [`${delivery}?fit=1`, `${delivery}?fit=1&width=1170`],
  ['https://x.example/a?downsize=3000', 'https://x.example/a?downsize=1170'],
  ['https://x.example/is/image/a?wid=3000', 'https://x.example/is/image/a?wid=1170'],
  ['https://x.example/a?wid=3000', 'https://x.example/a?wid=3000'],
])('%s is asked for as %s', (address, expected) => {
  // Fixes the screen at three pixels per point, so a layout width of 390 gives the limit of 1170
  // whatever the test machine reports.
  jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((size) => Math.round(size * 3));
  expect(clampImageRenditionWidth(address, 390)).toBe(expected);
});

test.each([
  [' //cdn.example/a.png ', 'https://cdn.example/a.png'],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  ['/content/dam/a.png', 'https://www.zandoro.example/content/dam/a.png'],
  ['  ', undefined],
])('%j lies at %s', (value, expected) => {
  expect(resolveAssetUrl(value, 'https://www.zandoro.example')).toBe(expected);
});

/**
 * The repeated "a" at the end must not cause a second fetch.
 */
const slides = ['a', 'b', 'c', 'a'].map((name) => ({
  asset: { type: 'image' as const, _dmS7Url: `https://x.example/${name}.png` },
}));

/**
 * Plays the caller's part by applying each update to the latest set. A Set keeps insertion order,
 * so the returned array also shows the order of the work.
 */
const run = async (token?: CancelToken) => {
  let processed: ReadonlySet<string> = new Set();
  await recursivePrefetch(slides, (update) => (processed = update(processed)), 0, new Set(), token);
  return [...processed];
};

test('carousel pictures are fetched in order, each once, also after one that fails', async () => {
  jest.mocked(isImageOnDisk).mockResolvedValue(false);
  // A false answer stands for a failed fetch. The picture is warned about but still counts as
  // processed, and "c" follows.
  jest.mocked(prefetchImageToDisk).mockImplementation(async (address) => !address.includes('b.png'));
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(await run()).toEqual(['https://x.example/a.png', 'https://x.example/b.png', 'https://x.example/c.png']);
  // Four slides give three fetches: the disk keeps answering false, so it is the `seen` set that
  // stops the second "a".
  expect(prefetchImageToDisk).toHaveBeenCalledTimes(3);
  expect(warn).toHaveBeenCalledWith('Error prefetching image');
});

test('a cancelled run changes nothing more', async () => {
  const token = { cancelled: false };
  // Cancels while the disk lookup is under way. The check at the top of the loop has passed by
  // then, so only the one after the await can keep this cached picture out of the set.
  jest.mocked(isImageOnDisk).mockImplementation(async () => {
    token.cancelled = true;
    return true;
  });
  expect(await run(token)).toEqual([]);
});
