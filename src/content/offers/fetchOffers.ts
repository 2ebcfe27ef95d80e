import type { UnknownRecord } from '@/content/records';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { Proposition } from '@/platform/experiencePlatform/types';
import { type ContentFragment, getContentFragments } from '@/services/contentFragments';
import { describeFailure } from '@/services/http/logFailure';
import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';
import { withOffersSurfacePrefix } from '@/store/slices/surfaceIdSlice';

import type { AJOData } from './journeyOffer';
import { findFragmentReference, parseItemContent, toAJOData } from './readProposition';

const TIME_LIMIT_MS = 30_000;
/** How long the platform is given to answer before what it holds is read. */
const UPDATE_MS = 500;

/** Asks for an offer's words on the content platform, instead of the offer itself. */
export interface FragmentOptions {
  modelIdentifier: string;
  componentId: string;
  /** As a graph query writes them. */
  fields?: string;
}

export type SurfaceContent = AJOData | ContentFragment;
export type SurfaceContents = Record<string, SurfaceContent | null>;

async function toContentFragment(
  raw: UnknownRecord,
  { fields, ...names }: FragmentOptions,
): Promise<ContentFragment | null> {
  const offer = findFragmentReference(raw);
  if (!offer) return null;
  const { contentFragmentLocation } = offer.offerDetails;
  const offerDetails = { contentFragmentLocation, ...names, ...(fields && { fields }) };
  try {
    const placeholderData = offer.profilePersonalizationDetails ?? {};
    const fragments = await getContentFragments({ offers: [{ offerDetails, placeholderData }] });
    return fragments[names.componentId] ?? null;
  } catch (failure) {
    console.warn('useAJO: failed to fetch content fragment', describeFailure(failure));
    return null;
  }
}

/** The first item that can be shown. */
async function readSurface(
  propositions: Proposition[] = [],
  options?: FragmentOptions,
): Promise<SurfaceContent | null> {
  for (const item of propositions.flatMap(({ items = [] }) => items)) {
    const raw = parseItemContent(item);
    // oxlint-disable-next-line no-await-in-loop -- the next one is only asked for when this one has nothing
    const content = raw && (options ? await toContentFragment(raw, options) : toAJOData(raw));
    if (content) return content;
  }
  return null;
}

async function fetchWithMessaging(surfaceIds: readonly string[], options?: FragmentOptions): Promise<SurfaceContents> {
  const surfaces = surfaceIds.map(withOffersSurfacePrefix);
  await Promise.resolve(); // who has just signed in is told to the platform in this same moment
  // Reading tells of a failure too.
  experiencePlatform.updatePropositions(surfaces).catch(() => undefined);
  await new Promise((resolve) => setTimeout(resolve, UPDATE_MS));
  const propositions = await experiencePlatform.getPropositions(surfaces);
  const read = async (id: string) =>
    [id, await readSurface(propositions[withOffersSurfacePrefix(id)], options)] as const;
  return Object.fromEntries(await Promise.all(surfaceIds.map(read)));
}

/** What the experience platform proposes for each surface; nothing where it has nothing to show. */
export async function fetchOffers(surfaceIds: readonly string[], options?: FragmentOptions): Promise<SurfaceContents> {
  try {
    const contents = await waitAtMost(TIME_LIMIT_MS, fetchWithMessaging(surfaceIds, options));
    if (contents !== TIMED_OUT) return contents;
    throw new Error('AJO fetch timeout');
  } catch (failure) {
    console.warn('[useAJO] fetch failed for surfaces:', surfaceIds, failure);
    throw failure instanceof Error ? failure : new Error('Failed to fetch AJO data');
  }
}
