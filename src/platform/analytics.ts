import { push } from './push';
import { type Attributes, analyticsService, attribution, engagement } from './services';

/** Tells the engagement service what the user does. */
export function callTrackEvent(name: string, attributes?: Attributes) {
  engagement.track(name, attributes);
}

/** Tells the attribution service. */
export function callAFLogEvent(name: string, values: Attributes = {}) {
  attribution.logEvent(name, values);
}

/** Tells the analytics service, which has events of its own for signing in and up. Nobody waits for it. */
export async function callFirebaseEvent(name: string, parameters?: Attributes) {
  try {
    if (name === 'fb_signin') await analyticsService.logLogin(parameters);
    else if (name === 'fb_signup') await analyticsService.logSignUp(parameters);
    else await analyticsService.logEvent(name, parameters);
  } catch {
    // What the service doesn't take is lost; the user must not notice.
  }
}

const { user } = engagement;

/** The attributes that the engagement service has a place of its own for. */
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
    // As above.
  }
}
