import { getIn, isRecord, type UnknownRecord } from '@/content/records';
import type { PropositionItem } from '@/platform/experiencePlatform/types';
import { dropNulls } from '@/services/http/dropNulls';

import type { AJOData } from './journeyOffer';

const acceptedSchemas: readonly unknown[] = [
  'https://ns.adobe.com/personalization/json-content-item',
  'https://ns.adobe.com/personalization/html-content-item',
  'application/vnd.adobe.target+json',
  'application/json',
];

function parseText(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (failure) {
    console.warn('useAJO: failed to parse proposition content', failure);
    return null;
  }
}

/** What an item of the experience platform says, if it is of a kind that the app reads. */
export function parseItemContent({ schema, data, content }: PropositionItem): UnknownRecord | null {
  if (!acceptedSchemas.includes(schema)) return null;
  const payload = data ?? content;
  const value = getIn(payload, 'content') ?? payload;
  const parsed = dropNulls(typeof value === 'string' ? parseText(value) : value);
  return typeof parsed === 'object' ? (parsed as UnknownRecord | null) : null;
}

export const toAJOData = (raw: UnknownRecord): AJOData => ({
  raw,
  offer: raw.offers ?? raw.offer ?? null,
});

/** An offer that has its words on the content platform, with the values that speak to one guest. */
export interface FragmentReference {
  offerDetails: { contentFragmentLocation: string };
  profilePersonalizationDetails?: Record<string, string>;
}

export function findFragmentReference(raw: UnknownRecord): FragmentReference | undefined {
  const [offer] = [raw.offers, raw.offer].flat().filter(isRecord);
  const location = getIn(offer, 'offerDetails', 'contentFragmentLocation');
  return location ? (offer as unknown as FragmentReference) : undefined;
}
