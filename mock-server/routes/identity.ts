/*
 * Signs members in and hands out their tokens. The authorize page posts an email address back
 * together with the fields of the original request; that makes a short-lived code, which goes to
 * the app in a redirect. The token route swaps the code, or a refresh token, for new tokens. The
 * codes are shared between these two steps in one map, so both must reach the same running server.
 * The mock login skips the redirect and gives tokens at once.
 */
import { createHash, randomUUID } from 'node:crypto';

import { Hono, type Context } from 'hono';
import { html } from 'hono/html';

import type { Company } from '../company';
import { readFields, readMember, readText, type Fields } from '../request';
import { readRefreshToken } from '../tokens';
import { levels, type Member } from '../world/members';
import { renderPage } from './page';

/** The local identity provider: OpenID Connect with PKCE, and a sign-in by e-mail alone for tests. */

const CODE_LIFETIME_MS = 5 * 60_000;

/**
 * What must survive between sign-in and token exchange; `expires` is a time in milliseconds,
 * comparable with Date.now().
 */
type Grant = { memberNumber: string; challenge: string; redirectUri: string; nonce: string; expires: number };

const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/**
 * An unknown address creates a member, so callers test it with isEmail before they come here.
 */
const findOrEnrol = ({ state }: Company, email: string): Member => state.findMemberByEmail(email) ?? state.enrol(email);

/** Codes go to the app or to this machine only. */
function isAllowedRedirect(address: string): boolean {
  // URL throws on an empty or relative address, and the catch turns that into a refusal.
  try {
    const { protocol, hostname } = new URL(address);
    if (protocol === 'javascript:' || protocol === 'data:') return false;
    const isLocal =
      ['localhost', '127.0.0.1', '10.0.2.2', '[::1]'].includes(hostname) || hostname.startsWith('192.168.');
    return (protocol !== 'http:' && protocol !== 'https:') || isLocal;
  } catch {
    return false;
  }
}

const getLevelName = (member: Member): string => levels.find(({ code }) => code === member.level)?.name ?? '';

/**
 * The button itself submits the member's first email address as `email`, the same field that the
 * typed form sends, so signIn handles both alike.
 */
const renderMember = (member: Member) =>
  html`<button name="email" value="${member.emails[0]?.email ?? ''}" formnovalidate>
    <strong>${member.firstName} ${member.lastName}</strong>
    <span>${getLevelName(member)} · ${member.points.toLocaleString('en-US')} points</span>
  </button>`;

/**
 * Both forms carry the request's fields as hidden inputs. Without them the post would lose the
 * redirect address, state and challenge that signIn needs. An empty `problem` shows no alert.
 */
const renderSignIn = (members: readonly Member[], query: Fields, problem = '') =>
  renderPage(
    'Sign in to Zandoro Rewards',
    html`<p>This is the local hotel company. Choose a member or sign in with any email address.</p>
      <form method="post" action="/authorize">
        ${Object.keys(query).map((name) => html`<input type="hidden" name="${name}" value="${readText(query, name)}" />`)}
        <section aria-label="Members">${members.map(renderMember)}</section>
      </form>
      <form method="post" action="/authorize">
        ${Object.keys(query).map((name) => html`<input type="hidden" name="${name}" value="${readText(query, name)}" />`)}
        <label for="email">Email address</label>
        <input id="email" name="email" type="email" autocomplete="email" required />
        ${problem && html`<p role="alert">${problem}</p>`}
        <button class="main">Continue</button>
      </form>`,
  );

/**
 * The addresses follow the origin of the request, so an emulator and a browser on the same machine
 * each get ones that they can reach.
 */
const endpoints = (origin: string) => ({
  issuer: `${origin}/`,
  authorization_endpoint: `${origin}/authorize`,
  token_endpoint: `${origin}/oauth/token`,
  userinfo_endpoint: `${origin}/userinfo`,
  end_session_endpoint: `${origin}/v2/logout`,
  response_types_supported: ['code'],
  grant_types_supported: ['authorization_code', 'refresh_token'],
  code_challenge_methods_supported: ['S256'],
  scopes_supported: ['openid', 'profile', 'offline_access'],
});

export function createIdentityRoutes(company: Company) {
  // Lives in memory for as long as these routes do; after a restart, codes that are still open
  // can't be redeemed.
  const grants = new Map<string, Grant>();

  const grantCode = (fields: Fields, member: Member): string => {
    const code = randomUUID();
    grants.set(code, {
      memberNumber: member.number,
      challenge: readText(fields, 'code_challenge'),
      redirectUri: readText(fields, 'redirect_uri'),
      nonce: readText(fields, 'nonce'),
      expires: Date.now() + CODE_LIFETIME_MS,
    });
    return code;
  };

  /** A code works once, for whoever holds the verifier that belongs to its challenge. */
  const redeemCode = (fields: Fields): Member | undefined => {
    const code = readText(fields, 'code');
    const grant = grants.get(code);
    // Removed before the checks, so a failed attempt uses up the code as well.
    grants.delete(code);
    // The redirect address must be given again, exactly as it was at sign-in.
    if (!grant || grant.expires < Date.now() || grant.redirectUri !== readText(fields, 'redirect_uri'))
      return undefined;
    // This is the S256 method: the SHA-256 hash of the verifier in base64url, without padding,
    // must equal the challenge sent earlier.
    const challenge = createHash('sha256').update(readText(fields, 'code_verifier')).digest('base64url');
    return grant.challenge && grant.challenge !== challenge ? undefined : company.state.findMember(grant.memberNumber);
  };

  const redeemRefreshToken = (fields: Fields): Member | undefined => {
    const { number, email } = readRefreshToken(readText(fields, 'refresh_token'));
    // If the state doesn't know the number, the email address in the token enrols the member again
    // under that same number, so the app stays signed in.
    return company.state.findMember(number) ?? (email ? company.state.enrol(email, undefined, number) : undefined);
  };

  const redeem = (fields: Fields): Member | undefined =>
    readText(fields, 'grant_type') === 'refresh_token' ? redeemRefreshToken(fields) : redeemCode(fields);

  const signIn = async (context: Context) => {
    // The email address is taken out of the fields, so that a repeated form doesn't carry the old
    // one as a hidden input beside the new one.
    const { email: typed, ...query } = await readFields(context);
    const email = readText({ typed }, 'typed');
    const redirectUri = readText(query, 'redirect_uri');
    // Checked here as well as when the page is shown, because the address comes back from the
    // form. It must also hold before `new URL` below, which would throw on a malformed one.
    if (!isAllowedRedirect(redirectUri)) return context.text('The redirect address is not allowed.', 400);
    if (!isEmail(email)) {
      return context.html(renderSignIn(company.state.listMembers(), query, 'Please enter a valid email address.'), 400);
    }
    const target = new URL(redirectUri);
    // Setting the parameter through URL keeps a query that the redirect address already has.
    target.searchParams.set('code', grantCode(query, findOrEnrol(company, email)));
    // The app compares the returned state with its own, so it goes back unchanged, and only if one
    // came.
    if (readText(query, 'state')) target.searchParams.set('state', readText(query, 'state'));
    return context.redirect(target.href);
  };

  return new Hono()
    .get('/mock/login', (context) => {
      const email = (context.req.query('email') ?? '').trim();
      if (!isEmail(email)) return context.json({ message: 'Please enter a valid email address' }, 400);
      return context.json(company.tokens.make(findOrEnrol(company, email)));
    })
    .get('/.well-known/openid-configuration', (context) => context.json(endpoints(new URL(context.req.url).origin)))
    .get('/authorize', (context) => {
      const query = context.req.query();
      if (!isAllowedRedirect(query.redirect_uri ?? ''))
        return context.text('The redirect address is not allowed.', 400);
      return context.html(renderSignIn(company.state.listMembers(), query));
    })
    .post('/authorize', signIn)
    .post('/oauth/token', async (context) => {
      const fields = await readFields(context);
      const member = redeem(fields);
      // Unknown, expired, used and mismatched codes share one answer, as redeem gives undefined
      // for each.
      if (!member) return context.json({ error: 'invalid_grant', error_description: 'Unknown or used grant.' }, 403);
      const { tokens } = company;
      const scope = 'openid profile offline_access';
      return context.json({ ...tokens.make(member), token_type: 'Bearer', expires_in: tokens.getLife(), scope });
    })
    .get('/userinfo', (context) => {
      const member = readMember(context, company);
      if (!member) return context.json({ error: 'invalid_token' }, 401);
      return context.json({
        sub: `local|${member.number}`,
        membership_number: member.number,
        given_name: member.firstName,
        family_name: member.lastName,
        email: member.emails[0]?.email,
      });
    })
    .get('/v2/logout', (context) => {
      // `returnTo` goes before the standard name. With neither, the empty text is no valid address
      // and the plain message is shown.
      const target = context.req.query('returnTo') ?? context.req.query('post_logout_redirect_uri') ?? '';
      return isAllowedRedirect(target) ? context.redirect(target) : context.text('You are signed out.');
    });
}
