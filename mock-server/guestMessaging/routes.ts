/*
 * Answers for the vendor over HTTP, with JSON about hotels, stays, keys and check-outs and with
 * HTML views that guests fill in. A request for a view is first resolved to a visit: the stay, its
 * hotel, its record and the language. GET renders the view from that visit. POST hands the fields
 * to the view's `take`, saves the record it returns and sends back the view drawn from it. Reading
 * a stay stores nothing here; the record is kept from the first POST that returns one.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context } from 'hono';

import type {
  CheckInDetails,
  CheckOutDetails,
  MessagingHotel,
  MessagingReservation,
  MobileKey,
} from '@/platform/guestMessaging/types';

import { getCheckInTime, getCheckOutTime } from '../answers/property';
import type { Company } from '../company';
import { readFields, readsGerman } from '../request';
import { findHotel } from '../world/hotels';
import type { Reservation } from '../world/reservations';
import { MOCK_FEATURES, mockWifiInfo } from './mockCanaryData';
import { renderView } from './page';
import { getCheckOutSlug, readCheckOutSlug, readStay } from './stayRecord';
import { chatView } from './views/chat';
import { checkInView } from './views/checkIn';
import { checkOutView } from './views/checkOut';
import { extrasView } from './views/extras';
import { mobileKeyView } from './views/mobileKey';
import { tipsView } from './views/tips';
import type { View, Visit } from './visit';

/** The guest-messaging vendor: what it knows of hotels and stays, and the views in which guests check in, write and leave. */

const views: { [name: string]: View } = {
  'check-in': checkInView,
  key: mobileKeyView,
  chat: chatView,
  tips: tipsView,
  extras: extrasView,
  'check-out': checkOutView,
};

/**
 * Ignores case and outer spaces, so 'SAMPLE ' matches 'Sample'. The default lets a request without
 * a name be compared instead of throwing.
 */
const isNamed = ({ guest }: Reservation, lastName = '') =>
  guest.lastName.trim().toLowerCase() === lastName.trim().toLowerCase();

/**
 * One answer for an unknown stay, a cancelled one and a wrong name, so the caller cannot tell
 * which it was.
 */
const unknown = (context: Context) => context.json({ message: 'No such hotel or stay' }, 404);

export function createGuestMessagingRoutes({ state, getToday }: Company) {
  // A cancelled stay counts as not found, which spares the routes a test of their own.
  const findStay = (confirmation = '') => {
    const stay = state.findReservation(confirmation);
    return stay?.cancellation ? undefined : stay;
  };
  // Gives the saved record if it belongs to the same day of arrival, and otherwise a newly begun
  // one that is not saved by this call.
  const read = (stay: Reservation) => readStay(stay, state.findStayRecord(stay.confirmation), getToday());

  /** Who has opened a view, by the stay and its guest's name or by the check-out's own name. */
  async function findVisit(context: Context): Promise<Visit | undefined> {
    const { confirmationNumber, lastName, checkOutSlug } = context.req.query();
    // A check-out slug goes before the confirmation number if both are given, and it stands in for
    // the last name too. 'check-out-123' leads to the stay '123'.
    const stay = findStay(checkOutSlug ? readCheckOutSlug(checkOutSlug) : confirmationNumber);
    const hotel = findHotel(stay?.hotelCode);
    if (!stay || !hotel || !(checkOutSlug || isNamed(stay, lastName))) return undefined;
    return { stay, hotel, record: read(stay), isGerman: await readsGerman(context) };
  }

  return new Hono()
    .get('/hotels/:slug', (context) => {
      // The hotel's code is what follows the last hyphen: 'zandoro-17679' gives '17679'. A slug
      // without a hyphen is looked up whole.
      const hotel = findHotel(context.req.param('slug').split('-').at(-1));
      if (!hotel) return unknown(context);
      return context.json<MessagingHotel>({
        name: hotel.name,
        checkInTime: getCheckInTime(hotel),
        checkOutTime: getCheckOutTime(hotel),
        wifiInfo: mockWifiInfo,
        hasMobileKeyRequest: MOCK_FEATURES.digitalKey,
        hasTipping: MOCK_FEATURES.tipping,
        chatChannels: { app: {} },
        checkInConfiguration: { hasCheckInMobile: MOCK_FEATURES.mobileCheckIn },
      });
    })
    .get('/stays/:id', (context) => {
      const stay = findStay(context.req.param('id'));
      if (!stay || !isNamed(stay, context.req.query('lastName'))) return unknown(context);
      // The time of sending decides. A guest who has only finished the registration step has
      // details but no `submittedAt`, and so is not checked in yet.
      const isCheckedIn = Boolean(read(stay).checkInDetails?.submittedAt);
      return context.json<MessagingReservation>({
        id: stay.confirmation,
        isCheckedIn,
        checkOut: { slug: getCheckOutSlug(stay) },
      });
    })
    .get('/stays/:id/check-in', (context) => {
      const stay = findStay(context.req.param('id'));
      // A known stay without a check-in answers with an empty object; 404 is kept for stays that
      // are not found.
      return stay ? context.json<CheckInDetails>(read(stay).checkInDetails ?? {}) : unknown(context);
    })
    .get('/stays/:id/keys', (context) => {
      const stay = findStay(context.req.param('id'));
      if (!stay) return unknown(context);
      const { isCheckOutComplete, keys } = read(stay);
      return context.json<MobileKey[]>(isCheckOutComplete ? [] : keys); // they open nothing any more
    })
    .get('/check-outs/:slug', (context) => {
      const stay = findStay(readCheckOutSlug(context.req.param('slug')));
      if (!stay) return unknown(context);
      const { isCheckOutComplete, checkInDetails } = read(stay);
      return context.json<CheckOutDetails>(
        isCheckOutComplete ? { completedAt: checkInDetails?.allStepsCompletedAt } : {},
      );
    })
    .get('/views/:name', async (context) => {
      const visit = await findVisit(context);
      const view = views[context.req.param('name')];
      if (!visit || !view) return unknown(context);
      // A missing or unreadable inset turns into NaN and then into 0, so the style never reads
      // 'NaNpx'.
      const topInset = Number(context.req.query('top')) || 0;
      return context.html(renderView(visit, context.req.param('name'), view.show(visit), topInset));
    })
    .post('/views/:name', async (context) => {
      const visit = await findVisit(context);
      const view = views[context.req.param('name')];
      if (!visit || !view) return unknown(context);
      // Splits off the record, which stays on the server; the problem, news and notices go to the
      // page.
      const { record, ...result } = view.take(visit, await readFields(context));
      // Without a record nothing has changed: nothing is saved, and as no content is sent, the
      // page keeps the form as the guest filled it in.
      if (!record) return context.json(result);
      state.saveStayRecord(visit.stay.confirmation, record);
      // `visit` still holds the old record, so the new one must be laid over it, or the guest
      // would see the step just finished. The rendered view is made a plain string to fit into
      // JSON.
      return context.json({ ...result, content: String(await view.show({ ...visit, record })) });
    })
    .get('/:file{view\\.(?:css|js)}', serveStatic({ root: 'mock-server', rewriteRequestPath: renameFolder }))
    .get(
      '/:file{Montserrat_\\w+\\.woff2}',
      serveStatic({ root: 'assets/fonts', rewriteRequestPath: (path) => path.replace('/guest-messaging', '') }),
    );
}

/**
 * The address has a hyphen where the folder has a capital: '/guest-messaging/view.css' becomes
 * '/guestMessaging/view.css' below 'mock-server'.
 */
const renameFolder = (path: string) => path.replace('guest-messaging', 'guestMessaging');
