/*
 * Passes push messages from a POST request to open pages over server-sent events. A GET adds its
 * page to a set and holds the connection; a POST finds the member by email and writes to the pages
 * that gave that member's number. Set and counter live in memory, for as long as the routes do.
 */
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';

import type { Company } from '../company';
import { isRecord, readFields, readText } from '../request';

type Push = { id: string; title: string | null; body: string | null; data: object; payload: object };
type Page = { member: string; show: (push: Push) => void };

/** Both push services: each open page of a signed-in member keeps a connection, over which the messages come. */
export function createPushRoutes({ state }: Company) {
  const pages = new Set<Page>();
  let count = 0;

  return new Hono()
    .get('/', (context) =>
      streamSSE(context, async (stream) => {
        // Not awaited, so a slow page does not hold up the others or the sender's answer.
        const show = (push: Push) => void stream.writeSSE({ data: JSON.stringify(push) });
        const page = { member: context.req.query('member') ?? '', show };
        // The stream closes when this callback returns, so waiting for the abort is what keeps it
        // open.
        const ended = new Promise<void>((resolve) => {
          stream.onAbort(resolve);
        });
        // Added before the first line goes out: a page that counts as connected can already be
        // reached.
        pages.add(page);
        await stream.write(': hello\n\n'); // the page counts as connected with the first line
        await ended;
        pages.delete(page);
      }),
    )
    .post('/', async (context) => {
      const wish = await readFields(context);
      const member = state.findMemberByEmail(readText(wish, 'member'));
      const [title, body] = [readText(wish, 'title') || null, readText(wish, 'text') || null];
      if (!member || !(title || body)) {
        return context.json({ message: 'A push needs the email of a member, and a title or a text.' }, 400);
      }
      // Keeps ids apart when two pushes fall into the same millisecond.
      count += 1;
      const data = isRecord(wish.data) ? wish.data : {};
      const reached = [...pages].filter((page) => page.member === member.number);
      for (const { show } of reached) show({ id: `push-${Date.now()}-${count}`, title, body, data, payload: {} });
      return context.json({ reached: reached.length });
    });
}
