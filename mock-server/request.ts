import type { Context } from 'hono';

import type { Company } from './company';
import { isGermanLanguage } from './content/request';
import type { Claims } from './tokens';
import type { Member } from './world/members';
import type { Party } from './world/prices';

export type Fields = { [name: string]: unknown };

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

async function readBody(context: Context): Promise<Fields> {
  const type = context.req.header('content-type') ?? '';
  const text = await context.req.text();
  if (type.includes('application/x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}

/** Callers send the same fields as a query, as a form or as JSON; a field that comes more than once is a list. */
export async function readFields(context: Context): Promise<Fields> {
  const query = Object.entries(context.req.queries()).map(([name, values]) => [
    name.replace(/\[\]$/, ''),
    values.length > 1 ? values : values[0],
  ]);
  const body = context.req.method === 'GET' ? {} : await readBody(context);
  return { ...Object.fromEntries(query), ...body };
}

export const readText = (fields: Fields, name: string): string => {
  const value = fields[name];
  return typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean'
    ? String(value).trim()
    : '';
};

export function readNumber(fields: Fields, name: string, fallback: number): number {
  const text = readText(fields, name);
  const value = Number(text);
  return text === '' || !Number.isFinite(value) ? fallback : value;
}

/** A missing flag is undefined, so that a caller can tell it from a refused one. */
export function readFlag(fields: Fields, name: string): boolean | undefined {
  const text = readText(fields, name).toLowerCase();
  return text === '' ? undefined : text === 'true';
}

/** The rooms and people of a stay, by the names that their fields have; nothing when one can't be counted. */
export function readParty(fields: Fields, names: { [Count in keyof Party]: string }): Party | undefined {
  const party = {
    rooms: Math.max(1, readNumber(fields, names.rooms, 1)),
    adults: Math.max(1, readNumber(fields, names.adults, 1)),
    children: Math.max(0, readNumber(fields, names.children, 0)),
  };
  return Object.values(party).every(Number.isInteger) ? party : undefined;
}

/** Records only: whatever else a list holds says nothing. */
export const readRows = <Row extends object>(fields: Fields, name: string): Row[] =>
  Array.isArray(fields[name]) ? fields[name].filter((row): row is Row => isRecord(row)) : [];

/** A list, or texts joined by a separator. */
export function readList(fields: Fields, name: string, separator: string | RegExp = ','): string[] {
  const value = fields[name];
  const texts = Array.isArray(value) ? value.map(String) : [readText(fields, name)];
  return texts
    .flatMap((text) => text.split(separator))
    .map((text) => text.trim())
    .filter(Boolean);
}

/** Browsers can't send a Cookie header of their own, so the app renames it there. */
export function readCookie(context: Context, name: string): string | undefined {
  const header = context.req.header('X-App-Cookie') ?? context.req.header('Cookie') ?? '';
  for (const part of header.split(';')) {
    const [key, ...value] = part.split('=');
    if (key?.trim() === name) return value.join('=').trim();
  }
  return undefined;
}

/** Whether the guest reads German: the request's own word counts first, then the app's, then the device's. */
export async function readsGerman(context: Context): Promise<boolean> {
  const [, inPath = ''] = /\/([a-z]{2}-[a-z]{2})$/i.exec(context.req.path) ?? [];
  const fields = await readFields(context);
  const [, ofApp = ''] = /"language":"([^"]+)"/.exec(readCookie(context, 'loglocale') ?? '') ?? [];
  const named = ['language', 'languageCode', 'lang'].map((name) => readText(fields, name));
  const languages = [inPath, ...named, ofApp, context.req.header('Accept-Language')];
  return isGermanLanguage(languages.find(Boolean));
}

const getNames = ({ given_name, family_name }: Claims) => ({ firstName: given_name, lastName: family_name });

export const readToken = (context: Context): string =>
  /^Bearer\s+(.+)$/i.exec(context.req.header('Authorization') ?? '')?.[1] ?? readCookie(context, 'access_token') ?? '';

/** Whose token it is; nobody for one that has run out, or is none. */
export function recognizeMember(token: string, { state, tokens }: Company): Member | undefined {
  const claims = tokens.read(token);
  if (!claims) return undefined;
  const { membership_number: number, email } = claims;
  // The app keeps its session when the company begins anew; whoever joined with an address then joins again.
  return state.findMember(number) ?? state.enrol(email, getNames(claims), number);
}

export const readMember = (context: Context, company: Company): Member | undefined =>
  recognizeMember(readToken(context), company);
