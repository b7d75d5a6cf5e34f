/*
 * Asks web services for place suggestions, for the coordinates of a chosen place and for the
 * address at a position. `PlacesClient.initialize` stores the key and base addresses that both
 * exported objects read, so it has to run before the first request. The `placeID` of a prediction
 * is what `fetchCoordinate` takes. Every call goes through `request`, which sets the deadline and
 * rejects on an HTTP error.
 */
import type { Coordinates } from './types';

interface PlacesService {
  apiKey: string;
  placesUrl: string;
  geocoderUrl: string;
}

export interface PlacePrediction {
  placeID: string;
  primaryText: string;
  secondaryText: string;
}

export interface GeocodedAddress {
  formattedAddress: string;
  postalCode?: string;
  position: Coordinates;
}

interface PredictionsBody {
  suggestions?: {
    placePrediction?: {
      placeId: string;
      structuredFormat?: { mainText?: { text: string }; secondaryText?: { text: string } };
    };
  }[];
}

interface GeocoderBody {
  status: string;
  results: { formatted_address: string; address_components: { long_name: string; types: string[] }[] }[];
}

const TIMEOUT_MS = 10_000;

let service: PlacesService = { apiKey: '', placesUrl: '', geocoderUrl: '' };

/**
 * `Body` is the caller's word for the shape of the answer and is not checked at run time, so a
 * field that may be missing has to be optional in it.
 */
async function request<Body>(url: string, init?: RequestInit): Promise<Body> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(url, { ...init, signal: abort.signal });
    if (!response.ok) throw new Error(`The places service answered with ${response.status}`);
    // Awaited here so that the deadline covers the reading of the body too; a bare `return` would
    // clear the timer as soon as the headers are in.
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}

/** Both requests reject when they fail. */
export const PlacesClient = {
  /** Also sets up `ReverseGeocoder`. */
  initialize(settings: PlacesService) {
    service = settings;
  },

  async fetchPredictions(text: string, countries: string[]): Promise<PlacePrediction[]> {
    const { suggestions = [] } = await request<PredictionsBody>(
      `${service.placesUrl}/v1/places:autocomplete`,
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', 'X-Goog-Api-Key': service.apiKey },
        body: JSON.stringify({ input: text, includedRegionCodes: countries }),
      },
    );
    // A suggestion without a `placePrediction` becomes an empty array, which `flatMap` drops: of
    // two suggestions with one such, one is left.
    return suggestions
      .flatMap(({ placePrediction }) => placePrediction ?? [])
      .map(({ placeId, structuredFormat }) => ({
        placeID: placeId,
        primaryText: structuredFormat?.mainText?.text ?? '',
        secondaryText: structuredFormat?.secondaryText?.text ?? '',
      }));
  },

  async fetchCoordinate(placeID: string): Promise<Partial<Coordinates>> {
    const place = await request<{ location?: Partial<Coordinates> }>(
      `${service.placesUrl}/v1/places/${encodeURIComponent(placeID)}`,
      { headers: { 'X-Goog-Api-Key': service.apiKey, 'X-Goog-FieldMask': 'location' } },
    );
    return place.location ?? {};
  },
};

export const ReverseGeocoder = {
  /** The best address for a position, or null when there is none. Rejects when the request fails. */
  async geocode({ latitude, longitude }: Coordinates, locale: string): Promise<GeocodedAddress | null> {
    const query = new URLSearchParams({
      latlng: `${latitude},${longitude}`,
      language: locale,
      key: service.apiKey,
    });
    const { status, results } = await request<GeocoderBody>(
      `${service.geocoderUrl}/maps/api/geocode/json?${query}`,
    );
    // A refused key or a spent quota is answered with 200 too.
    if (status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(`The geocoder answered with ${status}`);
    const [best] = results;
    if (!best) return null;
    // The position is the one asked about, not one that the geocoder found.
    return {
      formattedAddress: best.formatted_address,
      postalCode: best.address_components.find(({ types }) => types.includes('postal_code'))?.long_name,
      position: { latitude, longitude },
    };
  },
};
