import { getUserProfileData, imageUpload, updateUser } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { ProfileForm, UserProfile } from '@/api/types/profile';
import { authAction, store, userProfileActions } from '..';
import { savePicture, saveProfile } from './profile';
import { resetStore } from './resetStore';

jest.mock('@/api/appNotification');
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  getUserProfileData: jest.fn(),
  imageUpload: jest.fn(),
  updateUser: jest.fn(),
}));

const record: UserProfile = {
  fullName: 'Asha Rao',
  dob: '05/03/1990',
  pincode: 560001,
  mobileNumber: '9845010001',
  alternateMobileNumber: '9845010002',
  alternateEmailAddress: 'asha@work.example',
  profileImageUrl: 'old.svg',
};
const reply = (data: unknown, status = 200) => ({ status, data: { status: 1, message: '', data } }) as never;
const failure = { message: 'Network Error' } as never;
const sent = () => jest.mocked(updateUser).mock.calls.map(([form]) => form);

/** The server's own record, which every update replaces. */
let served: UserProfile;

beforeEach(() => {
  jest.resetAllMocks();
  resetStore();
  served = record;
  jest.mocked(getUserProfileData).mockImplementation(async () => reply(served));
  jest.mocked(updateUser).mockImplementation(async ({ name, ...form }: ProfileForm) => {
    served = { mobileNumber: served.mobileNumber, fullName: name, ...form };
    return reply('Saved');
  });
});

test('changes made at once follow each other, and none undoes another', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  store.dispatch(authAction.setUserDetails({ fullName: 'Asha Rao', profileImageUrl: 'old.svg' }));
  jest.mocked(imageUpload).mockImplementation(async () => {
    served = { ...served, profileImageUrl: 'photo.png' };
    return reply({ profileImageUrl: 'photo.png' });
  });
  await Promise.all([
    savePicture(new FormData()),
    saveProfile({ alternateMobileNumber: '' }),
    saveProfile({ alternateEmailAddress: '' }),
    saveProfile({ annualIncome: '5-10 lakhs' }),
  ]);
  expect(served).toEqual({
    ...record,
    alternateMobileNumber: '',
    alternateEmailAddress: '',
    annualIncome: '5-10 lakhs',
    profileImageUrl: 'photo.png',
  });
  expect(store.getState().authState.userDetails?.profileImageUrl).toBe('photo.png');
});

test('builds on what was sent when the record does not come back', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  jest.mocked(getUserProfileData).mockResolvedValue(failure);
  await expect(saveProfile({ alternateMobileNumber: '' })).resolves.toEqual({ isSaved: true, isReloaded: false });
  await saveProfile({ gender: 'Female' });
  expect(sent()[1]).toMatchObject({ name: 'Asha Rao', alternateMobileNumber: '', gender: 'Female', pincode: 560001 });
});

test('loads a missing record first, and sends nothing without one', async () => {
  jest.mocked(getUserProfileData).mockResolvedValueOnce(failure);
  await expect(saveProfile({ gender: 'Female' })).resolves.toEqual({ isSaved: false, isReloaded: false });
  expect(sent()).toEqual([]);
  expect(appNotification).toHaveBeenCalledWith('error', 'Failed to update user', 'Failure');

  await saveProfile({ gender: 'Female' });
  expect(served).toEqual({ ...record, gender: 'Female' });
});

test('what waits in an ended session is never sent', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  const waiting = [saveProfile({ gender: 'Female' }), saveProfile({ gender: 'Male' })];
  resetStore();
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess({ fullName: 'Somebody Else' }));
  await Promise.all(waiting);
  expect(sent()).toEqual([]);
  expect(store.getState().userProfileData.data?.fullName).toBe('Somebody Else');
});
