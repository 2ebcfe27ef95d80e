/*
 * Checks which address a picture gets and how carousel items are ordered, then what
 * `fetchPropertyServlet` makes of a hotel's data, a failed answer and an invalid code. The
 * environment is set once for all tests, as relative addresses are resolved against its endpoint.
 * Answers come from `answerRequests`, whose returned list must stay empty where no request may go
 * out.
 */
import { answerRequests } from '../../../jest/answerRequests';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { fetchPropertyServlet } from '../property/propertyServlet';
import { transformSearchImagesToCarouselItems } from './carouselImages';

jest.mock('@/platform/imageCache/imageCache', () => ({ prefetchImages: jest.fn(async () => true) }));

const host = 'https://www.zandoro.example';
beforeAll(() => void store.dispatch(setEnvironment('prod')));

/**
 * `vary(320, 640)` gives the urls /320.png and /640.png, so an expected address names the
 * breakpoint that was chosen.
 */
const vary = (...breakpoints: number[]) => breakpoints.map((breakpoint) => ({ breakpoint, url: `/${breakpoint}.png` }));

// A phone needs 768. Of the long list 1280 is the largest that reaches it; 320 and 640 both fall
// short, so the smaller is taken. The empty url at 900 gives way to `src`.
test.each([
  [{ src: '/a.png' }, `${host}/a.png`],
  [{ src: '/a.png', variations: vary(0, 376, 768, 1024, 1280) }, `${host}/1280.png`],
  [{ src: '/a.png', variations: vary(320, 640) }, `${host}/320.png`],
  [{ src: '/a.png', variations: [{ breakpoint: 900, url: '' }] }, `${host}/a.png`],
  [{ src: 'https://cdn.example/a.png' }, 'https://cdn.example/a.png'],
  [{ altText: 'Pool' }, undefined],
])('a phone shows %j from %s', (image, address) => {
  expect(transformSearchImagesToCarouselItems([image])[0]?.asset._dmS7Url).toBe(address);
});

test('films come first, and places are counted without gaps', () => {
  // The picture without a source goes before the places are counted, so they run from 1 to 3; A
  // and B keep their order behind the film.
  const images = transformSearchImagesToCarouselItems([
    { src: '/a', altText: 'A' },
    { altText: 'lost' },
    { src: '/v', altText: 'V', jwpId: 'j' },
    { src: '/b', altText: 'B', title: 'Bar' },
  ]);
  expect(
    images.map(({ position, title, asset, jwpId, videoKeyFrameImage }) => [
      position,
      title,
      asset.type,
      jwpId,
      videoKeyFrameImage?._dmS7Url,
    ]),
  ).toEqual([
    ['1', 'V', 'multimedia', 'j', `${host}/v`],
    ['2', 'A', 'image', undefined, undefined],
    ['3', 'Bar', 'image', undefined, undefined],
  ]);
});

const hotel = { hotelCode: '00123', brandCode: 'TV', language: 'en-us' };

test("a hotel's awards stand in their order, its sections bring their pictures", async () => {
  // "Last" leads the answer but has no priority, so the expected order can't come from the answer
  // itself.
  answerRequests({
    results: [
      {
        badges: [{ title: 'Last' }, { title: 'First', priority: 1, image: { src: '/badge.png' } }],
        sections: [{ title: 'Bar', image: { src: '/bar.png' } }, { title: 'No picture' }],
        intro: { title: 'Hello' },
      },
    ],
  });
  const data = await fetchPropertyServlet(hotel);
  expect(data.badgeImages).toEqual([
    { url: `${host}/badge.png`, title: 'First', altText: 'First' },
    { url: '', title: 'Last', altText: 'Last' },
  ]);
  expect(data.propertyIntro).toEqual({ title: 'Hello', subtitle: '', description: '' });
  expect(data.calloutCardImages.map(({ altText, position }) => [altText, position])).toEqual([['Bar', '1']]);
});

test('a hotel that could not be loaded is not made up', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests({}, 503);
  await expect(fetchPropertyServlet(hotel)).rejects.toThrow('503');
  const sent = answerRequests({ results: [{}] });
  await expect(fetchPropertyServlet({ ...hotel, hotelCode: '../1' })).rejects.toThrow('Invalid code');
  // The code is refused before anything is sent.
  expect(sent).toEqual([]);
});

test('testers see one canned hotel everywhere when they ask for it', async () => {
  process.env.MOCK_PROPERTY_IMAGES = '1';
  const sent = answerRequests({});
  // The variable belongs to the whole process, so it is removed even when the call fails.
  const { images, fullPropertyData } = await fetchPropertyServlet(hotel).finally(
    () => delete process.env.MOCK_PROPERTY_IMAGES,
  );
  expect(images).toMatchObject([{ position: '1', title: 'Hotel exterior view' }]);
  expect(fullPropertyData.propertyId).toBe('04088');
  expect(sent).toEqual([]);
});
