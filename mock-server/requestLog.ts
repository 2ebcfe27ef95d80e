import type { MiddlewareHandler } from 'hono';

/** One line for each request. Queries and bodies stay out of it: they carry addresses, names and tokens. */
export const createRequestLog =
  (say: (line: string) => void): MiddlewareHandler =>
  async (context, next) => {
    const start = performance.now();
    await next();
    const { method, path } = context.req;
    const { status } = context.res;
    const duration = `${Math.round(performance.now() - start)} ms`;
    say(status === 404 ? `${method} ${path} could not be answered` : `${method} ${path} ${status} ${duration}`);
  };
