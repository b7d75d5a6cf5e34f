/*
 * Turns typed text into places with coordinates, and for the search list also into addresses. Both
 * exported functions start from `predictPlaces`, which looks up a coordinate for each prediction
 * that has an id.
 */
import { type GeocodedAddress, type PlacePrediction, PlacesClient, ReverseGeocoder } from '@/platform/places';
import type { Coordinates } from '@/platform/types';

interface Place extends PlacePrediction {
  coordinate: Coordinates;
}

export interface PlaceResult extends Place {
  geocode: GeocodedAddress;
}

const COUNTRY = 'id';
const LOCALE = 'id';

/**
 * `predictPlaces` fills in 0 for a missing part, so a place with either part at 0 counts as having
 * no position.
 */
const isLocated = ({ coordinate }: Place) => coordinate.latitude !== 0 && coordinate.longitude !== 0;

async function predictPlaces(text: string): Promise<Place[]> {
  const predictions = await PlacesClient.fetchPredictions(text, [COUNTRY]);
  // One failed coordinate lookup rejects the whole search, whereas a failed geocode in
  // `searchPlaces` costs just that place.
  return Promise.all(
    predictions
      .filter(({ placeID }) => placeID)
      .map(async (prediction) => {
        const { latitude = 0, longitude = 0 } = await PlacesClient.fetchCoordinate(prediction.placeID);
        return { ...prediction, coordinate: { latitude, longitude } };
      }),
  );
}

/** Where the first place of that name lies. */
export async function locateName(name: string): Promise<Coordinates | undefined> {
  const [first] = await predictPlaces(name);
  return first && isLocated(first) ? first.coordinate : undefined;
}

/** The places that an address can be pinned to: those with a position and a postal code. */
export async function searchPlaces(text: string): Promise<PlaceResult[]> {
  const places = (await predictPlaces(text)).filter(isLocated);
  const results = await Promise.all(
    places.map(async (place) => {
      const geocode = await ReverseGeocoder.geocode(place.coordinate, LOCALE).catch(() => null);
      return geocode?.postalCode ? [{ ...place, geocode }] : [];
    }),
  );
  // Each place gave a list of one or none; flattening keeps the order of the predictions.
  return results.flat();
}
