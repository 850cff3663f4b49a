import type { DayText, Id } from './common';

/** Without a sign-in they are missing or empty. */
export interface Tokens {
  authToken?: string | null;
  /** Set from the end of the sign-up on. */
  userToken?: string | null;
}

export interface UserDetails {
  /** Missing until the sign-up is finished. */
  userToken?: string;
  fullName?: string;
  emailAddress?: string;
  dob?: DayText;
  mobileNumber?: string;
  profileImageUrl?: string;
  clientId?: Id;
  /** The address of the wellness page. */
  visitSsoUrl?: string;
  wellnessEnabled?: boolean;
  /** Where a new user without policies goes on: "Homepage" or "Journey_RA". */
  onboardingRedirectPage?: string;
  /** Only with true do the signed-in pages follow the older consent page. */
  isWhitelisted?: boolean;
}

/** The install, as the attribution and analytics services know it. */
export interface InstallIds {
  appsFlyerId?: string;
  googleAppInstanceId?: string;
}

export interface OtpCheck extends InstallIds {
  mobileNumber: string;
  otp: string;
}

export interface SignedIn {
  authToken: string;
  userDetails: UserDetails | null;
}

export interface NewUser extends InstallIds {
  mobileNumber: string;
  fullName: string;
  email?: string;
  dob?: DayText;
  consentDetails?: { syncGmail: boolean; appAuthentication: boolean };
}

/** An announced outage. The times are local, as "YYYY-MM-DDTHH:mm:ss". */
export interface DowntimeEntry {
  /** For example "bbps" for the bill payments. */
  service: string;
  startTime: string;
  endTime: string;
  content: string;
}

export interface AuthCheck {
  downtime?: DowntimeEntry[] | null;
}

export interface AppVersion {
  /** "Normal" offers an update and "Force" requires it; anything else means there is none. */
  status?: string;
  latestVersionAndroid?: string;
  latestVersionIos?: string;
}
