import type { Context } from 'hono';

import type { Company } from './company';
import { decodeToken, type Claims } from './tokens';
import type { Member } from './world/members';

export type Fields = { [name: string]: unknown };

const isRecord = (value: unknown): value is Fields =>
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

/** The language in which the guest reads; the app tells it with every request. */
export function readLanguage(context: Context): string {
  const [, language = ''] = /"language":"([^"]+)"/.exec(readCookie(context, 'loglocale') ?? '') ?? [];
  return language;
}

const getNames = ({ given_name, family_name }: Claims) => ({ firstName: given_name, lastName: family_name });

export function readMember(context: Context, { state }: Company): Member | undefined {
  const bearer = /^Bearer\s+(.+)$/i.exec(context.req.header('Authorization') ?? '')?.[1];
  const claims = decodeToken(bearer ?? readCookie(context, 'access_token') ?? '');
  if (!claims) return undefined;
  // The app keeps its session when the company begins anew; whoever joined with an address then joins again.
  return state.findMember(claims.membership_number) ?? state.enrol(claims.email, getNames(claims));
}
