import type { ServerResponse } from 'node:http';

import type { Context, MiddlewareHandler, Next } from 'hono';

import { readFields } from './request';
import { describeBreakdown } from './serviceErrors';

/**
 * Trouble on request: any path can be made to fail in the ways in which real services fail. Tests and developers set
 * it while the company runs, or with a start option.
 */

export const troubleKinds = [
  'slow',
  'silent',
  'refused',
  'httpError',
  'cutOff',
  'serviceError',
  'lost',
  'outdated',
] as const;

export type Trouble = {
  /** A path holds the trouble when it begins with this text. */
  path: string;
  kind: (typeof troubleKinds)[number];
  /** How long "slow" waits; two seconds unless told. */
  delayMs?: number;
  /** HTTP status of "httpError" (503), "lost" (504) and "serviceError" (200: services fail politely), unless told. */
  status?: number;
  /** A body of the test's own instead of the service's usual error. A text is sent as a page. */
  body?: unknown;
  /** After so many requests the trouble is over. */
  times?: number;
};

export const isTrouble = (value: unknown): value is Trouble => {
  const trouble = value as Partial<Trouble> | null;
  return (
    typeof trouble?.path === 'string' &&
    trouble.path.startsWith('/') &&
    troubleKinds.some((kind) => kind === trouble.kind)
  );
};

/** The text form of the start option: "/ZORServices/hotel=slow:5000". */
export function parseTrouble(text: string): Trouble | undefined {
  const [, path, kind, number] = /^(\/[^=]*)=(\w+)(?::(\d+))?$/.exec(text) ?? [];
  const amount = number === undefined ? undefined : Number(number);
  const trouble = { path, kind, ...(kind === 'slow' ? { delayMs: amount } : { status: amount }) };
  return isTrouble(trouble) ? trouble : undefined;
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Ends when the caller gives up, so that no request is held for ever. */
const waitForCaller = ({ req }: Context) =>
  new Promise<void>((resolve) => {
    if (req.raw.signal.aborted) resolve();
    else req.raw.signal.addEventListener('abort', () => resolve(), { once: true });
  });

/** What the web server tells of a request; `app.request()` has none of it. */
type Connection = { outgoing?: ServerResponse };

/** Hangs up without a word. Where there is no connection, in `app.request()`, all that is left is an error status. */
function refuse({ env }: Context): Response {
  const { outgoing } = (env ?? {}) as Connection;
  outgoing?.destroy();
  return Response.json({ message: 'Refused' }, { status: 503 });
}

/** Sends the first half of the answer under its full length, then breaks the connection. */
function cutOff({ env, res: answer }: Context, text: string): Response {
  const { outgoing } = (env ?? {}) as Connection;
  const half = new TextEncoder().encode(text.slice(0, Math.max(1, Math.floor(text.length / 2))));
  const body = new ReadableStream<Uint8Array>({
    start: (controller) => controller.enqueue(half),
    pull: async (controller) => {
      await wait(20);
      if (outgoing) outgoing.destroy();
      else controller.error(new Error('Cut off on request'));
    },
  });
  return new Response(body, { status: answer.status, headers: answer.headers });
}

function respond({ body, status }: Trouble, fallbackStatus: number, fallbackBody: unknown): Response {
  const init = { status: status ?? fallbackStatus };
  if (typeof body !== 'string') return Response.json(body ?? fallbackBody, init);
  return new Response(body, { ...init, headers: { 'Content-Type': 'text/html' } });
}

export function createTroubles(initial: readonly Trouble[]) {
  let troubles = [...initial];
  /** What "outdated" repeats, for each address and member. */
  const firstAnswers = new WeakMap<Trouble, Map<string, Response>>();

  async function repeatFirst(trouble: Trouble, context: Context, next: Next): Promise<void> {
    const answers = firstAnswers.get(trouble) ?? new Map<string, Response>();
    firstAnswers.set(trouble, answers);
    const question = `${context.req.url} ${context.req.header('Authorization')}`;
    const first = answers.get(question);
    if (!first) await next();
    answers.set(question, first ?? context.res.clone());
    if (first) context.res = first.clone();
  }

  /** The longest path wins, so that one operation of a troubled service can be spared. */
  const take = (path: string): Trouble | undefined => {
    const [trouble] = troubles
      .filter((one) => path.startsWith(one.path))
      .toSorted((one, other) => other.path.length - one.path.length);
    if (trouble?.times === undefined) return trouble;
    trouble.times -= 1;
    if (trouble.times <= 0) troubles = troubles.filter((one) => one !== trouble);
    return trouble;
  };

  const middleware: MiddlewareHandler = async (context, next) => {
    const trouble = take(context.req.path);
    if (!trouble) return next();
    if (trouble.kind === 'refused') return refuse(context);
    if (trouble.kind === 'httpError') return respond(trouble, 503, { message: 'Service Unavailable' });
    if (trouble.kind === 'serviceError') {
      return respond(trouble, 200, describeBreakdown(context.req.path, await readFields(context)));
    }
    if (trouble.kind === 'outdated') return repeatFirst(trouble, context, next);
    if (trouble.kind === 'silent') await waitForCaller(context);
    if (trouble.kind === 'slow') await wait(trouble.delayMs ?? 2000);
    await next();
    if (trouble.kind === 'cutOff') context.res = cutOff(context, await context.res.clone().text());
    // The service has done its work, but nobody learns of it.
    if (trouble.kind === 'lost') context.res = respond(trouble, 504, { message: 'Gateway Timeout' });
  };

  return {
    middleware,
    list: (): readonly Trouble[] => troubles,
    /** Replaces a trouble of the same path. */
    add: (trouble: Trouble): void => {
      troubles = [...troubles.filter(({ path }) => path !== trouble.path), { ...trouble }];
    },
    clear: (path?: string): void => {
      troubles = path === undefined ? [] : troubles.filter((one) => one.path !== path);
    },
  };
}

export type Troubles = ReturnType<typeof createTroubles>;
