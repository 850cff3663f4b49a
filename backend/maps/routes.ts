import { plain } from '../http';

export const maps = [
  plain('GET', '/third-party/vantiro/map/autocomplete', { query: ['searchQuery'] }),
  plain('GET', '/third-party/vantiro/map/fetchPlaceDetails', { query: ['placeId'] }),
  plain('GET', '/third-party/vantiro/map/locationDetails', { query: ['lat', 'lng'] }),
  plain('GET', '/third-party/vantiro/map/searchNearbyPlaces', { query: ['lat', 'lng', 'placeType'] }),
];
