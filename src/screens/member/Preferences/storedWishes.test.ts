import { buildAliasUpdate, readEarningChoices } from './earning/earningChoices';
import { hasConsented } from './preferenceRows';
import { readRoomWishes } from './roomType/roomWishes';

const none = { roomType: 'noPreference', accessibility: false, smoking: false, corporateCode: '' };

test.each([
  ['nothing', {}, none],
  ['more beds than a room has', { FilterCriteria: [{ BedQuantity: 3, CorpCode: null }] }, none],
  [
    'an old spelling of the code, and a second set',
    { FilterCriteria: [{ BedQuantity: 2, corpCode: '12345' }, { BedQuantity: 1 }] },
    { ...none, roomType: 'twoBed', corporateCode: '12345' },
  ],
])('wishes for a room are read from %s', (_case, preferences, wishes) => {
  expect(readRoomWishes(preferences)).toEqual(wishes);
});

test('a consent that is listed as no and as yes is given', () => {
  const row = { preferenceRuleCode: 'CP', preferenceRuleDetailCode: 'CP_ZR_SMS' };
  const rows = ['false', 'true'].map((value) => ({ ...row, value }));
  expect(hasConsented(rows, 'CP_ZR_SMS')).toBe(true);
});

test('only an alias of the preferred partner means miles, and points take back just that one', () => {
  const other = { memberAliasId: 4, typeCode: 'Caesars', alias: '9' };
  const partner = { memberAliasId: 5, typeCode: 'PartnerPreferred', partnerProgramCode: 'UA', alias: '1' };
  expect(readEarningChoices([other]).earningType).toBe('points');
  expect(readEarningChoices([other, partner])).toEqual({
    earningType: 'miles',
    airlineCode: 'UA',
    membershipNumber: '1',
  });
  const points = readEarningChoices([]);
  expect(buildAliasUpdate(points, 5)).toEqual({ method: 'delete', memberAliasId: 5, typeCode: 'PartnerPreferred' });
  expect(buildAliasUpdate(points, undefined)).toBeUndefined();
  const pasted = { earningType: 'miles', airlineCode: 'UA', membershipNumber: ' 1 ' } as const;
  expect(buildAliasUpdate(pasted, 5)).toEqual({ method: 'update', ...partner });
});
