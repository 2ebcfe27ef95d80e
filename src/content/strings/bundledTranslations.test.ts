/*
 * Holds the built-in English texts to what the app expects of them, in three ways. Sample keys go
 * through `t` with their values, the raw JSON is searched for hosts written out in full, and the
 * app's sources are searched for keys without a text. The last two read files from disk, so they
 * depend on where this folder lies in the source tree.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { getIn, isRecord } from '../records';
import { bundledTranslations } from './bundledTranslations';
import { t } from './translate';

test.each([
  ['common.welcome', { name: 'Ada' }, 'Welcome back, Ada!'],
  [
    'components.heroCarousel.carousel.container.accessibilityLabel',
    { carouselTitle: 'Rooms', slideTitle: ', Suite', currentItem: 1, totalItems: 4 },
    'Rooms, Suite, item 1 of 4',
  ],
  ['dealsOffers.authenticated.expiryPlural', { days: 9 }, '1 Registered offer will end in 9 days.'],
  ['book.booking.zandoroRewardsEnrollment.bodyBetween', {}, ' and have read the '],
  ['book.barclaysApplyInstantly.cardStatementCreditAmount', { amount: 100 }, '- $100 USD'],
  ['stays.inStays.infoSheet.wifiInfoDescription', { networkName: 'Inn', password: 'x1' }, 'Network: Inn\nPassword: x1'],
])('%s reads as it should', (key, params, text) => {
  expect(t(key, bundledTranslations, false, params)).toBe(text);
});

test('the settings decide every host that a text names', () => {
  // Read from the file, since the imported texts have their "[[…]]" already filled. A host ends at
  // a slash, quote or backslash.
  const hosts = readFileSync(join(__dirname, 'en-us.json'), 'utf8').match(/https?:\/\/[^/"\\]+/g);
  expect(hosts?.filter((host) => !host.includes('[['))).toEqual([]);
  expect(JSON.stringify(bundledTranslations)).not.toContain('[[');
  expect(t('common.urls.termsOfUse', bundledTranslations)).toBe(
    'https://www.zandoro.example/about-us/terms-of-use-more-info',
  );
});

test('no screen asks for a text that does not exist', () => {
  const source = join(__dirname, '../..');
  const groups = Object.keys(bundledTranslations).join('|');
  // Finds whole keys in single or double quotes that begin with a top-level group, such as
  // 'common.yes'. Keys put together in backticks are not matched.
  const fixedKeys = new RegExp(`['"]((?:${groups})(?:\\.\\w+)+)['"]`, 'g');
  const missing = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) =>
      Array.from(readFileSync(join(source, file), 'utf8').matchAll(fixedKeys), ([, key = '']) => key)
        // A group is named where a screen puts its keys together.
        .filter(
          (key) => t(key, bundledTranslations) === key && !isRecord(getIn(bundledTranslations, ...key.split('.'))),
        )
        .map((key) => `${file}: ${key}`),
    );
  expect(missing).toEqual([]);
});
