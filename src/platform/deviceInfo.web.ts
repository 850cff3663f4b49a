import { phone } from './browserPhone';
import type { DeviceInfo } from './deviceInfo';

export const deviceInfo: DeviceInfo = {
  buildId: 'BROWSER',
  deviceName: 'Browser',
  manufacturer: 'Vantiro',
  brand: 'Vantiro',
  buildNumber: '63',
  osName: 'Android',
  osVersion: '14',
  hasNotch: false,
  deviceType: 'Handset',
  isTablet: false,
  get apiLevel() {
    return phone.apiLevel;
  },
  userAgent: async () => navigator.userAgent,
  ipAddress: async () => phone.ipAddress,
  macAddress: async () => '',
  fingerprint: async () => '',
};
