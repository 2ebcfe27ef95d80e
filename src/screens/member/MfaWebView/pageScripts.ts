import { makeStorageReset } from '@/screens/web/shared/makeStorageReset';

/**
 * Runs before each page's own scripts. The page sends no word of its own when the code was right, so its answers are
 * read along: the first that holds an access and an identity token is the new member's session.
 */
const captureTokens = `
(() => {
  let hasSent = false;
  const examine = (body) => {
    if (hasSent || !body || typeof body !== 'object') return;
    const accessToken = body.accessToken || body.access_token;
    const idToken = body.idToken || body.id_token;
    if (!accessToken || !idToken) return;
    hasSent = true;
    const payload = { accessToken, idToken, refreshToken: body.refreshToken || body.refresh_token };
    window.ReactNativeWebView.postMessage(JSON.stringify({ event: 'zan.auth.complete', payload }));
  };
  const examineText = (text) => {
    try { examine(JSON.parse(text)); } catch {}
  };
  const { json, text } = Response.prototype;
  Response.prototype.json = async function () {
    const body = await json.call(this);
    examine(body);
    return body;
  };
  Response.prototype.text = async function () {
    const body = await text.call(this);
    examineText(body);
    return body;
  };
  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (...given) {
    this.addEventListener('load', () => {
      if (this.responseType === 'json') examine(this.response);
      else if (!this.responseType || this.responseType === 'text') examineText(this.responseText);
    });
    return send.apply(this, given);
  };
})();`;

/** The page is laid out for a phone that neither zooms nor selects text. */
const preparePage = `
(() => {
  const prepare = () => {
    const viewport = document.createElement('meta');
    viewport.name = 'viewport';
    viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0';
    document.head.append(viewport);
    document.body.style.webkitUserSelect = 'none';
    document.body.style.userSelect = 'none';
    document.body.style.webkitTouchCallout = 'none';
  };
  if (document.body) prepare();
  else document.addEventListener('DOMContentLoaded', prepare);
})();
true;`;

export const pagePreparationScript =
  makeStorageReset('__zandoroEnrollmentStorageWiped__') + captureTokens + preparePage;

/**
 * The page after a right code leads nowhere by itself: its first button or form brings the member back to the app. iPhones
 * tell of it while the page before still shows, which is left alone.
 */
export const confirmationNavigationScript = `
(() => {
  const address = location.href + document.baseURI; // a page in a browser's frame has only the latter
  if (window.__zanConfirmationNavBound || !address.includes('confirmation-page')) return;
  window.__zanConfirmationNavBound = true;
  let hasSent = false;
  const send = (source) => {
    if (hasSent) return;
    hasSent = true;
    const payload = { page: 'confirmation-page', source };
    window.ReactNativeWebView.postMessage(JSON.stringify({ event: 'zan.account.navigation.requested', payload }));
  };
  const controls = 'button, a.cmp-button, input[type=submit], [role=button]';
  document.addEventListener('submit', () => send('native-submit-fallback'), true);
  document.addEventListener('click', ({ target }) => {
    if (target instanceof Element && target.closest(controls)) send('native-click-fallback');
  }, true);
})();
true;`;
