/*
 * Answers the app's map requests from the places modules: suggestions for typed text, details of a
 * place or a position, and places nearby. Query values arrive as text, so both position routes
 * turn them into numbers first.
 */
import type { NearbyPlace, PlaceDetails, PlaceSuggestion, PositionDetails } from '../../src/api/types/maps';
import { get, Refusal } from '../http';
import type { Spot } from '../places/distance';
import { placeDetails, positionDetails, suggestions } from '../places/geography';
import { placesNear } from '../places/nearby';

/**
 * Latitude comes first. `positionDetails` takes the pair whole, while `placesNear` gets it spread
 * into two arguments.
 */
const spotIn = ({ lat, lng }: Record<string, string>): Spot => [Number(lat), Number(lng)];

export const maps = [
  get<PlaceSuggestion[]>(
    '/third-party/vantiro/map/autocomplete',
    ({ query: { searchQuery = '' } }) => suggestions(searchQuery),
    { query: ['searchQuery'] },
  ),
  get<PlaceDetails>(
    '/third-party/vantiro/map/fetchPlaceDetails',
    ({ query: { placeId = '' } }) => {
      // An unknown id gives nothing here and becomes a 404.
      const found = placeDetails(placeId);
      if (!found) throw new Refusal(404, 'This place does not exist.');
      return found;
    },
    { query: ['placeId'] },
  ),
  get<PositionDetails>('/third-party/vantiro/map/locationDetails', ({ query }) => positionDetails(spotIn(query)), {
    query: ['lat', 'lng'],
  }),
  get<NearbyPlace[]>(
    '/third-party/vantiro/map/searchNearbyPlaces',
    ({ query }) => placesNear(query.keyword || query.placeType || '', ...spotIn(query)),
    { query: ['lat', 'lng', 'placeType'] },
  ),
];
