import { parseArgs } from 'node:util';

import { serve } from '@hono/node-server';

import { createCompany } from './app';
import { searchPlaces } from './places/places';
import { parseTrouble } from './trouble';

/** Starts the company: `npm run company -- --port 8080 --state .company/state.json`. See the README for the options. */

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    state: { type: 'string' },
    new: { type: 'boolean', default: false },
    today: { type: 'string' },
    site: { type: 'string' },
    trouble: { type: 'string', multiple: true, default: [] },
    quiet: { type: 'boolean', default: false },
  },
});

const say = (line: string) => {
  if (!values.quiet) console.log(line);
};

const troubles = values.trouble.map((text) => {
  const trouble = parseTrouble(text);
  if (trouble) return trouble;
  console.error(`Not a trouble: ${text}. Write a path and a kind, such as /ZORServices/hotel=slow:5000`);
  process.exit(1);
});

const app = createCompany({
  stateFile: values.state,
  isFresh: values.new,
  today: values.today,
  troubles,
  site: values.site,
  say,
});

const server = serve({ fetch: app.fetch, port: Number(values.port) }, ({ port }) => {
  console.log(`The local hotel company answers on http://localhost:${port}`);
  // The first search for a place prepares the names of all towns: better now than while a guest types.
  setTimeout(() => searchPlaces('a', 'all'), 200);
  // The first square of the map reads all coasts.
  setTimeout(() => void app.request('/maps/tiles/8/0/0'), 400);
});
server.on('error', (error: NodeJS.ErrnoException) => {
  const isBusy = error.code === 'EADDRINUSE';
  console.error(isBusy ? `Port ${values.port} is busy. Choose another with --port.` : error.message);
  process.exit(1);
});
