import { Hono } from 'hono';

import type { Company } from '../company';
import { isTrouble, troubleKinds, type Troubles } from '../trouble';
import { toIso } from '../world/dates';
import { describeStay } from '../world/reservations';

const EVENTS_AT_MOST = 1000;

/** What tests and developers steer the company with; the app itself only posts its events here. */
export function createControlRoutes({ state, getToday }: Company, troubles: Troubles) {
  let events: unknown[] = [];
  return new Hono()
    .get('/events', (context) => context.json({ events }))
    .post('/events', async (context) => {
      const posted: unknown = await context.req.json().catch(() => undefined);
      if (posted === undefined) return context.json({ message: 'Events are JSON.' }, 400);
      events = [...events, ...(Array.isArray(posted) ? (posted as unknown[]) : [posted])].slice(-EVENTS_AT_MOST);
      return context.json({ count: events.length });
    })
    .delete('/events', (context) => {
      events = [];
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
      troubles.clear(context.req.query('path'));
      return context.json({ troubles: troubles.list() });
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
    .post('/reset', (context) => {
      state.beginAnew();
      troubles.clear();
      events = [];
      return context.json({ success: true });
    });
}
