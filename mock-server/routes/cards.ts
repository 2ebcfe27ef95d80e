import { Hono } from 'hono';

import { readFields, readList, readText } from '../request';

/** The card partner doesn't want everyone; these two are told apart from all others by their family names. */
const decisions: { [lastName: string]: string } = { lindqvist: 'DECLINED', castellan: 'PENDED' };

/** The card partner, which offers its card to some guests while they book. */
export const cardRoutes = new Hono().post('/preScreenOffer', async (context) => {
  const fields = await readFields(context);
  const [offerId] = readList(fields, 'offerIds');
  const lastName = readText(fields, 'lastName').toLowerCase();
  if (!offerId || !lastName) return context.json({ errorMessage: 'An offer and a name are needed.' });
  const decisionStatus = decisions[lastName] ?? 'APPROVED';
  return context.json({ data: { offerId, prescreenId: `local-${offerId}`, decisionStatus } });
});
