/*
 * Tests two hooks behind the amenities page: the one that drops pictures which can't be loaded,
 * and the one that reports the end of scrolling. The image cache is mocked so that a picture's
 * name decides its fate.
 */
import { act, renderHookAsync } from '@testing-library/react-native';

import { AssetType } from '@/content/constants';
import { prefetchImageToDisk } from '@/platform/imageCache/imageCache';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { useLoadableImages } from './useLoadableImages';
import { useReportEndReached } from '../shared/useReportEndReached';

// "kept" is on the disk, "gone" can't be fetched, and "odd" makes the cache lookup throw but can
// still be fetched.
jest.mock('@/platform/imageCache/imageCache', () => ({
  isImageOnDisk: async (address: string) => {
    if (address.includes('odd')) throw new Error('No cache');
    return address.includes('kept');
  },
  prefetchImageToDisk: jest.fn(async (address: string) => !address.includes('gone')),
}));

const make = (name: string, type: AssetType = AssetType.IMAGE) => ({
  asset: { type, _dmS7Url: `https://a.example/${name}.jpg` },
});

test('pictures that can’t be loaded are left out, each tried once', async () => {
  // The film's name would make it fail too, so its staying shows that films aren't tried.
  const film = make('gone-film', AssetType.MULTIMEDIA);
  const [kept, gone, odd] = [make('kept'), make('gone'), make('odd')];
  const images = [kept, gone, odd, film];
  const { result, rerenderAsync } = await renderHookAsync((given: typeof images) => useLoadableImages(given), {
    initialProps: images,
  });
  expect(result.current.images).toEqual([kept, odd, film]);
  // A new array with the same pictures runs the effect again. The count stays at two, for "gone"
  // and "odd".
  await rerenderAsync([...images]);
  expect(prefetchImageToDisk).toHaveBeenCalledTimes(2);
  // A film can still be dropped by hand once its playback fails.
  await act(async () => result.current.markImageFailed(film));
  expect(result.current.images).toEqual([kept, odd]);
});

test('reading to the end is reported once', async () => {
  const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  jest.spyOn(console, 'info').mockImplementation();
  const { result } = await renderHookAsync(() => useReportEndReached('amenities', 'All Amenities'));
  const scroll = (y: number) =>
    act(async () =>
      result.current({
        nativeEvent: { contentOffset: { y }, contentSize: { height: 1000 }, layoutMeasurement: { height: 600 } },
      } as never),
    );
  // The end lies at 1000 - 600 = 400. At 379 nothing is sent, at 380, 20 points short of it, the
  // event goes out, and 400 adds no second one.
  await scroll(379);
  expect(sendEvent).not.toHaveBeenCalled();
  await scroll(380);
  await scroll(400);
  expect(sendEvent).toHaveBeenCalledTimes(1);
});
