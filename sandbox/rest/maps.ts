/*
 * Stands in for a map service, answering place search, place details and reverse geocoding from a
 * built-in list of landmarks and an address lookup. A suggestion carries an id, which the details
 * route then exchanges for coordinates. Field names differ between routes because each follows its
 * own API's shape.
 */
import { Router } from 'express';
import { type Area, json } from '../http/area';
import { addressAt, LANDMARKS, type Landmark, searchLandmarks } from '../shop/landmarks';
import { notFound } from '../shop/ShopError';
import { textOf } from './query';

const toSuggestion = ({ id, name, area }: Landmark) => ({
  placePrediction: {
    placeId: id,
    structuredFormat: { mainText: { text: name }, secondaryText: { text: area } },
  },
});

/** The place search and the reverse geocoder. Any key is accepted. */
export const mapsArea: Area = {
  routes: Router()
    .post(
      '/places/v1/places\\:autocomplete',
      json(({ body }) => ({ suggestions: searchLandmarks(String(body?.input ?? '')).map(toSuggestion) })),
    )
    .get(
      '/places/v1/places/:id',
      json(({ params }) => {
        const landmark = LANDMARKS.find(({ id }) => id === params.id);
        // An id must match exactly; anything else is an error, unlike a search, which can simply
        // return no suggestions.
        if (!landmark) throw notFound('No such place');
        return { location: { latitude: landmark.latitude, longitude: landmark.longitude } };
      }),
    )
    .get(
      '/places/maps/api/geocode/json',
      json(({ query }) => {
        // "-6.2,106.8" splits into latitude, then longitude. Without a comma the longitude is
        // undefined and becomes NaN below.
        const [latitude, longitude] = textOf(query, 'latlng').split(',');
        const address = addressAt(Number(latitude), Number(longitude));
        // Finding nothing is a normal answer with its own status, not an error.
        if (!address) return { status: 'ZERO_RESULTS', results: [] };
        // An address without a postal code still counts as found, with an empty component list.
        const components = address.postalCode
          ? [{ long_name: address.postalCode, types: ['postal_code'] }]
          : [];
        return {
          status: 'OK',
          results: [{ formatted_address: address.text, address_components: components }],
        };
      }),
    ),
};
