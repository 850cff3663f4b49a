import { settings } from '@/common/settings';
import { deviceInfo } from '@/platform/deviceInfo';
import type { Values } from './address';

/** The default device record, for clients that don't send the whole one. */
export const unknownDevice = { application_version_number: settings.appVersion };

export const deviceRecord = (withNotch = true): Values => ({
  build_id: deviceInfo.buildId,
  device_name: deviceInfo.deviceName,
  manufacturer: deviceInfo.manufacturer,
  brand: deviceInfo.brand,
  build_number: deviceInfo.buildNumber,
  os_version: deviceInfo.osVersion,
  ...(withNotch && { hasNotch: deviceInfo.hasNotch }),
  device_type: deviceInfo.deviceType,
  os_name: deviceInfo.osName,
  application_version_code: settings.appVersionCode,
  application_version_number: settings.appVersion,
});

/** JSON for a header. Only ASCII is safe there, and the names of phones may be in any script. */
export const headerJson = (record: Values) =>
  JSON.stringify(record).replace(
    /[^ -~]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
