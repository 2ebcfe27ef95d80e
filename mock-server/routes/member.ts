import { Hono, type Context } from 'hono';

import { profileSections } from '../answers/profile';
import { describeStayHotel, listStays } from '../answers/reservation';
import type { Company } from '../company';
import { readFields, readFlag, readMember, readText, type Fields } from '../request';
import { makeServiceError } from '../serviceErrors';
import { listActivity } from '../world/activity';
import { toIso } from '../world/dates';
import { findHotel } from '../world/hotels';
import type { Address, Alias, Email, Member, Preference } from '../world/members';

/** The loyalty programme. It knows members by their token alone, whatever number a request names. */

const RECENT_SEARCHES_AT_MOST = 10;

function describeProfile(member: Member, fields: Fields, today: number) {
  const flags = Object.keys(profileSections);
  const wanted = flags.filter((flag) => readFlag(fields, flag));
  const shown = wanted.length > 0 ? wanted : flags;
  return { success: true, ...Object.assign({}, ...shown.map((flag) => profileSections[flag]?.(member, today))) };
}

function describeReservations(member: Member, { state, getToday }: Company, origin: string) {
  const reservations = state.listReservations(member.number);
  if (reservations.length === 0) return { success: true, body: { success: 'true', data: [] }, statusCode: 200 };
  const hotels = [...new Set(reservations.map(({ hotelCode }) => hotelCode))]
    .map(findHotel)
    .filter((hotel) => hotel !== undefined);
  return {
    success: true,
    body: {
      zonRewardsNumber: member.number,
      channel: 'responsive',
      property: Object.fromEntries(
        hotels.map((hotel) => [`${hotel.brand.code}${hotel.code}`, describeStayHotel(hotel, origin)]),
      ),
      reservations: listStays(reservations, getToday()),
    },
    statusCode: 200,
  };
}

const isSameSearch = (one: Fields, other: Fields): boolean =>
  ['Location', 'CheckInDate', 'CheckOutDate'].every((name) => one[name] === other[name]);

/** How each list of preferences changes: newest searches first, one set of filters, favourites in their order. */
const preferenceChanges: { [type: string]: (member: Member, data: Fields, isAddition: boolean) => Partial<Member> } = {
  FavoriteHotels: ({ favorites }, data, isAddition) => {
    const code = readText(data, 'PropertyId');
    const others = favorites.filter((favorite) => favorite !== code);
    return { favorites: isAddition && findHotel(code) ? [...others, code] : others };
  },
  RecentSearches: ({ recentSearches }, data, isAddition) => {
    const others = recentSearches.filter((search) => !isSameSearch(search, data));
    return { recentSearches: (isAddition ? [data, ...others] : others).slice(0, RECENT_SEARCHES_AT_MOST) };
  },
  FilterCriteria: (_member, data, isAddition) => ({ filterCriteria: isAddition ? [data] : [] }),
};

const describePreferences = ({ filterCriteria, favorites, recentSearches }: Member) => ({
  FilterCriteria: filterCriteria,
  FavoriteHotels: favorites.map((PropertyId) => ({ PropertyId })),
  RecentSearches: recentSearches,
  ProfileBadge: [],
});

function changePreferences(member: Member, fields: Fields, { state }: Company) {
  const action = readText(fields, 'action').toUpperCase();
  const apply = preferenceChanges[readText(fields, 'type')];
  const data = (fields.data ?? {}) as Fields;
  if (action === 'GET' || !apply) return describePreferences(member);
  const changed = { ...member, ...apply(member, data, action === 'ADD') };
  state.saveMember(changed);
  return { success: true, ...describePreferences(changed) };
}

const makeId = (taken: readonly number[]): number => Math.max(9100, ...taken) + 1;

function mergePreferences(own: readonly Preference[], changes: readonly Partial<Preference>[]): Preference[] {
  const merged = [...own];
  for (const change of changes) {
    const place = merged.findIndex((row) => row.preferenceRuleDetailCode === change.preferenceRuleDetailCode);
    const memberPreferenceId = merged[place]?.memberPreferenceId ?? makeId(merged.map((row) => row.memberPreferenceId));
    const row = { preferenceRuleCode: '', preferenceRuleDetailCode: '', value: '', ...change, memberPreferenceId };
    merged.splice(place < 0 ? merged.length : place, place < 0 ? 0 : 1, row);
  }
  return merged;
}

type AliasChange = Partial<Alias> & { method?: string };

function mergeAliases(own: readonly Alias[], changes: readonly AliasChange[]): Alias[] {
  let merged = [...own];
  for (const { method, memberAliasId, ...change } of changes) {
    const previous = merged.find((alias) => alias.memberAliasId === memberAliasId);
    merged = merged.filter((alias) => alias !== previous);
    if (method === 'delete') continue;
    const id = previous?.memberAliasId ?? makeId(merged.map((alias) => alias.memberAliasId));
    merged.push({ typeCode: '', partnerProgramCode: '', alias: '', ...previous, ...change, memberAliasId: id });
  }
  return merged;
}

const listOf = <Row>(fields: Fields, name: string): Row[] =>
  Array.isArray(fields[name]) ? (fields[name] as Row[]) : [];

/** Rows that come without an id keep the one of the row whose place they take. */
const mergeRows = <Row extends object>(own: readonly Row[], changes: readonly Partial<Row>[]): Row[] =>
  changes.map((change, index) => ({ ...own[index], ...change }) as Row);

/** Each part applies only when its flag says so. */
function updateMember(member: Member, fields: Fields): Member {
  const has = (flag: string) => readFlag(fields, flag) === true;
  return {
    ...member,
    ...(has('updateCustomer') && { birthDate: readText(fields, 'birthDate') || member.birthDate }),
    ...(has('updateEmail') && { emails: mergeRows(member.emails, listOf<Partial<Email>>(fields, 'emails')) }),
    ...(has('updateAddress') && {
      addresses: mergeRows(member.addresses, listOf<Partial<Address>>(fields, 'addresses')),
    }),
    ...(has('updateAlias') && { aliases: mergeAliases(member.aliases, listOf(fields, 'aliases')) }),
    ...(has('updatePreferences') && {
      preferences: mergePreferences(member.preferences, listOf(fields, 'preferences')),
    }),
  };
}

const promotions = [
  { code: 'WEEKENDER', isAutomatic: false, target: 3 },
  { code: 'STAYTWICE', isAutomatic: true, target: 2 },
  { code: 'CITYBREAK', isAutomatic: false, target: 0 },
];

const listPromotions = (member: Member, today: number) =>
  promotions.map(({ code, isAutomatic, target }) => {
    const progress = Math.min(target, member.nights);
    const counters = { target, progress, remaining: target - progress, complete: progress >= target };
    return {
      promotionCode: code,
      registerStartDateTime: `${toIso(today - 30)}T00:00:00Z`,
      registerEndDateTime: `${toIso(today + 90)}T23:59:59Z`,
      autoRegister: isAutomatic,
      registered: isAutomatic || member.promotions.includes(code),
      ...(target > 0 && { counters }),
    };
  });

function registerPromotion(member: Member, fields: Fields, { state }: Company) {
  const code = readText(fields, 'promotionCode').toUpperCase();
  if (!promotions.some((promotion) => promotion.code === code)) return makeServiceError('1008');
  if (member.promotions.includes(code)) return makeServiceError('1007');
  state.saveMember({ ...member, promotions: [...member.promotions, code] });
  return { success: true, message: 'Registered' };
}

function enrolMember(fields: Fields, { state }: Company) {
  const [first] = listOf<Partial<Email>>(fields, 'emails');
  const email = readText(fields, 'email') || (first?.email ?? '');
  if (!email.includes('@')) return makeServiceError('0001');
  if (state.findMemberByEmail(email)) return makeServiceError('0001', 'This email address is already in use.');
  const names = { firstName: readText(fields, 'firstName'), lastName: readText(fields, 'lastName') };
  const member = state.enrol(email, names);
  return {
    success: true,
    message: 'Welcome to Zandoro Rewards.',
    accountNumber: member.number,
    oktaId: `local|${member.number}`,
    mfaToken: `mfa-${member.number}`,
    oobCode: `oob-${member.number}`,
    authenticatorId: `sms|${member.number}`,
  };
}

/** The code that every text message of this company carries. */
const TEXT_MESSAGE_CODE = '123456';

function checkTextMessage(member: Member | undefined, fields: Fields, { state }: Company) {
  if (readText(fields, 'bindingCode') !== TEXT_MESSAGE_CODE) {
    return makeServiceError('0001', 'This code is not right. Please try again.');
  }
  const phoneNumber = readText(fields, 'phoneNumber');
  if (member && phoneNumber) {
    const [phone] = member.phones;
    const changed = { memberPhoneId: 7201, typeCode: 'Mobile', order: 0, ...phone, phoneNumber };
    state.saveMember({ ...member, phones: [changed] });
  }
  return { success: true };
}

type Answer = (member: Member, fields: Fields, context: Context) => object;

export function createMemberRoutes(company: Company) {
  const { state, getToday } = company;

  /** Nobody reads or changes a profile without being known. */
  const forMember = (answer: Answer) => async (context: Context) => {
    const fields = await readFields(context);
    const member = readMember(context, company);
    return member ? context.json(answer(member, fields, context)) : context.json(makeServiceError('401'), 401);
  };

  return new Hono()
    .get(
      '/V4/member/profile',
      forMember((member, fields) => describeProfile(member, fields, getToday())),
    )
    .get(
      '/V4/member/reservations',
      forMember((member, _fields, context) => describeReservations(member, company, new URL(context.req.url).origin)),
    )
    .post(
      '/V4/member/preferences',
      forMember((member, fields) => changePreferences(member, fields, company)),
    )
    .post(
      '/V4/member/update',
      forMember((member, fields) => {
        state.saveMember(updateMember(member, fields));
        return { success: true, message: 'Member updated successfully.' };
      }),
    )
    .get(
      '/V4/member/activity',
      forMember((member) => ({ data: listActivity(state.listReservations(member.number), getToday()) })),
    )
    .get(
      '/V4/member/promotions',
      forMember((member) => ({ success: true, data: listPromotions(member, getToday()) })),
    )
    .post(
      '/V4/member/promotionRegister',
      forMember((member, fields) => registerPromotion(member, fields, company)),
    )
    .get(
      '/V4/member/mycheckWidgetToken',
      forMember((member) => ({ refreshToken: `wallet-${member.number}` })),
    )
    .get(
      '/V4/member/partners',
      forMember(() => ({ success: true, data: [] })),
    )
    .post(
      '/V4/member/sendMessage',
      forMember(() => ({ success: true })),
    )
    .post('/V4/member/enroll', async (context) => context.json(enrolMember(await readFields(context), company)))
    .post('/V3/member/mfaAssociate', async (context) => context.json({ success: true, oobCode: `oob-${Date.now()}` }))
    .post('/V3/member/validateOtp', async (context) => {
      const fields = await readFields(context);
      return context.json(checkTextMessage(readMember(context, company), fields, company));
    })
    .get('/serviceNumber', (context) => context.json({ success: true, data: [{ phoneNumber: '+1-800-555-0100' }] }));
}
