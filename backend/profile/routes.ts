/*
 * Answers requests about the signed-in user's details and picture, about PIN codes, and for
 * support. The handlers read and change the account they are called with, while the questions,
 * subjects and categories come from lists in other modules. Input that fails a check ends in a
 * `Refusal` with status 400, thrown before the account is touched. `keepPicture` and `placeAt` are
 * exported so that other route groups can apply the same checks.
 */
import { isDeepStrictEqual } from 'node:util';
import type {
  FrequentQuestion,
  PincodePlace,
  ProfileForm,
  StoredProfilePicture,
  SupportChoice,
  SupportRequest,
  UserProfile,
} from '../../src/api/types/profile';
import { isDay } from '../days';
import { type Call, get, post, Refusal, Reply } from '../http';
import { placeOf } from '../places/pincodes';
import { type Account, nextId } from '../state';
import { frequentQuestions } from './questions';
import { supportCategories, supportSubjects } from './support';

/**
 * The route has to list `profilePic` under `files`, because the `!` only quiets the compiler. The
 * type is tested before `keep` runs, so a refused file isn't stored.
 */
export function keepPicture({ files, keep }: Call<unknown>) {
  if (!/^image\/(png|jpe?g|webp)$/.test(files.profilePic!.type)) throw new Refusal(400, 'Choose a JPG or PNG picture.');
  return keep(files.profilePic!);
}

/**
 * Turns a failed lookup into a refusal, so callers can use the place without testing for a missing
 * one.
 */
export function placeAt(pincode: string): PincodePlace {
  const place = placeOf(pincode);
  if (!place) throw new Refusal(400, 'We do not know this PIN code.');
  return place;
}

/**
 * The fields that count towards a complete profile. Its length is the divisor in `profileOf`, so
 * adding a field lowers the percentage of users who haven't filled it in.
 */
const asked: (keyof UserProfile)[] = [
  'fullName',
  'dob',
  'gender',
  'maritalStatus',
  'annualIncome',
  'pincode',
  'emailAddress',
  'alternateMobileNumber',
  'alternateEmailAddress',
  'profileImageUrl',
];

/**
 * The percentage is worked out on reading and replaces any stored `profileStatus`. An empty string
 * counts as not filled: 7 of the 10 fields give 700 / 10, hence "70%".
 */
const profileOf = ({ profile }: Account): UserProfile => ({
  ...profile,
  profileStatus: `${(asked.filter((field) => profile[field]).length * 100) / asked.length}%`,
});

export const profile = [
  get<UserProfile>('/user/vantiro/getUserDetails', ({ account }) => profileOf(account)),

  post<string, ProfileForm>(
    '/user/vantiro/updateUser',
    ({ account, body }) => {
      if (body.dob && !isDay(body.dob)) throw new Refusal(400, 'Enter the date of birth as DD/MM/YYYY.');
      const { name, gender, dob, pincode, city, state, annualIncome, maritalStatus, profileImageUrl } = body;
      const { alternateMobileNumber, alternateEmailAddress } = body;
      // The right side is evaluated before the assignment, so the comparison of the second address
      // still sees the old one: the same address stays verified, a changed one doesn't. A field
      // missing from the form overwrites the held value with undefined, except the picture, which
      // falls back to the present one.
      account.profile = {
        ...account.profile,
        fullName: name,
        gender,
        dob,
        pincode,
        city,
        state,
        annualIncome,
        maritalStatus,
        alternateMobileNumber,
        alternateEmailAddress,
        secondaryEmailVerified:
          !!account.profile.secondaryEmailVerified && alternateEmailAddress === account.profile.alternateEmailAddress,
        profileImageUrl: profileImageUrl ?? account.profile.profileImageUrl,
      };
      return new Reply('Your details are saved', 'Profile updated');
    },
    { body: ['name'] },
  ),

  post<StoredProfilePicture>(
    '/user/vantiro/uploadProfilePic',
    (call) => {
      // A refused picture throws here, which leaves the previous one in place.
      call.account.profile.profileImageUrl = keepPicture(call);
      return { profileImageUrl: call.account.profile.profileImageUrl, message: 'Profile picture uploaded' };
    },
    { files: ['profilePic'] },
  ),

  get<PincodePlace>('/catalog/pincode/pinCodeData/:pincode', ({ params }) => placeAt(params.pincode!)),

  get<FrequentQuestion[]>('/catalog/vantiro/frequentlyAskedQuestion', () => frequentQuestions),
  get<SupportChoice[]>('/catalog/vantiro/support/subjectList', () => supportSubjects),

  get<SupportChoice[]>('/catalog/vantiro/support/categoryList/:subjectId', ({ params }) => {
    const categories = supportCategories(Number(params.subjectId));
    if (!categories) throw new Refusal(400, 'This subject does not exist.');
    return categories;
  }),

  // A subject that was typed has no category.
  post<number, SupportRequest>(
    '/user/vantiro/support',
    ({ account, state, body }) => {
      // A phone sends a request again when the answer got lost.
      const known = account.supportRequests.find(({ id, ...held }) => isDeepStrictEqual(held, body));
      // The comparison leaves out the id, which the sender doesn't know. A repeated request gets
      // the id of the first one, and no new id is drawn for it.
      const request = known ?? { ...body, id: nextId(state) };
      if (!known) account.supportRequests.push(request);
      return new Reply(request.id, 'We have received your request');
    },
    { body: ['subject', 'query'] },
  ),

  // The id goes into the request's list of links.
  post<string>(
    '/user/vantiro/support/uploadAttachment',
    ({ files, keep }) => keep(files.attachment!).split('/').at(-1)!,
    {
      files: ['attachment'],
    },
  ),
];
