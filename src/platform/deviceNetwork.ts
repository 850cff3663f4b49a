import { deviceInfo } from './deviceInfo';

/** What a payment tells of the phone that it is made on; an empty text where the phone doesn't say. */
export const {
  ipAddress: getIpAddressUtil,
  userAgent: getUserAgentUtil,
  macAddress: getMacAddressUtil,
  fingerprint: getFingerprintUtil,
} = deviceInfo;
