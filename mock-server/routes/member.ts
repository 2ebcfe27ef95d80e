/*
 * Lets signed-in members read and change their profile, stays, preferences and promotions, and
 * handles enrolment and phone checks for people who may have no token yet. The member routes share
 * one wrapper, which reads the fields, finds the member by token and passes both to a function
 * that returns a plain object. Changes build a new member from the old one and save it whole, once
 * the checks have passed. Refusals by these functions are ordinary answers too; only an unknown
 * member gets status 401.
 */
import { randomUUID } from 'node:crypto';

import { Hono, type Context } from 'hono';

import { profileSections } from '../answers/profile';
import { describeStayHotel, listStays } from '../answers/reservation';
import type { Company } from '../company';
import { readFields, readFlag, readMember, readRows, readText, type Fields } from '../request';
import { makeServiceError } from '../serviceErrors';
import { toIso } from '../world/dates';
import { findHotel } from '../world/hotels';
import type { Address, Alias, Email, Member, Preference } from '../world/members';
import { countProgress, findRegistrationObstacle, listPromotions } from '../world/promotions';
import { isKnownPreference, isRoomWish, ownsAliases } from '../world/wishes';
import { enrolMember } from './enrolment';
import { TEXT_MESSAGE_CODE } from './verification';
import { makeWalletToken } from './wallet';

/** The loyalty programme. It knows members by their token alone, whatever number a request names. */

const RECENT_SEARCHES_AT_MOST = 10;
const UNKNOWN_WISH = 'We can’t keep this preference.';

function describeProfile(member: Member, fields: Fields, today: number) {
  const flags = Object.keys(profileSections);
  // Sections come in the order of profileSections, not of the request. When no flag is set, the
  // whole profile is shown.
  const wanted = flags.filter((flag) => readFlag(fields, flag));
  const shown = wanted.length > 0 ? wanted : flags;
  // The sections are merged into one flat object, so if two of them share a key, the later one
  // wins.
  return { success: true, ...Object.assign({}, ...shown.map((flag) => profileSections[flag]?.(member, today))) };
}

function describeReservations(member: Member, { state, getToday }: Company, origin: string) {
  const reservations = state.listReservations(member.number);
  // Without reservations the body has another shape: an empty `data` list and no `reservations` or
  // `property`.
  if (reservations.length === 0) return { success: true, body: { success: 'true', data: [] }, statusCode: 200 };
  // Three stays at one hotel need a single property entry, hence the set. Codes without a known
  // hotel get no entry.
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

/**
 * Only place and dates count, so the same search with other guests or rooms replaces the earlier
 * one.
 */
const isSameSearch = (one: Fields, other: Fields): boolean =>
  ['Location', 'CheckInDate', 'CheckOutDate'].every((name) => one[name] === other[name]);

/** How each list of preferences changes: newest searches first, one set of filters, favourites in their order. */
const preferenceChanges: { [type: string]: (member: Member, data: Fields, isAddition: boolean) => Partial<Member> } = {
  // Adding a favourite again moves it to the end: A added to A, B, C gives B, C, A. An unknown
  // hotel code is never added.
  FavoriteHotels: ({ favorites }, data, isAddition) => {
    const code = readText(data, 'PropertyId');
    const others = favorites.filter((favorite) => favorite !== code);
    return { favorites: isAddition && findHotel(code) ? [...others, code] : others };
  },
  // A repeated search moves to the front instead of appearing twice, and an eleventh pushes out
  // the oldest.
  RecentSearches: ({ recentSearches }, data, isAddition) => {
    const others = recentSearches.filter((search) => !isSameSearch(search, data));
    return { recentSearches: (isAddition ? [data, ...others] : others).slice(0, RECENT_SEARCHES_AT_MOST) };
  },
  // New filters are laid over the stored set, so those not named stay. Removal ignores the data
  // and clears the whole set.
  FilterCriteria: ({ filterCriteria }, data, isAddition) => ({
    filterCriteria: isAddition ? [{ ...filterCriteria[0], ...data }] : [],
  }),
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
  // An unknown type changes nothing and is answered like a read. Any action other than GET and ADD
  // counts as a removal.
  if (action === 'GET' || !apply) return describePreferences(member);
  // Only additions are checked, since clearing the filters doesn't look at the data.
  if (readText(fields, 'type') === 'FilterCriteria' && action === 'ADD' && !isRoomWish(data)) {
    return makeServiceError('0001', UNKNOWN_WISH);
  }
  // The answer below is made from this copy, because `member` still holds the old lists.
  const changed = { ...member, ...apply(member, data, action === 'ADD') };
  state.saveMember(changed);
  return describePreferences(changed);
}

/**
 * One above the highest id in use, and at least 9101: no ids give 9101, while 9105 gives 9106.
 */
const makeId = (taken: readonly number[]): number => Math.max(9100, ...taken) + 1;

/** A row is known by its id alone: one that comes without makes a new one, even if there is one of its kind. */
function mergePreferences(own: readonly Preference[], changes: readonly Partial<Preference>[]): Preference[] {
  const merged = [...own];
  for (const { memberPreferenceId: id, ...change } of changes) {
    // An id that matches no row gives -1, and `merged[-1]` is undefined, so the blank row below
    // takes over with a new id. The id that was sent is not kept.
    const place = merged.findIndex((row) => row.memberPreferenceId === id);
    const blank = { preferenceRuleCode: '', preferenceRuleDetailCode: '', value: '' };
    // The ids are read from `merged`, not `own`, so two new rows in one request get different ids,
    // such as 9101 and 9102.
    const previous = merged[place] ?? {
      ...blank,
      memberPreferenceId: makeId(merged.map((row) => row.memberPreferenceId)),
    };
    // A known row is replaced where it stands and keeps its order; a new one is inserted at the
    // end. Fields that the change leaves out keep their previous or blank value.
    merged.splice(place < 0 ? merged.length : place, place < 0 ? 0 : 1, { ...previous, ...change });
  }
  return merged;
}

type AliasChange = Partial<Alias> & { method?: string };

/**
 * Unlike preferences, a changed alias moves to the end, because its old row is taken out first and
 * the new one pushed.
 */
function mergeAliases(own: readonly Alias[], changes: readonly AliasChange[]): Alias[] {
  let merged = [...own];
  for (const { method, memberAliasId, ...change } of changes) {
    const previous = merged.find((alias) => alias.memberAliasId === memberAliasId);
    merged = merged.filter((alias) => alias !== previous);
    // The old row is already gone at this point, so skipping the push is the whole deletion. An
    // unknown id deletes nothing.
    if (method === 'delete') continue;
    const id = previous?.memberAliasId ?? makeId(merged.map((alias) => alias.memberAliasId));
    // The order of the spreads matters: blanks first, then stored values, then the change, and the
    // id last.
    merged.push({ typeCode: '', partnerProgramCode: '', alias: '', ...previous, ...change, memberAliasId: id });
  }
  return merged;
}

/** Rows that come without an id keep the one of the row whose place they take. Those behind them stay; no rows at all leave none. */
const mergeRows = <Row extends object>(own: readonly Row[], changes: readonly Partial<Row>[]): Row[] => [
  ...changes.map((change, index) => ({ ...own[index], ...change }) as Row),
  ...(changes.length > 0 ? own.slice(changes.length) : []),
];

/** Each part applies only when its flag says so. */
function updateMember(member: Member, fields: Fields): Member {
  // A missing flag must not count as set, hence the strict comparison with true.
  const has = (flag: string) => readFlag(fields, flag) === true;
  return {
    ...member,
    ...(has('updateCustomer') && { birthDate: readText(fields, 'birthDate') || member.birthDate }),
    ...(has('updateEmail') && { emails: mergeRows(member.emails, readRows<Partial<Email>>(fields, 'emails')) }),
    ...(has('updateAddress') && {
      addresses: mergeRows(member.addresses, readRows<Partial<Address>>(fields, 'addresses')),
    }),
    ...(has('updateAlias') && { aliases: mergeAliases(member.aliases, readRows(fields, 'aliases')) }),
    ...(has('updatePreferences') && {
      preferences: mergePreferences(member.preferences, readRows(fields, 'preferences')),
    }),
  };
}

const refuseChange = (message: string) => ({ success: false, message });

/** Whoever has an address can sign in with it, so it belongs to one member. */
function changeProfile(member: Member, fields: Fields, { state }: Company) {
  // Nothing is stored yet. The checks below look at the finished result, and a refusal leaves the
  // member as it was, even if only one part was wrong.
  const changed = updateMember(member, fields);
  const addresses = changed.emails.map(({ email }) => readText({ email }, 'email'));
  // An update with no email rows empties the list, which is refused here, so a member can't lose
  // the last address.
  if (addresses.length === 0 || !addresses.every((address) => address.includes('@'))) {
    return refuseChange('Please enter a valid email address.');
  }
  // An address that nobody has falls back to the member, whose number is equal to itself, so both
  // free addresses and the member's own pass.
  const isTaken = addresses.some((address) => (state.findMemberByEmail(address) ?? member).number !== member.number);
  if (isTaken) return refuseChange('This email address is already in use.');
  if (!changed.preferences.every(isKnownPreference)) return refuseChange(UNKNOWN_WISH);
  if (!ownsAliases(changed, state.listMembers())) {
    return refuseChange('This partner number belongs to another account.');
  }
  state.saveMember(changed);
  return { success: true, message: 'Member updated successfully.' };
}

/**
 * Progress counts only the nights since the challenge began: 42 nights now and 30 before give 12.
 * The registration window moves with the day, so today is always inside it.
 */
const describeChallenge = ({ challenge, nights }: Member, today: number) =>
  challenge
    ? [
        {
          promotionCode: challenge.code,
          registerStartDateTime: `${toIso(today - 30)}T00:00:00Z`,
          registerEndDateTime: `${toIso(today + 60)}T23:59:59Z`,
          autoRegister: false,
          registered: true,
          counters: countProgress(challenge.target, nights - challenge.nightsBefore),
        },
      ]
    : [];

function registerPromotion(member: Member, fields: Fields, { state }: Company) {
  const code = readText(fields, 'promotionCode').toUpperCase();
  // The obstacle is itself the error code that the answer needs; none means that the member may
  // register.
  const obstacle = findRegistrationObstacle(member, code);
  if (obstacle) return makeServiceError(obstacle);
  // What is kept under the code is the member's night count at registration. The upper-case code
  // makes `abc` and `ABC` the same promotion.
  state.saveMember({ ...member, promotions: { ...member.promotions, [code]: member.nights } });
  return { success: true, message: 'Registered' };
}

/** Every field must hold something. The text is kept as it was written, line by line. */
function keepMessage({ number: from }: Member, fields: Fields, { state }: Company) {
  const { to, subject, body } = fields;
  if (['to', 'subject', 'body'].some((name) => readText(fields, name) === '')) return makeServiceError('0001');
  // The sender is the member found by token, not a field of the request.
  state.saveMessage({ from, to: String(to), subject: String(subject), body: String(body) });
  return { success: true };
}

/** A code counts once, for the message that it came with and the number that this message went to. */
function createTextMessages({ state }: Company) {
  // Maps each message's code to its phone number. It is held in memory, so the check must run on
  // the same server that did the sending.
  const numbers = new Map<string, string>();
  return {
    // No message leaves the server. The answer returns the key that check needs, while the code to
    // type is a fixed one.
    send(fields: Fields) {
      const phoneNumber = readText(fields, 'phoneNumber');
      if (!phoneNumber) return makeServiceError('0001');
      const oobCode = `oob-${randomUUID()}`;
      numbers.set(oobCode, phoneNumber);
      return { success: true, oobCode };
    },

    // The member is optional: without one, the number is only confirmed and nothing is saved.
    check(member: Member | undefined, fields: Fields) {
      const oobCode = readText(fields, 'oobCode');
      const phoneNumber = numbers.get(oobCode);
      const isRight = readText(fields, 'bindingCode') === TEXT_MESSAGE_CODE;
      // A wrong attempt ends here before the entry is deleted, so the person can try again with
      // the same message.
      if (!isRight || !phoneNumber || phoneNumber !== readText(fields, 'phoneNumber')) {
        return makeServiceError('0001', 'This code is not right. Please try again.');
      }
      numbers.delete(oobCode);
      if (member) {
        // The confirmed number replaces the first phone, and the others stay behind it. A member
        // without phones gets a first one from these defaults.
        const [phone = { memberPhoneId: 7201, typeCode: 'Mobile', order: 0 }, ...others] = member.phones;
        const typeCode = readText(fields, 'typeCode') || phone.typeCode;
        state.saveMember({ ...member, phones: [{ ...phone, typeCode, phoneNumber }, ...others] });
      }
      return { success: true };
    },
  };
}

const serviceNumbers = new Map([
  ['US', '+1-800-555-0100'],
  ['CA', '+1-800-555-0103'],
  ['GB', '+44 20 7946 0100'],
  ['DE', '+49 30 23125 100'],
]);

/** Soldiers have a line of their own, and so have the two highest levels at home. */
function findServiceNumber(fields: Fields): string {
  const country = readText(fields, 'country').toUpperCase();
  // The order decides: a status goes before level and country, whatever those say.
  if (readText(fields, 'status')) return '+1-800-555-0107';
  // The level may be part of a longer text, in any case: `Titanium Elite` with country `us` gets
  // this line, but with `DE` it gets the German one.
  if (country === 'US' && /diamond|titanium/i.test(readText(fields, 'level'))) return '+1-800-555-0109';
  // A country without a line of its own, such as `FR`, or none at all, gets the number for the
  // United States.
  return serviceNumbers.get(country) ?? '+1-800-555-0100';
}

/**
 * Answers are made without waiting, and the wrapper sends whatever object comes back as JSON.
 */
type Answer = (member: Member, fields: Fields, context: Context) => object;

export function createMemberRoutes(company: Company) {
  // getToday stays a function and is called for each request, so a server that runs past midnight
  // doesn't keep yesterday's date.
  const { state, getToday } = company;
  // Sending and checking must share this one instance, because the codes live inside it.
  const textMessages = createTextMessages(company);

  /** Nobody reads or changes a profile without being known. */
  const forMember = (answer: Answer) => async (context: Context) => {
    const fields = await readFields(context);
    const member = readMember(context, company);
    // The answer runs only with a member, so the functions above need no check of their own.
    // Errors that they return go out with status 200.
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
      forMember((member, fields) => changeProfile(member, fields, company)),
    )
    .get(
      '/V4/member/activity',
      forMember((member) => ({ data: state.listActivity(member) })),
    )
    .get(
      '/V4/member/promotions',
      forMember((member) => {
        // The member's own promotions follow the challenge, which comes first in the list if there
        // is one.
        const own = listPromotions(member, state.listReservations(member.number), getToday());
        return { success: true, data: [...describeChallenge(member, getToday()), ...own] };
      }),
    )
    .post(
      '/V4/member/promotionRegister',
      forMember((member, fields) => registerPromotion(member, fields, company)),
    )
    .get(
      '/V4/member/mycheckWidgetToken',
      forMember((member) => ({ refreshToken: makeWalletToken(member) })),
    )
    .get(
      '/V4/member/partners',
      forMember(() => ({ success: true, data: [] })),
    )
    .post(
      '/V4/member/sendMessage',
      forMember((member, fields) => keepMessage(member, fields, company)),
    )
    .post('/V4/member/enroll', async (context) => context.json(enrolMember(await readFields(context), company)))
    .post('/V3/member/mfaAssociate', async (context) => context.json(textMessages.send(await readFields(context))))
    .post('/V3/member/validateOtp', async (context) => {
      const fields = await readFields(context);
      // This route goes without the wrapper, because a missing token is allowed here and simply
      // means that no profile changes.
      return context.json(textMessages.check(readMember(context, company), fields));
    })
    .get('/serviceNumber', async (context) => {
      const phoneNumber = findServiceNumber(await readFields(context));
      return context.json({ success: true, data: [{ phoneNumber }] });
    });
}
