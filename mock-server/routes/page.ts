/*
 * Builds the HTML frame that the page routes fill. The title goes into both the head and the
 * heading, and the content lands in main below it. Plain strings placed in an html template are
 * escaped, so callers pass markup as html or raw fragments; a bare string would show its tags as
 * text.
 */
import { html, raw } from 'hono/html';

/**
 * Marked as raw so that html inserts it unescaped; browsers do not decode entities inside a style
 * element. Pages rely on these selectors: a button with the class main looks like the main action,
 * and role=alert colours a message as a problem.
 */
const style = raw(`
  * { box-sizing: border-box; }
  body { margin: 0; background: #f3f5f8; color: #1d2530; font: 16px/1.45 system-ui, sans-serif; }
  main { max-width: 26rem; margin: 0 auto; padding: 2rem 1.25rem 3rem; }
  h1 { margin: 0 0 .5rem; font-size: 1.5rem; line-height: 1.2; }
  p { margin: 0 0 1.25rem; color: #4a5666; }
  img { display: block; width: 100%; aspect-ratio: 3 / 2; margin: .5rem 0 1.25rem; border-radius: .75rem; object-fit: cover; }
  section { display: grid; gap: .5rem; margin-bottom: 1.75rem; }
  section button { display: flex; flex-direction: column; align-items: flex-start; width: 100%; min-height: 3.75rem;
    padding: .625rem 1rem; border: 1px solid #d5dbe3; border-radius: .75rem; background: #fff; color: inherit;
    font: inherit; text-align: left; cursor: pointer; }
  section span { color: #4a5666; font-size: .875rem; }
  label { display: block; margin-bottom: .375rem; font-weight: 600; }
  input:not([type=hidden]) { width: 100%; min-height: 3rem; padding: 0 .875rem; border: 1px solid #8a96a6;
    border-radius: .75rem; background: #fff; font: inherit; }
  .main { width: 100%; min-height: 3rem; margin-top: .875rem; border: 0; border-radius: 1.5rem; background: #00599c;
    color: #fff; font: inherit; font-weight: 600; cursor: pointer; }
  button:hover { filter: brightness(.97); }
  :focus-visible { outline: 3px solid #4d9be0; outline-offset: 2px; }
  [role=alert] { margin: .5rem 0 0; color: #b3261e; }
`);

/** The frame of every page that the company's web sites show. */
export const renderPage = (title: string, content: unknown, language = 'en') =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${style}
        </style>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
