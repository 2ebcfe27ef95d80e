/*
 * Lets callers read and set the state that the other routes work with: events, troubles, alerts,
 * stay phases, token life and the numbering of changed reservations. The objects are handed in and
 * shared, so a setting made here is seen by whoever holds the same object. Posted bodies are
 * checked before they reach these objects, and a wrong one is mostly answered with status 400 and
 * a message that tells what is expected. A reset sets all these back together.
 */
import { Hono } from 'hono';

import type { Company } from '../company';
import { type AlertBoard, type AlertKind, alertKinds } from '../content/documents/alerts';
import type { EventLog } from '../eventLog';
import { beginStay } from '../guestMessaging/stayRecord';
import { isRecord, readFields, readNumber, readText } from '../request';
import { isTrouble, troubleKinds, type Troubles } from '../trouble';
import { oldNumbers } from '../world/booking';
import { toIso } from '../world/dates';
import { describeStay, getStayState, type Reservation } from '../world/reservations';

const isAlertKind = (value: unknown): value is AlertKind => alertKinds.some((kind) => kind === value);

/** The one under way, else the first to come. */
const findNextStay = (stays: readonly Reservation[], today: number) =>
  stays
    .filter((stay) => ['current', 'future'].includes(getStayState(stay, today)))
    .toSorted((one, other) => one.checkIn - other.checkIn)[0];

/** What tests and developers steer the company with; the app itself only posts its events here. */
export const createControlRoutes = (
  { state, tokens, getToday, changes }: Company,
  troubles: Troubles,
  events: EventLog,
  alerts: AlertBoard,
) =>
  new Hono()
    .get('/events', (context) => context.json({ events: events.list() }))
    .post('/events', async (context) => {
      // A body that can't be parsed becomes undefined, a value that JSON itself can't express. A
      // posted null therefore still counts as an event.
      const posted: unknown = await context.req.json().catch(() => undefined);
      if (posted === undefined) return context.json({ message: 'Events are JSON.' }, 400);
      // A list adds each of its entries, a single event is wrapped to go the same way, and an
      // empty list adds nothing.
      events.add(...(Array.isArray(posted) ? (posted as unknown[]) : [posted]));
      return context.json({ count: events.list().length });
    })
    .delete('/events', (context) => {
      events.clear();
      return context.json({ count: 0 });
    })
    .get('/trouble', (context) => context.json({ troubles: troubles.list() }))
    .post('/trouble', async (context) => {
      const trouble: unknown = await context.req.json().catch(() => undefined);
      if (!isTrouble(trouble)) {
        return context.json({ message: `A trouble has a path and a kind: ${troubleKinds.join(', ')}.` }, 400);
      }
      troubles.add(trouble);
      return context.json({ troubles: troubles.list() });
    })
    .delete('/trouble', (context) => {
      // Without a path, clear gets undefined, just as in the reset below.
      troubles.clear(context.req.query('path'));
      return context.json({ troubles: troubles.list() });
    })
    .post('/alerts', async (context) => {
      const kinds: unknown = await context.req.json().catch(() => undefined);
      // An empty list passes this check, so posting one publishes no alerts, as the reset does.
      if (!Array.isArray(kinds) || !kinds.every(isAlertKind)) {
        return context.json({ message: `Alerts are a list of these: ${alertKinds.join(', ')}.` }, 400);
      }
      alerts.publish(kinds);
      return context.json({ alerts: kinds });
    })
    .get('/members', (context) =>
      context.json({
        today: toIso(getToday()),
        members: state.listMembers().map((member) => ({
          email: member.emails[0]?.email,
          number: member.number,
          name: `${member.firstName} ${member.lastName}`,
          level: member.level,
          points: member.points,
          stays: state.listReservations(member.number).map(describeStay),
        })),
      }),
    )
    .get('/messages', (context) => context.json({ messages: state.listMessages() }))
    .get('/surveys', (context) => context.json({ surveys: state.listSurveys() }))
    .post('/stay-phase', async (context) => {
      const wish = await readFields(context);
      const member = state.findMemberByEmail(readText(wish, 'email'));
      const stay = member && findNextStay(state.listReservations(member.number), getToday());
      // Covers both an unknown email and a member whose stays are all past or canceled, since
      // either leaves no stay.
      if (!stay) return context.json({ message: 'A phase needs the email of a member with a stay to come.' }, 400);
      // Features that aren't an object are replaced by none instead of being refused.
      const record = beginStay(stay, readText(wish, 'phase'), isRecord(wish.features) ? wish.features : {});
      state.saveStayRecord(stay.confirmation, record);
      return context.json({ stay: describeStay(stay), record });
    })
    .post('/tokens', async (context) => {
      tokens.end();
      // Without seconds in the body the present life is the fallback, so the request then just
      // ends the tokens.
      tokens.setLife(readNumber(await readFields(context), 'seconds', tokens.getLife()));
      return context.json({ seconds: tokens.getLife() });
    })
    .post('/changes', async (context) => {
      const wanted = readText(await readFields(context), 'oldNumber');
      // Looking the text up in the list also gives it the narrow type that changes.oldNumber
      // needs.
      const oldNumber = oldNumbers.find((one) => one === wanted);
      if (!oldNumber) return context.json({ message: `An old number is one of these: ${oldNumbers.join(', ')}.` }, 400);
      // The object is changed in place because the booking routes read the same one through the
      // company. A new object here would not reach them.
      changes.oldNumber = oldNumber;
      return context.json(changes);
    })
    .post('/reset', (context) => {
      // Whatever else becomes adjustable in these routes must be set back here too, or one test
      // would leave its setting to the next.
      state.beginAnew();
      changes.oldNumber = 'kept';
      tokens.setLife();
      troubles.clear();
      events.clear();
      alerts.publish([]);
      return context.json({ success: true });
    });
