import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import { films } from '../answers/hotelPage/film';

/** The video platform: it names the address of a film, and plays it. */
export const filmRoutes = new Hono()
  .get('/v2/media/:id', (context) => {
    const id = context.req.param('id');
    if (!films.some((film) => film === id)) return context.json({ message: 'No such film' }, 404);
    const file = `${new URL(context.req.url).origin}/films/${id}.mp4`;
    return context.json({
      playlist: [{ mediaid: id, sources: [{ file, type: 'video/mp4', width: 960, height: 640 }] }],
    });
  })
  .get('/films/:file{[a-z-]+\\.mp4}', serveStatic({ root: 'mock-server' }));
