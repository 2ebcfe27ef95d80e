import { openHotel } from '../e2e/openHotel';
import { getMedian } from './median';
import { measureScroll } from './page';
import { withApps } from './withApps';

const REVIEWS = 200;
const RUNS = 9;
const list = 'reviews-body-list-wrapper';
const review = 'review-item-container';

/** Whether 200 reviews scroll without a halt. */
export async function measureReviews() {
  const frames: number[] = [];
  await withApps(async ({ app, open }) => {
    const page = await open(app);
    await openHotel(page);
    await page.getByTestId('property-section-link-reviews').click();
    await page.getByTestId(review).first().waitFor();

    const countReviews = async () => {
      const label = await page.getByTestId('reviews-screen-container').getAttribute('aria-label');
      return Number(/\d+/.exec(label ?? '')?.[0]);
    };
    await page.getByTestId(list).hover();
    while ((await countReviews()) < REVIEWS) {
      await page.mouse.wheel(0, 3000);
      await page.waitForTimeout(100);
    }
    const length = await page.getByTestId(list).evaluate((element) => element.scrollHeight);
    for (let run = 0; run < RUNS; run += 1) frames.push((await measureScroll(page, list, review, length)).longest);
  });
  console.log(`Longest frame over ${REVIEWS} reviews, ms: ${getMedian(frames).toFixed(0)} (aim: at most 50)`);
}
