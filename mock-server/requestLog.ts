import type { Context, MiddlewareHandler } from 'hono';

const unanswered = new WeakSet<Request>();

/** A service may well answer 404; this tells the paths that the company doesn't know at all. */
export const markUnanswered = ({ req }: Context) => unanswered.add(req.raw);

/** One line for each request. Queries and bodies stay out of it: they carry addresses, names and tokens. */
export const createRequestLog =
  (say: (line: string) => void): MiddlewareHandler =>
  async (context, next) => {
    const start = performance.now();
    await next();
    const { method, path, raw } = context.req;
    const duration = `${Math.round(performance.now() - start)} ms`;
    say(
      unanswered.has(raw)
        ? `${method} ${path} COULD NOT BE ANSWERED`
        : `${method} ${path} ${context.res.status} ${duration}`,
    );
  };
