import { at } from '../address';
import { get } from '../endpointClients';
import type { NearbyPlace, PlaceDetails, PlaceSuggestion, PositionDetails } from '../types/maps';

export const getNearbyMaps = (lat: number, lng: number, placeType: string, keyword?: string) =>
  get<NearbyPlace[]>('searchNearbyPlaces', '/searchNearbyPlaces', {
    params: { lat, lng, placeType, keyword: keyword || undefined },
  });

export const locDetails = (lat: number, lng: number) =>
  get<PositionDetails>('searchNearbyPlaces', at`/locationDetails?lat=${lat}&lng=${lng}`);

export const autocompleteLoction = (text: string) =>
  get<PlaceSuggestion[]>('searchNearbyPlaces', at`/autocomplete?searchQuery=${text}`);

export const getLocationDetails = (placeId: string) =>
  get<PlaceDetails>('searchNearbyPlaces', at`/fetchPlaceDetails?placeId=${placeId}`);
