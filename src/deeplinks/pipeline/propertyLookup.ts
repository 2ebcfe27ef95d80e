/*
 * Finds hotels by their web page: one request asks for the id behind a full address, the other
 * searches by a part of the page's path. The first logs a failure and gives undefined, so that a
 * caller can go on to the second, which catches nothing itself. Both hand on the caller's signal.
 */
import { asFilledText, asRecords, getIn } from '@/content/records';
import { logFailure } from '@/services/http/logFailure';
import { apiClient } from '@/services/http/registry';
import { getHotelCollectionEndpoint } from '@/services/search/hotelCollection';
import { postGraphQuery } from '@/services/search/postGraphQuery';

const propertyIdEndpoint = '/bin/getPropertyIdService';

/** The id of the hotel whose page an address shows. */
export async function fetchPropertyIdFromAEM(url: URL, signal: AbortSignal): Promise<string | undefined> {
  // Only the query is cut out; an address without one stays as it is.
  const page = url.href.replace(url.search, '');
  try {
    const answer = await apiClient.get(`${propertyIdEndpoint}?urlPath=${encodeURIComponent(page)}`, { signal });
    return asFilledText(getIn(answer.data, 'propertyId'));
  } catch (failure) {
    logFailure('Error fetching property ID from AEM:', failure);
    return undefined;
  }
}

interface PropertyPage {
  propertyId: string;
  /** As "calvenly/orlando-florida/calvenly-orlando-center/overview". */
  uniqueUrl: string;
}

const query = `query sample($searchParameters: SearchParameters) {
  version
  searchProperties(searchParameters: $searchParameters) { totalCount properties { propertyId uniqueUrl } }
}`;

/** Hotels whose page's path holds the text. */
export async function fetchPropertiesFromGraphQL(uniqueSubUrl: string, signal: AbortSignal): Promise<PropertyPage[]> {
  // One request without paging: hotels after the first 10,000 are not seen.
  const searchParameters = { language: 'en-us', limit: 10_000, offset: 0, uniqueSubUrl };
  const answer = await postGraphQuery(getHotelCollectionEndpoint, { query, searchParameters }, { signal });
  return asRecords<PropertyPage>(getIn(answer, 'data', 'searchProperties', 'properties'));
}
