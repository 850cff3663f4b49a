import { push } from './push';
import { type Attributes, analyticsService, attribution, engagement } from './services';

/** Logs an event at the engagement service. */
export function callTrackEvent(name: string, attributes?: Attributes) {
  engagement.track(name, attributes);
}

/** Logs an event at the attribution service. */
export function callAFLogEvent(name: string, values: Attributes = {}) {
  attribution.logEvent(name, values);
}

/** Logs an event at the analytics service, which has its own events for signing in and up. Needs no `await`. */
export async function callFirebaseEvent(name: string, parameters?: Attributes) {
  try {
    if (name === 'fb_signin') await analyticsService.logLogin(parameters);
    else if (name === 'fb_signup') await analyticsService.logSignUp(parameters);
    else await analyticsService.logEvent(name, parameters);
  } catch {
    // An event that the service refuses is lost. The user must not notice.
  }
}

const { user } = engagement;

/** The attributes for which the engagement service has functions of their own. */
const setters: Record<string, (value: unknown) => void> = {
  email: user.setEmail,
  dob: user.setBirthDate,
  mobile(value) {
    user.setPhone(value);
    user.setOptIn('whatsapp', true);
  },
  gender: user.setGender,
  firstName: user.setFirstName,
  lastName: user.setLastName,
  login(value) {
    if (typeof value !== 'string') return;
    user.login(value);
    attribution.setCustomerUserId(value);
  },
  logout: user.logout,
  notification(value) {
    if (typeof value === 'boolean') push.setOptIn(value);
  },
};

/** Fills the user's profile at the engagement service. */
export function setUserAttribute(name: string, value?: unknown) {
  try {
    if (Object.hasOwn(setters, name)) setters[name]?.(value);
    else user.setAttribute(name, value || '');
  } catch {
    // A refused attribute is lost, as a refused event is.
  }
}
