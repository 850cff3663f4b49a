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

/** An upload that ends when the returned function is called. */
function uploadSlowly() {
  let arrive = () => {};
  jest.mocked(imageUpload).mockReturnValue(
    new Promise((resolve) => {
      arrive = () => {
        served = { ...served, profileImageUrl: 'photo.png' };
        resolve(reply({ profileImageUrl: 'photo.png' }));
      };
    }),
  );
  return () => arrive();
}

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

test('lays only the change over what the server has by now, and sends nothing without that', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  served = { ...record, maritalStatus: 'Divorced', alternateMobileNumber: '9845010003' };
  jest.mocked(getUserProfileData).mockResolvedValueOnce(failure);
  await expect(saveProfile({ gender: 'Female' })).resolves.toEqual({ isSaved: false, isReloaded: false });
  expect(sent()).toEqual([]);
  expect(appNotification).toHaveBeenCalledWith('error', 'Failed to update user', 'Failure');

  jest.mocked(getUserProfileData).mockResolvedValueOnce(reply(served)).mockResolvedValueOnce(failure);
  await expect(saveProfile({ gender: 'Female' })).resolves.toEqual({ isSaved: true, isReloaded: false });
  expect(served).toMatchObject({ maritalStatus: 'Divorced', alternateMobileNumber: '9845010003', gender: 'Female' });
  expect(store.getState().userProfileData.data).toMatchObject({ maritalStatus: 'Divorced', gender: 'Female' });
});

test('a photo that hangs holds no change up, and a change that was under way does not undo it', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  const arrive = uploadSlowly();
  const photo = savePicture(new FormData());
  await saveProfile({ annualIncome: '5-10 lakhs' });
  expect(served.annualIncome).toBe('5-10 lakhs');

  // The photo arrives between the load of the record and the save that builds on it.
  jest.mocked(getUserProfileData).mockImplementationOnce(async () => {
    const before = served;
    arrive();
    return reply(before);
  });
  await saveProfile({ gender: 'Female' });
  await photo;
  await saveProfile({ maritalStatus: 'Married' });
  expect(served).toMatchObject({ profileImageUrl: 'photo.png', gender: 'Female', maritalStatus: 'Married' });
});

test('a photo that arrives late gives way to the picture that was chosen since', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  const arrive = uploadSlowly();
  const photo = savePicture(new FormData());
  await saveProfile({ profileImageUrl: 'avatar.svg' });
  arrive();
  await photo;
  await saveProfile({ gender: 'Female' });
  expect(served).toMatchObject({ profileImageUrl: 'avatar.svg', gender: 'Female' });
});

test('a change whose answer was lost is shown, so that the user can take it back', async () => {
  store.dispatch(userProfileActions.fetchUserProfileDataSuccess(record));
  jest.mocked(updateUser).mockImplementationOnce(async () => {
    served = { ...served, maritalStatus: 'Divorced' };
    return failure;
  });
  expect(await saveProfile({ maritalStatus: 'Divorced' })).toMatchObject({ isSaved: false });
  expect(store.getState().userProfileData.data?.maritalStatus).toBe('Divorced');
});
