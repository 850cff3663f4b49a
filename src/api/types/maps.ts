import type { Id } from './common';

export interface NearbyPlace {
  id: Id;
  name: string;
  /** In kilometres. */
  distance?: number;
  formattedAddress?: string;
  formattedDistance?: string;
  formattedPhoneNumber?: string;
  /** A map link; it may carry "cid=" and digits. */
  locationUrl?: string;
  shareContent?: string;
  /** 1 to 5. */
  rating?: number;
}

export interface PositionDetails {
  locality?: string;
  state?: string;
  /** After its first "=" stand the latitude and the longitude, separated by a comma. */
  locationUrl?: string;
}

export interface PlaceSuggestion {
  placeId?: string;
  description: string;
  locationUrl?: string;
}

export interface PlaceDetails {
  name?: string;
  location?: { lat: number; lng: number } | null;
}
