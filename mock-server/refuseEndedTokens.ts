import type { MiddlewareHandler } from 'hono';

import type { Company } from './company';
import { readToken } from './request';
import { describeRefusedOrder, notYours } from './routes/booking';
import { makeServiceError } from './serviceErrors';

const BOOKING = '/TQRServices/services/booking/confirmReservation';
const PROMOTIONS = '/ZORServices/loyalty/V4/member/promotions';

/**
 * Whoever shows a token that has ended is refused, whatever is asked. Two operations have another status for it, and the
 * code in the body alone.
 */
export const refuseEndedTokens =
  ({ tokens }: Company): MiddlewareHandler =>
  async (context, next) => {
    if (!tokens.hasEnded(readToken(context))) return next();
    if (context.req.path === BOOKING) return context.json(describeRefusedOrder(notYours), 400);
    return context.json(makeServiceError('401'), context.req.path === PROMOTIONS ? 200 : 401);
  };
