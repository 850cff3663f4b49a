/*
 * Keeps an account's profile and support requests; a new one knows just the mobile number.
 */
import type { SupportRequest, UserProfile } from '../../src/api/types/profile';

export interface ProfileState {
  profile: UserProfile;
  supportRequests: (SupportRequest & { id: number })[];
}

export const profile = (mobileNumber: string): ProfileState => ({ profile: { mobileNumber }, supportRequests: [] });
