/*
 * Pairs a slice with a thunk for each request about the user's profile, a pincode, support and the
 * FAQ. `triple` names the actions of a request after one prefix, and the thunk takes the slice,
 * the API call and `body` or `bodyData`, which picks what part of the reply is stored. A thunk
 * made with `wrappingFetcher` belongs to a slice typed `Wrapped`, so the two have to change
 * together.
 */
import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import { body, bodyData, fetcher, wrappingFetcher } from '../fetcher';
import { type BodyOf, type DataOf, fetchSlice, triple, type Wrapped } from '../fetchSlice';
import { showFailure } from '../notices';

export const userProfileDataSlice = fetchSlice<DataOf<typeof api.getUserProfileData>>()(
  'UserProfile',
  triple('fetchUserProfileData'),
  // A load that began before a save must not bring the old record back.
  { latest: true },
);
export const userProfileActions = userProfileDataSlice.actions;
export const fetchUserProfileData = fetcher(userProfileDataSlice, api.getUserProfileData, bodyData);

export const imageUploadDataSlice = fetchSlice<Wrapped<BodyOf<typeof api.imageUpload>>>()(
  'ImageUpload',
  triple('addImage'),
);
export const uploadImageActions = imageUploadDataSlice.actions;
/** Screens send a picture with `savePicture`. */
export const uploadImage = wrappingFetcher(imageUploadDataSlice, api.imageUpload, body, {
  // A null or missing text becomes an empty one: a reply with the message "Saved" and no `data`
  // gives the texts "Saved" and "".
  done: (_, { data }) => appNotification('success', data.message ?? '', data.data?.message ?? ''),
  refused: () => appNotification('error', 'Failed to upload profile pic ', 'Failure'),
});

export const updateUserSlice = fetchSlice<Wrapped<BodyOf<typeof api.updateUser>>>()('UpdateUser', triple('updateUser'));
export const updateUserActions = updateUserSlice.actions;
/**
 * Takes no argument, so a refused update reads the same whatever the server gave as its reason.
 */
export const showNotSaved = () => appNotification('error', 'Failed to update user', 'Failure');
/** Replaces the whole profile. Screens change a part of it with `saveProfile`. */
export const updateUserProfile = wrappingFetcher(updateUserSlice, api.updateUser, body, {
  // `data` of this reply is not always a text. Anything else is replaced by an empty text, so that
  // an object never reaches the notice.
  done: (_, { data }) => appNotification('success', data.message ?? '', typeof data.data === 'string' ? data.data : ''),
  refused: showNotSaved,
});

export const pincodeSlice = fetchSlice<Wrapped<BodyOf<typeof api.pincodeCall>>>()('Pincode', triple('pincode'), {
  owned: true,
});
export const pincodeActions = pincodeSlice.actions;
export const pincodeLoading = pincodeActions.pincodeLoading;
export const pincodeSuccess = pincodeActions.pincodeSuccess;
export const pincodeFailure = pincodeActions.pincodeFailure;
export const pincodeApiCall = wrappingFetcher(pincodeSlice, api.pincodeCall, body);

export const supportSlice = fetchSlice<Wrapped<BodyOf<typeof api.support>>>()('Support', triple('support'));
export const supportActions = supportSlice.actions;
export const supportCall = wrappingFetcher(supportSlice, api.support, body, {
  refused: showFailure,
});

export const supportSubjectSlice = fetchSlice<Wrapped<BodyOf<typeof api.supportSub>>>()(
  'SupportSubject',
  triple('supportSubject'),
);
export const supportSubjectActions = supportSubjectSlice.actions;
export const supportSubjects = wrappingFetcher(supportSubjectSlice, api.supportSub, body);

export const supportCategorySlice = fetchSlice<Wrapped<BodyOf<typeof api.supportCat>>>()(
  'SupportCategory',
  triple('supportCategory'),
  { owned: true },
);
export const supportCategoryActions = supportCategorySlice.actions;
export const supportCategories = wrappingFetcher(supportCategorySlice, api.supportCat, body);

/**
 * Unlike the support slices above, this one keeps the inner data and not the whole body, and its
 * type lets that data be null.
 */
export const faqSlice = fetchSlice<Wrapped<DataOf<typeof api.faqs> | null>>()('Faq', triple('faq'));
export const faqActions = faqSlice.actions;
export const frequentlyAskedQuestion = wrappingFetcher(faqSlice, api.faqs, bodyData);
