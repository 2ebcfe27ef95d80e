import type { GoogleLocationResult } from '@/services/places/types';
import {
  buildServiceError,
  getZorServiceErrorMessage,
  hasFoundNone,
  isEmptyMultiPropertySearchResponse,
} from '@/services/errors';
import { isRecord } from '@/content/records';
import type {
  MultiPropertySearchItem,
  MultiPropertySearchRequest,
  MultiPropertySearchResponse,
} from '@/services/search/types';

import type { StayDates } from '../dates/stayDates';
import { readNumber } from '../rates/readNumber';
import { propertySearchUtils } from './propertySearchUtils';

const PAGE_SIZE = 200;

type Place = Pick<GoogleLocationResult, 'formatted_address' | 'countryCode' | 'types'>;

/** The country as a whole counts too: a few miles around its middle hold nothing. */
export const isOutsideUS = ({ formatted_address, countryCode, types }: Place): boolean => {
  if (countryCode) return countryCode !== 'US' || types.includes('country');
  const address = formatted_address.trim();
  return address !== '' && !/,\s*(united states|usa)$/i.test(address);
};

interface Inputs extends StayDates {
  language: string;
  location: GoogleLocationResult;
  /** The guest's own limit, in the unit of the device's region. */
  radius?: number;
}

function chooseRadius({ location, radius }: Inputs): Pick<MultiPropertySearchRequest, 'distanceUnit' | 'radius'> {
  const usual = propertySearchUtils.getDistanceUnitAndRadius();
  if (radius !== undefined) return { ...usual, radius };
  if (!isOutsideUS(location)) return usual;
  const isCity = location.types.includes('locality');
  return { ...usual, radius: propertySearchUtils.getInternationalRadius(isCity, usual.distanceUnit) };
}

export const buildMultiPropertySearchRequest = (inputs: Inputs): MultiPropertySearchRequest => {
  const { distanceUnit, radius } = chooseRadius(inputs);
  return {
    useLimitedProperties: false,
    recordsPerPage: PAGE_SIZE,
    pageNumber: 1,
    distanceUnit,
    radius,
    language: inputs.language,
    latitude: inputs.location.lat,
    longitude: inputs.location.lng,
    checkin_date: inputs.startDate,
    checkout_date: inputs.endDate,
  };
};

/** A broken service may answer with anything, a success status included: that doesn't mean that there are no hotels. */
export function checkAnswer(answer: MultiPropertySearchResponse): MultiPropertySearchResponse {
  const isAnswer = isRecord(answer) && ('availability' in answer || hasFoundNone(answer));
  if (!isAnswer) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
  return answer;
}

/** The hotels found, nearest first. */
export function readProperties(answer: MultiPropertySearchResponse): MultiPropertySearchItem[] {
  if (isEmptyMultiPropertySearchResponse(answer) || !('availability' in answer)) return [];
  return answer.availability?.altSell?.availability ?? [];
}

/** Outside the United States the service also answers with hotels from further away. */
export const keepWithin = (properties: MultiPropertySearchItem[], radius: number): MultiPropertySearchItem[] =>
  properties.filter(({ distance }) => (readNumber(distance) ?? 0) <= radius);
