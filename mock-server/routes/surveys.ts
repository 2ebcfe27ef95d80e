/*
 * Shows a survey form, takes its answers and thanks the sender. The number in the address picks
 * the form and with it the language, whatever the device prefers. What the app tells about the
 * survey stands in the query; the form posts to the same address, so the query arrives again with
 * the answers and is saved beside them. A script sends the form without leaving the page and puts
 * the thanks page in its place.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';

import type { Company } from '../company';
import { readFields, readText } from '../request';
import { renderPage } from './page';

/** The feedback-survey service: its forms, each in the one language that it was written in. */

const english = {
  language: 'en',
  rating: 'Your rating, from 1 (poor) to 5 (excellent)',
  comment: 'What should we know?',
  send: 'Send',
  failed: 'That didn’t work. Please try again.',
  about: 'What the app has told about this survey',
  thanks: 'Thank You!',
  end: 'Your feedback has reached us. You can close this page.',
};
/**
 * Needs the same keys as the English texts, since renderForm and the thanks page read them from
 * either language.
 */
const spanish = {
  language: 'es',
  rating: 'Su valoración, de 1 (mala) a 5 (excelente)',
  comment: '¿Qué deberíamos saber?',
  send: 'Enviar',
  failed: 'No ha funcionado. Inténtelo de nuevo.',
  about: 'Lo que la aplicación ha dicho sobre esta encuesta',
  thanks: '¡Gracias!',
  end: 'Hemos recibido sus comentarios. Puede cerrar esta página.',
};

/**
 * The keys are strings because they are compared with the address as it stands. Each form adds its
 * own title to the shared texts of its language.
 */
const forms = new Map([
  ['24383', { ...english, title: 'How Do You Like Our App?' }],
  ['27968', { ...english, title: 'How Was Your Stay?' }],
  ['28861', { ...spanish, title: '¿Qué le parece nuestra aplicación?' }],
  ['28862', { ...spanish, title: '¿Cómo fue su estancia?' }],
]);
/**
 * Derived from the map, so a new text needs no second declaration. The lookup may give undefined,
 * which is taken out here because the routes check for it first.
 */
type Form = NonNullable<ReturnType<typeof forms.get>>;

/**
 * Comes after the style of the frame, so equal selectors such as main override it. The :not in the
 * input rule is needed to outweigh the frame's own input rule. The radio buttons are transparent
 * but fill their labels: they still take clicks and the keyboard focus, while the labels show what
 * is checked or focused.
 */
const style = html`<style>
  main {
    padding-top: 0.5rem;
  }
  fieldset {
    display: grid;
    grid-template-columns: repeat(5, 1fr);
    gap: 0.5rem;
    margin: 0 0 1.5rem;
    padding: 0;
    border: 0;
  }
  legend {
    padding: 0;
    margin-bottom: 0.5rem;
    font-weight: 600;
  }
  fieldset label {
    position: relative;
    display: grid;
    place-items: center;
    height: 3rem;
    margin: 0;
    border: 1px solid #8a96a6;
    border-radius: 0.75rem;
    background: #fff;
    cursor: pointer;
  }
  fieldset input:not([type='hidden']) {
    position: absolute;
    inset: 0;
    width: 100%;
    min-height: 0;
    margin: 0;
    opacity: 0;
    cursor: pointer;
  }
  fieldset label:has(:checked) {
    border-color: #00599c;
    background: #00599c;
    color: #fff;
  }
  fieldset label:has(:focus-visible) {
    outline: 3px solid #4d9be0;
    outline-offset: 2px;
  }
  textarea {
    width: 100%;
    min-height: 7rem;
    padding: 0.75rem 0.875rem;
    border: 1px solid #8a96a6;
    border-radius: 0.75rem;
    font: inherit;
  }
  aside {
    margin-top: 2rem;
    color: #4a5666;
    font-size: 0.8125rem;
    overflow-wrap: anywhere;
  }
  dl {
    display: grid;
    grid-template-columns: auto 1fr;
    gap: 0.125rem 1rem;
    margin: 0.5rem 0 0;
  }
  dd {
    margin: 0;
  }
</style>`;

/** The form stays until its answers have arrived, so that nobody writes them twice. */
const sendInPlace = raw(`<script>
  const form = document.querySelector('form');
  const [button, problem] = [form.querySelector('button'), form.querySelector('[role=alert]')];
  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    button.disabled = true;
    problem.textContent = '';
    try {
      const body = new URLSearchParams(new FormData(form));
      const answer = await fetch(document.baseURI, { method: 'POST', body, signal: AbortSignal.timeout(10_000) });
      if (!answer.ok) throw new Error('Status ' + answer.status);
      document.documentElement.innerHTML = await answer.text();
      const title = document.querySelector('h1');
      title.tabIndex = -1;
      title.focus();
    } catch {
      problem.textContent = form.dataset.failed;
      button.disabled = false;
    }
  });
</script>`);

/**
 * The script depends on this markup: it takes the first button, the element with role=alert and
 * the text in data-failed. The form names no action, so without the script the browser also posts
 * to the current address, query included. One required radio button makes the browser insist on a
 * rating, while the comment may stay empty. Details without a value are shown as a dash.
 */
const renderForm = (number: string, form: Form, about: { [name: string]: string }) =>
  html`${style}
    <form method="post" data-failed="${form.failed}">
      <fieldset>
        <legend>${form.rating}</legend>
        ${[1, 2, 3, 4, 5].map((rating) => html`<label><input type="radio" name="rating" value="${rating}" required />${rating}</label>`)}
      </fieldset>
      <label for="comment">${form.comment}</label>
      <textarea id="comment" name="comment"></textarea>
      <p role="alert"></p>
      <button class="main">${form.send}</button>
    </form>
    <aside>
      ${form.about}:
      <dl>
        <dt>form</dt>
        <dd>${number}</dd>
        ${Object.entries(about).map(
          ([name, value]) =>
            html`<dt>${name}</dt>
              <dd>${value || '–'}</dd>`,
        )}
      </dl>
    </aside>
    ${sendInPlace}`;

export const createSurveyRoutes = ({ state }: Company) =>
  new Hono()
    .get('/:form', (context) => {
      const number = context.req.param('form');
      const form = forms.get(number);
      if (!form) return context.notFound();
      // The query is handed over whole, so whatever names the app sends appear in the list below
      // the form.
      return context.html(renderPage(form.title, renderForm(number, form, context.req.query()), form.language));
    })
    .post('/:form', async (context) => {
      const number = context.req.param('form');
      const form = forms.get(number);
      // The number is checked again because a post can arrive without the form having been shown.
      if (!form) return context.notFound();
      const answers = await readFields(context);
      // Fields arrive as text, and the rating is stored as a number: "4" becomes 4, an empty text
      // 0.
      const [rating, comment] = [Number(readText(answers, 'rating')), readText(answers, 'comment')];
      // Runs before the thanks page is built; if it throws, the sender does not get the thanks
      // page, and the script keeps the form with its answers.
      state.saveSurvey({ form: number, about: context.req.query(), rating, comment });
      // A whole page and not a fragment, because it serves both ways of sending: the script
      // replaces the document's content with it, and a browser without the script simply shows it.
      // The script then moves the focus to the h1, which the frame provides.
      return context.html(
        renderPage(
          form.thanks,
          html`${style}
            <p>${form.end}</p>`,
          form.language,
        ),
      );
    });
