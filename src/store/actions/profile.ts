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

/** What the screens can change. The name is the server's own. */
export type ProfileChanges = Omit<ProfileForm, 'name'>;

/** The server takes the whole profile each time, so two changes at once would undo each other. */
const inTurn = turns();

/** The record as the server has it now, where another phone may have changed it; nothing if it can't be had. */
async function load() {
  const reply = await store.dispatch(fetchUserProfileData());
  return reply?.status === 200 ? reply.data.data : undefined;
}

const keep = (record: UserProfile) => store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));

/** Whoever shows the user's picture without the profile. */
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
  // After a failure too: the server may have done it all the same, and the user has to see it to take it back.
  const saved = await load();
  const isSaved = reply?.status === 200;
  const shown = saved ?? { ...record, ...(isSaved && changes) };
  keep(shown);
  // Requests for an offer begin with what the profile holds.
  store.dispatch(hotLeadAction.stateChange({ lastUserPrefillDataUpdated: 0 }));
  if (!isSaved) return undefined;
  passOnPicture(shown.profileImageUrl);
  return { isReloaded: !!saved };
}

/** A photo takes its time on the way, and the user may choose another picture meanwhile. */
const choosePicture = latest();

/**
 * Changes a part of the profile and tells the user how it went. It lays the changes over the server's own record, and
 * sends nothing without that. It never rejects.
 */
export async function saveProfile(changes: ProfileChanges) {
  if (changes.profileImageUrl !== undefined) choosePicture();
  const outcome = await inTurn(() => change(changes));
  return { isSaved: !!outcome, isReloaded: !!outcome?.isReloaded };
}

/** Stores a photo as the user's picture, tells how it went, and gives its address. `form` holds "profilePic". */
export async function savePicture(form: FormData) {
  const isLatest = choosePicture();
  const before = store.getState().userProfileData.data?.profileImageUrl;
  const reply = await store.dispatch(uploadImage(form));
  const profileImageUrl = reply?.status === 200 ? reply.data.data?.profileImageUrl : undefined;
  if (!profileImageUrl) return undefined;
  if (!isLatest()) {
    // The server has put it in the place of the one that was chosen since.
    void inTurn(() => change({ profileImageUrl: store.getState().userProfileData.data?.profileImageUrl }));
    return undefined;
  }
  const record = store.getState().userProfileData.data;
  if (record) keep({ ...record, profileImageUrl });
  passOnPicture(profileImageUrl);
  void inTurn(async () => {
    const stored = await load();
    // A change that was under way meanwhile has sent the earlier picture with the rest of the profile.
    if (stored && stored.profileImageUrl === before) await change({ profileImageUrl });
  });
  return profileImageUrl;
}
