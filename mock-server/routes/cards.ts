import { Hono } from 'hono';

import { readFields, readText } from '../request';

/** The card partner, which offers its card to some guests after a booking. */
export const cardRoutes = new Hono().post('/preScreenOffer', async (context) => {
  const fields = await readFields(context);
  const [offerId = ''] = Array.isArray(fields.offerIds) ? fields.offerIds.map(String) : [];
  if (!offerId || !readText(fields, 'lastName'))
    return context.json({ errorMessage: 'An offer and a name are needed.' });
  return context.json({ data: { offerId, prescreenId: `local-${offerId}`, decisionStatus: 'APPROVED' } });
});
