/*
 * Checks what the event builders send, without the blocks that enrichEventData adds later. Most
 * builders are covered by one table of events and expected data, which a single parameterised test
 * walks through. Separate tests cover the spelling of the types, page views, search addresses and
 * submissions, and the confirmed booking, whose cases vary one common selection. The builders run
 * for real, with no mocks, so a changed default in createEvent shows up in many cases at once.
 */
import type { AnalyticsEvent } from '@/analytics/types';
import { initialBookingState } from '@/store/slices/bookingState';
import type { PaymentMethodDisplay } from '@/store/types/guest';
import type { SelectedRate } from '@/store/types/selection';

import { AnalyticsActionsEnum } from './AnalyticsActionsEnum';
import * as booking from './bookingEvents';
import { createBookingConfirmationEventParams } from './bookingConfirmationEvents';
import * as cards from './cardOfferEvents';
import * as clicks from './clickEvents';
import * as enrollment from './enrollmentEvents';
import * as errors from './errorEvents';
import * as hero from './heroEvents';
import * as navigation from './navigationEvents';
import * as onboarding from './onboardingEvents';
import * as property from './propertyEvents';
import * as results from './searchResultsEvents';
import * as rooms from './roomsEvents';
import * as search from './searchEvents';

/**
 * Both fixtures lack a `componentDescription`, so the one expected in a case comes from the
 * builder or is added by that case.
 */
const link = { headerText: 'Header', linkText: 'Link', linkUrl: 'app://target' };
const button = { headerText: 'Header', buttonText: 'Button', buttonUrl: 'app://target' };

/** What reaches the platform, without the blocks that all events share. */
const getSent = ({ event, eventType, xdmData }: AnalyticsEvent) => ({
  ...(eventType && { eventType }),
  ...(event && { event }),
  ...xdmData,
});

/**
 * Each pair holds a built event and the data expected from it. getSent spreads `xdmData` last, as
 * enrichEventData does with the event's own data, so the inner type wins: the enrollment field
 * case expects 'formFill', although the event itself says 'formFill.formField'.
 */
const cases: [AnalyticsEvent, object][] = [
  [navigation.createPageViewData('rooms', 1234), { eventType: 'pageView', pageView: { loadTime: '1234' } }],
  [
    navigation.createNavigationSelectionData('stays'),
    {
      eventType: 'navigationSelection',
      event: 'navigationSelection',
      navigationSelection: { selectionVariant: 'stays' },
    },
  ],
  [
    navigation.createSubNavigationClickData('Hotels + Flights'),
    {
      eventType: 'subNavigationSelection',
      event: 'subNavigationClick',
      subNavigationSelection: { selectionVariant: 'Hotels + Flights' },
    },
  ],
  [
    errors.createFluentSdkErrorEvent({ errorMessage: 'No ads' }),
    { eventType: 'fluentSdkError', error: { errorGenerated: 'Fluent SDK', errorMessages: 'No ads' } },
  ],
  [
    hero.createHeroDirectionData('left'),
    {
      eventType: 'heroDirection',
      event: 'heroDirection',
      heroDirection: { direction: 'left', componentDescription: 'Hero Image' },
    },
  ],
  [
    search.createSearchQuerySelectionData('Lisbon, Portugal', 'Text', 'lis'),
    {
      eventType: 'searchQuerySelection',
      event: 'searchQuerySelection',
      searchSelection: { selection: 'Lisbon, Portugal', searchType: 'Text', searchInput: 'lis' },
    },
  ],
  [
    results.createSearchRefinementEvent({ brands: '', price: { maximum: '200 USD' }, sortBy: 'Distance' }),
    { eventType: 'searchRefinement', searchRefinement: { price: { maximum: '200 USD' }, sortBy: 'Distance' } },
  ],
  [results.createSearchRefinementEvent({ price: {} }), { eventType: 'searchRefinement', searchRefinement: {} }],
  [results.createNoResultsEvent(), { eventType: 'noResults', noResults: {} }],
  [
    results.createSRPCorviaBannerLinkClickEvent(link),
    { eventType: 'linkClick', linkClick: { ...link, componentDescription: 'Search Results Page' } },
  ],
  [
    property.createPropertyOverviewMedalliaReviwesSectionRDataEvent(true),
    { eventType: 'medallia', medallia: { readMore: true } },
  ],
  [
    property.createPropertyOverviewLinkClickDataEvent(undefined, 'phone: 555 0100', undefined, 'Phone Number'),
    {
      eventType: 'linkClick',
      linkClick: {
        headerText: 'headerText',
        linkText: null,
        linkUrl: 'app://property_overview/phone: 555 0100',
        componentDescription: 'Phone Number',
      },
    },
  ],
  [
    property.createPropertyOverviewOfferImpressionDataEvent('7', 'Stay more'),
    { eventType: 'offerImpression', offerImpression: [{ offerId: '7', offerType: 'Stay more' }] },
  ],
  [
    rooms.createRoomRatesRefinementTypeEvent({
      roomsRatesRefinementType: '**',
      ratesDisplayed: 'Price',
      totalPriceDisplay: 'TNF',
    }),
    {
      eventType: 'roomRatesRefinementType',
      roomRates: { roomsRatesRefinementType: '**', ratesDisplayed: 'Price', totalPriceDisplay: 'TNF' },
    },
  ],
  [
    rooms.createRoomsAndRatesButtonClickEvent(button),
    { eventType: 'buttonClick', buttonClick: { ...button, componentDescription: 'Rooms and Rates Page' } },
  ],
  [
    booking.createBookingLinkClickEvent({ headerText: 'Header', linkText: 'Link' }),
    {
      eventType: 'linkClick',
      linkClick: { headerText: 'Header', linkText: 'Link', componentDescription: 'Booking' },
    },
  ],
  [
    cards.createBarclaysApplyInstantlyButtonClickEvent('https://cards.example', 'UPSELL'),
    {
      eventType: 'buttonClick',
      buttonClick: {
        buttonText: 'Apply Instantly',
        buttonUrl: 'https://cards.example',
        componentDescription: 'Barclays Offer - UPSELL',
      },
    },
  ],
  [
    enrollment.createEnrollmentFormFieldEvent('City'),
    { eventType: 'formFill', formFill: { formField: 'City', formName: 'Enrollment' } },
  ],
  [
    enrollment.createEnrollmentFormSubmitErrorEvent('No match'),
    { eventType: 'formSubmit', formSubmit: { formName: 'Enrollment', error: 'No match' } },
  ],
  [
    onboarding.createOnboardingButtonClickEvent({ ...button, componentDescription: 'Location Request' }),
    { eventType: 'buttonClick', buttonClick: { ...button, componentDescription: 'Location Request' } },
  ],
  [
    onboarding.createOnboardingSignInClickEvent(link),
    { eventType: 'signInClick', signInClick: { ...link, componentDescription: 'Onboarding' } },
  ],
  [
    clicks.createIconClickEvent({ type: 'Heart', property: 'Harbour House', eventType: 'removeIcon' }),
    { eventType: 'removeIcon', iconClick: { type: 'Heart', property: 'Harbour House' } },
  ],
];

// The title comes from the event's type, or its name if it has no type. Several cases therefore
// share a title such as 'the platform gets linkClick', and a failure is best located by the data
// in its diff.
test.each(cases.map(([event, sent]) => ({ name: event.eventType ?? event.event, event, sent })))(
  'the platform gets $name',
  ({ event, sent }) => {
    // toEqual reports surplus keys but ignores those that are undefined, so this can't tell a
    // field left out from one sent as undefined.
    expect(getSent(event)).toEqual(sent);
  },
);

/**
 * Lower-cases the name, then lifts the letter after each underscore: 'EXIT_CLICK' becomes
 * 'exit_click' and then 'exitClick'. As the enum holds 'exitLink' for it, the entry counts as an
 * exception.
 */
const toCamelCase = (name: string) => name.toLowerCase().replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());

test('types that are spelt otherwise than their names', () => {
  const entries = Object.entries(AnalyticsActionsEnum);
  // The list of exceptions is exact. A new action whose type isn't the camel case of its name
  // fails here until it is added, and so does a listed one whose type is changed.
  expect(Object.fromEntries(entries.filter(([name, type]) => type !== toCamelCase(name)))).toEqual({
    EXIT_CLICK: 'exitLink',
    SCROLL_DEPTH: 'scroll',
    FORM_FILL_START: 'formFill.formStart',
    FORM_FILL_FIELD: 'formFill.formField',
    FORM_FILL_ADD_ADDRESS: 'formFill.addAddress',
    FORM_SUBMIT_ERROR: 'formSubmit.error',
    DEEP_LINK_ERROR: 'error',
  });
});

test('a page view without a measured time has a small one', () => {
  // The pattern admits the strings '10' to '59' and nothing else. It checks a range because the
  // test doesn't rely on one fixed value, and a number instead of a string would fail.
  expect(getSent(navigation.createPageViewData('rooms'))).toMatchObject({
    pageView: { loadTime: expect.stringMatching(/^[1-5]\d$/) },
  });
});

test('a search names the page of the web site that shows the same', () => {
  // A latitude of 0 is given on purpose, as a check for truthiness would drop it from the address.
  // No longitude is given, and none is expected.
  const url = search.buildSearchPageUrl({
    destinationDescription: 'St. Louis, MO, USA',
    latitude: 0,
    checkIn: '2026-05-04',
    checkOut: '2026-05-06',
    rooms: 1,
    adults: 2,
    children: 0,
    pets: false,
    rateType: null,
  });
  // The whole string is compared, so the order of the parameters counts too. The path turns 'St.
  // Louis, MO, USA' into 'st-louis-mo-usa', while the query keeps the punctuation and encodes it.
  // The date 2026-05-04 becomes 5/4/2026 without leading zeros, and a rate type of `null` becomes
  // 'standard'.
  expect(url).toBe(
    'https://www.zandoro.example/hotels/st-louis-mo-usa?location=St.+Louis%2C+MO%2C+USA&normalizedLocation=St.+Louis%2C+MO%2C+USA&lat=0&checkInDate=5%2F4%2F2026&checkOutDate=5%2F6%2F2026&rooms=1&adults=2&children=0&pets=false&rateType=standard',
  );
});

test('a search for hotels replaces its page and leaves the fields of travel empty', () => {
  // Three guests are passed in although hotels expect `null`, which shows that the hotel builder
  // discards the value and doesn't merely lack it.
  const fields = { tabName: 'hotels', guests: 3 };
  const sent = getSent(search.createSearchSubmitData({ ...fields, pageUrl: 'https://page.example' }));
  expect(sent).toMatchObject({
    page: { Alldata: { pageUrl: 'https://page.example' } },
    searchSubmit: { tabName: 'hotels', guests: null, needFlights: null },
  });
  // Without a `pageUrl` there must be no `page` block at all, since an own block would be merged
  // over the shared page data.
  expect(getSent(search.createSearchSubmitData(fields))).not.toHaveProperty('page');
  // The bundle builder gets the same fields and keeps them, guests included.
  expect(getSent(search.createBundleSearchSubmitData(fields))).toMatchObject({ searchSubmit: fields });
});

describe('a confirmed booking', () => {
  // The literal types from `as const` let the answer fit the parameter of the builder, which a
  // plain `string` might not. Two rooms are needed to show that each gets its own number.
  const answer = {
    booking: { confirmation: 'A1', itineraryNumber: 'IT-1' },
    roomDetails: (['A1', 'A2'] as const).map((confirmation) => ({
      confirmation,
      isCancellable: 'yes' as const,
      isModifiable: 'yes' as const,
    })),
  };
  // The cast allows a rate with only a few fields; for the others the builder's fallbacks apply,
  // such as 0 for the taxes.
  const rate = {
    roomTypeCode: 'K',
    ratePlanCode: 'BAR',
    totalAmountBeforeTax: 200.5,
    currencyCode: 'USD',
  } as SelectedRate;
  // Starts from the initial state, so only what the expectations depend on is set: three nights,
  // and 2 adults, 1 child and 1 additional guest.
  const selection = {
    ...initialBookingState,
    adults: 2,
    children: 1,
    additionalGuestsCount: 1,
    startDate: '2026-05-04',
    endDate: '2026-05-07',
    selectedRate: rate,
  };

  test('has an entry for each room', () => {
    const sent = createBookingConfirmationEventParams(answer, selection, true, true, false);
    // Checks only the fields listed. `rooms` is 2 for the booking as a whole, while each entry
    // below says 1.
    expect(sent).toMatchObject({
      itineraryNumber: 'IT-1',
      revenue: 200.5,
      rooms: 2,
      totalGuests: 4,
      bookingWindow: 3,
      paymentType: 'Credit Card',
      optInType: { email: false, aboutMyStay: true, sms: true },
    });
    // The outer toEqual fixes the number and order of the entries, and objectContaining leaves
    // their other fields open. 'TNF' is expected although this selection sets no price display
    // type itself.
    expect(sent.confirmations).toEqual([
      expect.objectContaining({ confirmationNumber: 'A1', rooms: 1, roomNights: 3, checkIn: '2026-05-04' }),
      expect.objectContaining({ confirmationNumber: 'A2', rooms: 1, ratePlan: 'BAR', totalPriceDisplay: 'TNF' }),
    ]);
  });

  // '31' stands for any code that isn't an award rate and has to end as a card payment.
  test.each([
    ['29', 'Tessaro'],
    ['30', 'Nivaro'],
    ['31', 'Credit Card'],
  ])('with the redemption type %s is paid by %s', (redemptionType, paymentType) => {
    // Only the redemption type differs from the common rate, so a failure points to the payment
    // type alone.
    const selected = { ...selection, selectedRate: { ...rate, redemptionType } as SelectedRate };
    expect(createBookingConfirmationEventParams(answer, selected, false, false, false)).toMatchObject({ paymentType });
  });

  // Varies nothing but the way of paying, so that the card and the account can be compared on
  // otherwise equal bookings.
  const getPayment = (paymentMethodDisplay: PaymentMethodDisplay) =>
    createBookingConfirmationEventParams(answer, { ...selection, paymentMethodDisplay }, true, false, false);

  test('never tells the number of the card or of the account that pays', () => {
    // The token and the last digits are distinct strings, so that either one could be recognised
    // in the output.
    const card = getPayment({ paymentMethodType: 'creditCard', ccToken: 'tok-4111', lastDigits: '1111' });
    const account = getPayment({ paymentMethodType: 'zandoroDirect', directBillAccountNumber: '99887766' });
    expect(card).toMatchObject({ paymentTypeStored: true, directBillPayment: false, directBillNumber: '' });
    expect(account).toMatchObject({ directBillPayment: true, zandoroDirectNumber: true, directBillNumber: '7766' });
    // Searching the whole payload as text finds a leaked number in whatever field it lands, new
    // ones included. '7766' may appear, as it is the permitted end of the account number; the
    // pattern forbids the full '99887766', and of the card both the token and the last digits.
    expect(JSON.stringify([card, account])).not.toMatch(/tok-4111|1111|99887766/);
  });
});
