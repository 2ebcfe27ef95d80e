/** Answers of the map platform's web services, as far as the app reads them. */
export interface PlacePrediction {
  place_id: string;
  description: string;
  types?: string[];
  structured_formatting?: { main_text: string; secondary_text?: string };
  [field: string]: unknown;
}

export interface PlaceResult {
  formatted_address: string;
  geometry: { location: { lat: number; lng: number } };
  types: string[];
  address_components?: { long_name: string; short_name: string; types: string[] }[];
  place_id?: string;
  name?: string;
}

export interface PlacePredictionsResponse {
  /** "OK", "ZERO_RESULTS" or a failure. */
  status: string;
  predictions: PlacePrediction[];
}

/** Geocoding and text search. */
export interface PlaceResultsResponse {
  status: string;
  results: PlaceResult[];
}

export interface PlaceDetailsResponse {
  status: string;
  result?: PlaceResult;
}

export interface GoogleLocationResult {
  lat: number;
  lng: number;
  types: string[];
  formatted_address: string;
  countryCode?: string;
}
