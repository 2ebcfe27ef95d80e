import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { t as translate } from '@/content/strings/translate';

import { describeParty } from './partyMixLabel';

const couple = { roomCount: 1, adults: 2, children: 0, bringingPets: false };
const t = (key: string) => translate(key, bundledTranslations);

test.each([
  [{}, '1 Room, 2 Guests'],
  [{ adults: 1 }, '1 Room, 1 Guest'],
  [{ roomCount: 2, children: 1, bringingPets: true }, '2 Rooms, 3 Guests, Pets'],
])('%j reads %s', (party, text) => {
  expect(describeParty({ ...couple, ...party }, t)).toBe(text);
});
