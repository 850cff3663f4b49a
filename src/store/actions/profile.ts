import type { ProfileForm, UserProfile } from '@/api/types/profile';
import { latest } from '@/common/session';
import { turns } from '@/common/turns';
import {
  authAction,
  fetchFamilyData,
  fetchUserProfileData,
  showNotSaved,
  store,
  updateUserProfile,
  uploadImage,
  userProfileActions,
} from '..';
import { hotLeadAction } from '../slices/leads';

/** The fields that the user can change. The name isn't one of them. */
export type ProfileChanges = Omit<ProfileForm, 'name'>;

/** Each save sends the whole profile, so two saves at once would undo each other. */
const inTurn = turns('profile');

/** The server's present record, which another phone may have changed. Undefined if it doesn't load. */
async function load() {
  const reply = await store.dispatch(fetchUserProfileData());
  return reply?.status === 200 ? reply.data.data : undefined;
}

const keep = (record: UserProfile) => store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));

/** Puts the new picture into the two other places of the store that hold it. */
function passOnPicture(profileImageUrl: string | undefined) {
  const { authState, familyData } = store.getState();
  if (!authState.userDetails || !profileImageUrl || profileImageUrl === authState.userDetails.profileImageUrl) return;
  store.dispatch(authAction.setUserDetails({ ...authState.userDetails, profileImageUrl }));
  if (familyData.data) store.dispatch(fetchFamilyData());
}

const formOf = (record: UserProfile): ProfileForm => ({
  name: record.fullName || '',
  gender: record.gender,
  dob: record.dob,
  annualIncome: record.annualIncome,
  maritalStatus: record.maritalStatus,
  pincode: record.pincode,
  city: record.city,
  state: record.state,
  alternateMobileNumber: record.alternateMobileNumber,
  alternateEmailAddress: record.alternateEmailAddress,
  profileImageUrl: record.profileImageUrl,
});

async function change(changes: ProfileChanges) {
  const record = await load();
  if (!record) return showNotSaved();
  const reply = await store.dispatch(updateUserProfile({ ...formOf(record), ...changes }));
  // After a failure too: the server may have saved the change all the same, and the user has to see that.
  const saved = await load();
  const isSaved = reply?.status === 200;
  const shown = saved ?? { ...record, ...(isSaved && changes) };
  keep(shown);
  // The forms for an offer are filled in from the profile.
  store.dispatch(hotLeadAction.stateChange({ lastUserPrefillDataUpdated: 0 }));
  if (!isSaved) return undefined;
  passOnPicture(shown.profileImageUrl);
  return { isReloaded: !!saved };
}

/** While a photo uploads, the user may choose another picture. */
const choosePicture = latest();

/**
 * Changes some fields of the profile, and shows the outcome. The changes are laid over the server's present record; if
 * that doesn't load, nothing is sent. Never rejects.
 */
export async function saveProfile(changes: ProfileChanges) {
  if (changes.profileImageUrl !== undefined) choosePicture();
  const outcome = await inTurn(() => change(changes));
  return { isSaved: !!outcome, isReloaded: !!outcome?.isReloaded };
}

/**
 * Uploads the photo in "profilePic" as the user's picture, shows the outcome, and resolves with the picture's address.
 */
export async function savePicture(form: FormData) {
  const isLatest = choosePicture();
  const before = store.getState().userProfileData.data?.profileImageUrl;
  const reply = await store.dispatch(uploadImage(form));
  const profileImageUrl = reply?.status === 200 ? reply.data.data?.profileImageUrl : undefined;
  if (!profileImageUrl) return undefined;
  if (!isLatest()) {
    // The upload has replaced the picture that the user has chosen since, so that one is saved again.
    void inTurn(() => change({ profileImageUrl: store.getState().userProfileData.data?.profileImageUrl }));
    return undefined;
  }
  const record = store.getState().userProfileData.data;
  if (record) keep({ ...record, profileImageUrl });
  passOnPicture(profileImageUrl);
  void inTurn(async () => {
    const stored = await load();
    // A save at the same time may have sent the earlier picture with the rest of the profile.
    if (stored && stored.profileImageUrl === before) await change({ profileImageUrl });
  });
  return profileImageUrl;
}
