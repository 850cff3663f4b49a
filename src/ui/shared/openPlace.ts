import type { NearbyPlace } from '@/api/types/maps';
import { settings } from '@/common/settings';
import { links } from '@/platform/links';
import { platformName } from '@/platform/platformName';

export interface OpenedPlace {
  /** Opened by the maps link; false when only "geo:" worked, or nothing. */
  isMapsLink: boolean;
  /** Set when nothing opened: the title for the host's `AlertModal`. */
  failure?: string;
}

/** Shows a place in a maps app. It never rejects and shows no message. */
export async function openPlace({ name, locationUrl }: NearbyPlace): Promise<OpenedPlace> {
  if (!locationUrl) return { isMapsLink: false, failure: 'Location URL is not available' };
  const placeId = encodeURIComponent(/cid=(\d+)/.exec(locationUrl)?.[1] ?? locationUrl);
  const words = encodeURIComponent(name);
  const mapsLink = `${settings.mapsPage}/maps/search/?api=1&query=${words}&query_place_id=${placeId}`;
  const geoLink = `geo:0,0?q=${words}(${words})&query_place_id=${placeId}`;
  const isAndroid = platformName() === 'android';
  try {
    if (await links.canOpen(mapsLink)) {
      await links.open(mapsLink);
      return { isMapsLink: true };
    }
    if (isAndroid && (await links.canOpen(geoLink))) {
      await links.open(geoLink);
      return { isMapsLink: false };
    }
    return { isMapsLink: false, failure: `Cannot open this URL: ${isAndroid ? geoLink : mapsLink}` };
  } catch (error) {
    return { isMapsLink: false, failure: `An error occurred: ${error instanceof Error ? error.message : error}` };
  }
}
