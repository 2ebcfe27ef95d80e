import { createTranslate } from '@/content/useLocale';
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import type { HotelPolicies } from '@/services/search/types';

import { readHotelPolicies } from './readHotelPolicies';

const t = createTranslate(bundledTranslations);

test.each<[Partial<HotelPolicies> | null, Partial<ReturnType<typeof readHotelPolicies>>]>([
  [
    { childStayFree: 'true', childMaxAge: '17', smokeFreePolicy: 'Y' },
    { childrenStayFreePolicy: 'Children 17 and under stay free.', smokeFreePolicy: 'This is a non-smoking hotel.' },
  ],
  [{ childStayFree: 'true', childMaxAge: '' }, { childrenStayFreePolicy: '' }],
  [{ childStayFree: 'false', childMaxAge: '17' }, { childrenStayFreePolicy: '' }],
  [{ smokeFreePolicy: 'N' }, { smokeFreePolicy: 'Smoking is permitted at this hotel.' }],
  [null, { smokeFreePolicy: '', petPolicy: '', checkInTime: '' }],
  [
    { cancellationPolicy: '<p>Free until&nbsp;noon.</p>\n<p>Then one night.</p>' },
    { cancellationPolicy: 'Free until noon. Then one night.' },
  ],
])('the hotel says %j', (policies, rules) => {
  expect(readHotelPolicies(policies, t)).toMatchObject(rules);
});
