import type { ProfileForm, UserProfile } from '@/api/types/profile';
import { sameSession } from '@/common/session';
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

/** What the screens can change. The name is the server's own. */
export type ProfileChanges = Omit<ProfileForm, 'name'>;

const heldProfile = () => store.getState().userProfileData.data;

let lastChange: Promise<unknown> = Promise.resolve();

/** The server takes the whole profile each time, so two changes at once would undo each other. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result | undefined> {
  const isCurrent = sameSession();
  const result = lastChange.then(() => (isCurrent() ? change() : undefined));
  lastChange = result.catch(() => undefined);
  return result;
}

/** Whoever shows the user's picture without the profile. */
function passOnPicture(profileImageUrl: string | undefined) {
  const { authState, familyData } = store.getState();
  if (!authState.userDetails || !profileImageUrl || profileImageUrl === authState.userDetails.profileImageUrl) return;
  store.dispatch(authAction.setUserDetails({ ...authState.userDetails, profileImageUrl }));
  if (familyData.data) store.dispatch(fetchFamilyData());
}

/**
 * The next change builds on what the store holds after this one: the server's record or, when that doesn't come, the old
 * one with what was sent. True if it came.
 */
async function reload(changed: UserProfile | null) {
  const isCurrent = sameSession();
  const reply = await store.dispatch(fetchUserProfileData());
  if (!isCurrent()) return false;
  const fresh = reply?.status === 200 ? reply.data.data : null;
  const record = fresh ?? changed;
  if (record) store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  return !!fresh;
}

const formOf = (record: UserProfile, changes: ProfileChanges): ProfileForm => ({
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
  ...changes,
});

/**
 * Changes a part of the profile and tells the user how it went. Without a record to build on it sends nothing. It never
 * rejects.
 */
export async function saveProfile(changes: ProfileChanges) {
  const outcome = await inTurn(async () => {
    const isCurrent = sameSession();
    if (!heldProfile()) await store.dispatch(fetchUserProfileData());
    const record = heldProfile();
    if (!isCurrent()) return undefined;
    if (!record) return showNotSaved();
    const reply = await store.dispatch(updateUserProfile(formOf(record, changes)));
    if (reply?.status !== 200 || !isCurrent()) return undefined;
    const isReloaded = await reload({ ...record, ...changes });
    if (isCurrent()) passOnPicture(heldProfile()?.profileImageUrl);
    return { isReloaded };
  });
  return { isSaved: !!outcome, isReloaded: !!outcome?.isReloaded };
}

/** Stores a photo as the user's picture, tells how it went, and gives its address. `form` holds "profilePic". */
export const savePicture = (form: FormData) =>
  inTurn(async () => {
    const isCurrent = sameSession();
    const reply = await store.dispatch(uploadImage(form));
    const profileImageUrl = reply?.status === 200 ? reply.data.data?.profileImageUrl : undefined;
    if (!profileImageUrl || !isCurrent()) return undefined;
    const record = heldProfile();
    await reload(record && { ...record, profileImageUrl });
    if (isCurrent()) passOnPicture(profileImageUrl);
    return profileImageUrl;
  });
