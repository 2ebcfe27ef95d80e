import { toPlainText } from '@/content/markup/toPlainText';
import { asText } from '@/content/records';
import type { DealContent, RichText } from '@/content/types';
import { listVisibleDeals } from '@/screens/offers/shared/offersDeals';

/* What editors write of partners' offers, made fit for cards and links. */

/** The text without the markup that editors leave in it. Some texts come in HTML alone. */
export const plaintext = (field?: RichText | null): string =>
  toPlainText(field?.plaintext?.trim() ?? field?.html ?? '');

/** The ampersand first: addresses are often escaped twice. */
const ENTITIES = [
  ['&amp;', '&'],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&quot;', '"'],
  ['&#39;', "'"],
] as const;

export const decodeHtmlEntities = (text: string): string =>
  ENTITIES.reduce((decoded, [entity, character]) => decoded.replaceAll(entity, character), text);

export const normalizePartnerUrl = (text?: string | null): string | undefined =>
  decodeHtmlEntities(text?.trim() ?? '') || undefined;

/** The address in a text that may say something before it. */
export function extractHttpUrl(text?: string | null): string | null {
  const start = text?.indexOf('http') ?? -1;
  return text && start >= 0 ? text.slice(start) : null;
}

/** Where a deal's own button leads. */
export const getButtonUrl = ({ buttonCtaUrl, buttonCtaPath }: DealContent): string =>
  buttonCtaUrl?.trim() || asText(buttonCtaPath)?.trim() || '';

export interface ShownDeal {
  /** In the answer. */
  place: string;
  title: string;
  content: DealContent;
}

/** The deals that editors let show, in their order. */
export const listShownDeals = (answer: unknown): ShownDeal[] =>
  listVisibleDeals(answer).flatMap(({ deal: { title, dealPath }, place }) =>
    dealPath ? [{ place, title: title?.trim() ?? '', content: dealPath }] : [],
  );
