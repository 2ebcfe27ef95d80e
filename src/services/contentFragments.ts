import type { AxiosRequestConfig } from 'axios';

import { getIn, isRecord } from '@/content/records';

import { buildJsonRequestConfig } from './http/jsonRequests';
import { apiClient } from './http/registry';

export const contentFragmentsEndpoint = '/content/cq:graphql/zandoro/endpoint.json';

export interface ContentFragmentOffer {
  offerDetails: {
    /** The fragment's path on the content platform. */
    contentFragmentLocation: string;
    /** Such as "ajoContentCard". */
    modelIdentifier: string;
    /** Under this name the fragment comes back. */
    componentId: string;
    /** Those that are wanted, as a graph query writes them; all of them unless given. */
    fields?: string;
  };
  /** Fills the fragment's placeholders. */
  placeholderData: Record<string, string>;
}

export interface ContentFragmentsRequest {
  offers: ContentFragmentOffer[];
}

/** A fragment's fields by its model; for a card title, rich text, link and button. */
export type ContentFragment = Record<string, unknown>;

/** Pieces of marketing copy that offers name by their place; a name without a fragment is missing from the answer. */
export async function getContentFragments(
  request: ContentFragmentsRequest,
  options?: AxiosRequestConfig,
): Promise<Record<string, ContentFragment | undefined>> {
  const config = buildJsonRequestConfig(options);
  const { data: body } = await apiClient.post<unknown>(contentFragmentsEndpoint, request, config);
  const fragments = getIn(body, 'data') ?? body;
  return isRecord(fragments) ? Object.fromEntries(Object.entries(fragments).flatMap(readFragment)) : {};
}

/** Some fragments come inside an `item`. */
const readFragment = ([name, fragment]: [string, unknown]): [string, ContentFragment][] => {
  const fields = [getIn(fragment, 'item'), fragment].find(isRecord);
  return fields ? [[name, Object.fromEntries(Object.entries(fields).filter(isFilled))]] : [];
};

/** The platform leaves a placeholder as it is where it has no value. Nobody wants to read "Nights to {{level}}". */
const isFilled = ([, field]: [string, unknown]): boolean => !/\{\{.*?\}\}/s.test(JSON.stringify(field));
