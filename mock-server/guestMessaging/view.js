/** Sends what the guest has filled in, shows what comes of it in place, and tells the app. */

const main = document.querySelector('main');
/**
 * In an ordinary browser there is no `ReactNativeWebView`, and the notice is silently dropped. The
 * bridge carries strings, hence the JSON.
 */
const tellApp = (notice) => window.ReactNativeWebView?.postMessage(JSON.stringify(notice));

/**
 * Turns a lost connection, an error status or unreadable JSON into an ordinary result with a
 * problem and a notice, so `submit` can always clear the busy mark. The form goes to the page's
 * own address, whose query names the stay.
 */
async function send(form) {
  try {
    const answer = await fetch(document.baseURI, { method: 'POST', body: new URLSearchParams(new FormData(form)) });
    if (!answer.ok) throw new Error(`Status ${answer.status}`);
    return await answer.json();
  } catch (failure) {
    const notice = { kind: 'event', name: 'errorOccurred', data: { message: failure.message } };
    return { problem: main.dataset.failed, notices: [notice] };
  }
}

function showContent(content) {
  main.innerHTML = content;
  main.querySelector('[data-focus], h1')?.focus({ preventScroll: true });
  const newest = main.querySelector('.messages li:last-child');
  if (!newest) {
    scrollTo(0, 0);
    return;
  }
  newest.scrollIntoView({ block: 'center' });
  document.querySelector('[aria-live]').textContent = newest.innerText; // the focus stays in the field
}

async function submit(form) {
  main.ariaBusy = 'true';
  const { content, problem = '', news = '', notices = [] } = await send(form);
  main.ariaBusy = 'false';
  if (content) showContent(content);
  else {
    const line = form.querySelector('[role=alert]');
    line.className = news ? 'news' : '';
    line.textContent = news || problem;
  }
  for (const notice of notices) tellApp(notice);
}

main.addEventListener('submit', (event) => {
  event.preventDefault();
  // Drops a second submission while the first is under way, so a double tap does not send twice.
  if (main.ariaBusy !== 'true') void submit(event.target);
});

// Listens on `main` because `showContent` replaces the buttons inside it.
main.addEventListener('click', (event) => {
  if (event.target.closest('[data-close]')) tellApp({ kind: 'dismiss' });
});
