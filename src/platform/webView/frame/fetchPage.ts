import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

import type { WebViewSource } from '../types';

export interface FetchedPage {
  url: string;
  /** Absent for what the frame must load by itself: pages of other origins, and files that are no pages. */
  html?: string;
  statusCode?: number;
}

type Address = Extract<WebViewSource, { uri: string }>;

/** Browsers let the app read pages of the local company only. */
export async function fetchPage({ uri, method, headers, body }: Address): Promise<FetchedPage> {
  if (!uri) return { url: '', html: '' };
  if (new URL(uri).origin !== new URL(getLocalCompanyAddress()).origin) {
    if (method === 'POST') throw new Error('A browser cannot send a form to this origin from within the app');
    return { url: uri };
  }
  const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
  const answer = await fetch(uri, {
    method,
    body,
    headers: { ...(body === undefined ? {} : form), ...headers, Accept: 'text/html' },
  });
  const url = answer.url || uri;
  if (!answer.headers.get('Content-Type')?.includes('html')) return { url, statusCode: answer.status };
  return { url, html: await answer.text(), statusCode: answer.status };
}
