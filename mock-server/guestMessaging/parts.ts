/*
 * Makes the pieces of HTML that views share: signs, a closing section, the end of a form and a
 * group of radio buttons.
 */
import { html, raw } from 'hono/html';

/** What several views are made of. */

const drawings = {
  tick: '<path d="M14 25l7 7 14-15" />',
  key: '<circle cx="17" cy="24" r="6" /><path d="M23 24h14v6M31 24v5" />',
  clock: '<circle cx="24" cy="24" r="12" /><path d="M24 17v7l5 4" />',
};

/**
 * `raw` keeps the paths from being escaped, which suits fixed drawings but not text from a guest.
 */
export const drawSign = (name: keyof typeof drawings) =>
  html`<svg class="sign ${name}" viewBox="0 0 48 48" aria-hidden="true">${raw(drawings[name])}</svg>`;

/** The end of a way: what has happened, and the button that closes the view. */
export const showEnd = (sign: keyof typeof drawings, title: string, text: string, close: string) =>
  html`<section class="end">
    ${drawSign(sign)}
    <h1 tabindex="-1">${title}</h1>
    <p>${text}</p>
    <button class="main" data-close>${close}</button>
  </section>`;

/**
 * The alert starts empty; the page's script finds it inside the submitted form and writes there.
 */
export const showSubmit = (label: string) =>
  html`<p role="alert"></p>
    <button class="main">${label}</button>`;

/**
 * The first choice starts out checked, so the form posts a value even if the guest touches
 * nothing.
 */
export const showChoices = (name: string, choices: readonly (readonly [value: string, label: string])[]) =>
  choices.map(
    ([value, label], index) =>
      html`<label class="choice">
        <input type="radio" name="${name}" value="${value}" ${index === 0 ? 'checked' : ''} />${label}
      </label>`,
  );
