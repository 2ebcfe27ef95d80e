import type { MiddlewareHandler } from 'hono';

import { readsGerman } from '../request';
import { translate } from './translate';

/** Hotels write in English; guests who read German get their answers translated. */
export const speakGerman: MiddlewareHandler = async (context, next) => {
  await next();
  const isJson = context.res.headers.get('Content-Type')?.startsWith('application/json');
  if (!isJson || !(await readsGerman(context))) return;
  const answer: unknown = await context.res.json();
  context.res = new Response(JSON.stringify(translate(answer)), context.res);
};
