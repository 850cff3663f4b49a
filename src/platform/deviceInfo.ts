import { nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getIpAddressAsync } from 'expo-network';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { mobileAddress } from './mobileAddress';
import { statusBar } from './statusBar';

/** A value that can't be read is an empty text. */
export interface DeviceInfo {
  buildId: string;
  deviceName: string;
  manufacturer: string;
  brand: string;
  /** The build number of the app. */
  buildNumber: string;
  osName: string;
  osVersion: string;
  hasNotch: boolean;
  deviceType: 'Handset' | 'Tablet' | 'Tv' | 'Desktop' | 'unknown';
  isTablet: boolean;
  /** Android's API level; on iOS, where no rule asks for it, it counts as the newest. */
  apiLevel: number;
  userAgent(): Promise<string>;
  ipAddress(): Promise<string>;
  macAddress(): Promise<string>;
  fingerprint(): Promise<string>;
}

const names = {
  [Device.DeviceType.PHONE]: 'Handset',
  [Device.DeviceType.TABLET]: 'Tablet',
  [Device.DeviceType.TV]: 'Tv',
  [Device.DeviceType.DESKTOP]: 'Desktop',
  [Device.DeviceType.UNKNOWN]: 'unknown',
} as const;

/** The address that the phone gives without Wi-Fi. */
const NO_ADDRESS = '0.0.0.0';

const deviceType = names[Device.deviceType ?? Device.DeviceType.UNKNOWN];
/** A plain status bar is at most this high. */
const PLAIN_BAR = Platform.OS === 'ios' ? 20 : 24;

export const deviceInfo: DeviceInfo = {
  buildId: Device.osInternalBuildId ?? '',
  deviceName: Device.deviceName ?? '',
  manufacturer: Device.manufacturer ?? '',
  brand: Device.brand ?? '',
  buildNumber: nativeBuildVersion ?? '',
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
  hasNotch: (initialWindowMetrics?.insets.top ?? statusBar.height ?? 0) > PLAIN_BAR,
  deviceType,
  isTablet: deviceType === 'Tablet',
  apiLevel: Device.platformApiLevel ?? Number.POSITIVE_INFINITY,
  userAgent: async () => (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '',
  ipAddress: async () => {
    const address = await getIpAddressAsync().catch(() => NO_ADDRESS);
    return address === NO_ADDRESS ? mobileAddress() : address;
  },
  // Phones no longer give this to apps.
  macAddress: async () => '',
  fingerprint: async () => Device.osBuildFingerprint ?? '',
};
