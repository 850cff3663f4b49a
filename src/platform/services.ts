import { installationId } from './installationId';

/**
 * The three services that log what the user does. The app has no account with any of them yet, so each is a small
 * adapter that only records its events. To use an account, change this file alone.
 */
export type ServiceName = 'engagement' | 'attribution' | 'analytics';
export type Attributes = Record<string, unknown>;

export interface ServiceEvent {
  service: ServiceName;
  name: string;
  attributes: Attributes;
}

/** Only the newest events are kept, as an app may run for days. */
const KEPT = 5000;

export const events: ServiceEvent[] = [];

function record(service: ServiceName, name: string, attributes: Attributes = {}) {
  events.push({ service, name, attributes });
  if (events.length > KEPT) events.splice(0, events.length - KEPT);
}

const logEngagement = (name: string, attributes?: Attributes) => record('engagement', name, attributes);

export const engagement = {
  track: (name: string, attributes?: Attributes) => logEngagement(name, attributes),
  user: {
    login: (id: string) => logEngagement('user login', { id }),
    logout: () => logEngagement('user logout'),
    setEmail: (email: unknown) => logEngagement('user email', { email }),
    /** In the form "YYYY-MM-DD". */
    setBirthDate: (birthDate: unknown) => logEngagement('user birth date', { birthDate }),
    setPhone: (phone: unknown) => logEngagement('user phone', { phone }),
    setGender: (gender: unknown) => logEngagement('user gender', { gender }),
    setFirstName: (firstName: unknown) => logEngagement('user first name', { firstName }),
    setLastName: (lastName: unknown) => logEngagement('user last name', { lastName }),
    setOptIn: (channel: 'whatsapp', isOn: boolean) => logEngagement('user opt-in', { channel, isOn }),
    setPushOptIn: (isOn: boolean) => logEngagement('push opt-in', { isOn }),
    setAttribute: (name: string, value: unknown) => logEngagement('user attribute', { [name]: value }),
  },
};

export interface AttributionOptions {
  isDebug: boolean;
  devKey: string;
  appId: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  /** Seconds to wait for the answer to iOS's tracking question. */
  timeToWaitForATTUserAuthorization: number;
  manualStart: boolean;
}

export const attribution = {
  start: (options: AttributionOptions) => record('attribution', 'start', { ...options }),
  logEvent: (name: string, values: Attributes) => record('attribution', name, values),
  setCustomerUserId: (id: string) => record('attribution', 'customer user id', { id }),
  /** This installation, as the service knows it. */
  getId: () => installationId('attribution'),
};

export const analyticsService = {
  logLogin: async (parameters?: Attributes) => record('analytics', 'login', parameters),
  logSignUp: async (parameters?: Attributes) => record('analytics', 'sign_up', parameters),
  logEvent: async (name: string, parameters?: Attributes) => record('analytics', name, parameters),
  /** This installation, as the service knows it. */
  getAppInstanceId: () => installationId('analytics'),
};
