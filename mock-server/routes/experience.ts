/*
 * Answers the interact call with one proposition for each known surface. The posted body yields
 * the `xdm` part of its events, which go to the shared event log; the first of them also
 * identifies the member and their nearest stay. That traveller, with language and origin, then
 * meets each surface address in turn, and the results are joined in one payload. The consent route
 * only acknowledges and keeps nothing.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import type { Company } from '../company';
import { propose, type Traveller } from '../content/journeys';
import { findSurface } from '../content/surfaces';
import type { EventLog } from '../eventLog';
import { isRecord, readFields, readList, readRows, readsGerman, type Fields } from '../request';
import { getStayState } from '../world/reservations';

/** The experience platform's public interface: it takes events, and proposes offers for the surfaces that are asked for. */

const JSON_CONTENT = 'https://ns.adobe.com/personalization/json-content-item';

/**
 * A missing or non-object step becomes `{}`, and so do the steps after it, so callers read deep
 * paths without checks: `{ query: 5 }` opened at `query`, `personalization` gives `{}`.
 */
const open = (fields: Fields, ...path: readonly string[]): Fields =>
  path.reduce((value, name) => (isRecord(value[name]) ? value[name] : {}), fields);

/** Events come one by one under `event`, or as a list under `events`. */
const listEvents = (fields: Fields): Fields[] => (fields.event ? [open(fields, 'event')] : readRows(fields, 'events'));

/** A person's number stands among the names by which the platform knows a device. */
function findMember(xdm: Fields, { state }: Company) {
  const names = Object.keys(open(xdm, 'identityMap')).flatMap((name) =>
    readRows<{ id?: unknown }>(open(xdm, 'identityMap'), name),
  );
  // The first identity that matches wins, in the order of the map's names and of the rows under
  // each.
  return names.map(({ id }) => state.findMember(String(id))).find((member) => member !== undefined);
}

function describeProposition(address: string, traveller: Traveller) {
  const surface = findSurface(address);
  // An empty list lets the caller's flatMap drop an unknown surface instead of failing the whole
  // request.
  if (!surface) return [];
  const id = randomUUID();
  const content = propose(surface, traveller);
  const item = { id, schema: JSON_CONTENT, data: { id, format: 'application/json', content } };
  return [{ id, scope: address, scopeDetails: { decisionProvider: 'AJO' }, items: [item] }];
}

export function createExperienceRoutes(company: Company, events: EventLog) {
  const { state, getToday } = company;

  const recognise = (xdm: Fields): Pick<Traveller, 'member' | 'stay'> => {
    const member = findMember(xdm, company);
    const stays = member ? state.listReservations(member.number) : [];
    // Past stays are left out. Of check-ins on days 120 and 105 the one on 105 is taken; with no
    // stays, `stay` is undefined.
    const [stay] = stays
      .filter((one) => ['current', 'future'].includes(getStayState(one, getToday())))
      .toSorted((one, other) => one.checkIn - other.checkIn);
    return { member, stay };
  };

  return new Hono()
    .post('/v2/interact', async (context) => {
      const fields = await readFields(context);
      const posted = listEvents(fields).map((event) => open(event, 'xdm'));
      events.add(...posted);
      const surfaces = readList(open(fields, 'query', 'personalization'), 'surfaces');
      const isGerman = await readsGerman(context);
      // Without any event, `{}` stands in and the traveller has neither member nor stay.
      const traveller = { ...recognise(posted[0] ?? {}), isGerman, origin: new URL(context.req.url).origin };
      const payload = surfaces.flatMap((address) => describeProposition(address, traveller));
      return context.json({ requestId: randomUUID(), handle: [{ type: 'personalization:decisions', payload }] });
    })
    .post('/v1/privacy/set-consent', (context) => context.json({ requestId: randomUUID(), handle: [] }));
}
