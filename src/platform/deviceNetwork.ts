import { deviceInfo } from './deviceInfo';

/** What a payment sends about the phone. An empty text stands for what the phone doesn't give. */
export const {
  ipAddress: getIpAddressUtil,
  userAgent: getUserAgentUtil,
  macAddress: getMacAddressUtil,
  fingerprint: getFingerprintUtil,
} = deviceInfo;
