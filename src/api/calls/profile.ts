import type { AxiosProgressEvent } from 'axios';
import { at } from '../address';
import { get, post } from '../endpointClients';
import { GET_PRIVACY_POLICY_CONTENT_PATH, PINCODE_DATA_API_PATH } from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  FrequentQuestion,
  LegalText,
  LegalTextContent,
  PincodePlace,
  ProfileForm,
  StoredProfilePicture,
  SupportChoice,
  SupportRequest,
  UserProfile,
} from '../types/profile';

export const getUserProfileData = () => get<UserProfile>('userProfileClient', '/getUserDetails', { needs: [] });

/** `form` holds "profilePic". */
export const imageUpload = (form: FormData) =>
  post<StoredProfilePicture>('userProfileClient', '/uploadProfilePic', form);

export const updateUser = (profile: ProfileForm) => post<string>('allFamily', '/updateUser', profile);

export const pincodeCall = (pincode: Id) => get<PincodePlace>('pincodeClient', at`/pincode/pinCodeData/${pincode}`);

export const callGetPincodeDataApi = (pincode: Id) => serviceClient.get<PincodePlace>(PINCODE_DATA_API_PATH(pincode));

// Support

/** `data` is the number of the request. */
export const support = (request: SupportRequest) => post<Id>('allFamily', '/support', request);

export const supportSub = () => get<SupportChoice[]>('onBoardClientCarousel', '/support/subjectList');

export const supportCat = (subjectId: Id) =>
  get<SupportChoice[]>('onBoardClientCarousel', at`/support/categoryList/${subjectId}`);

export const faqs = () => get<FrequentQuestion[]>('onBoardClientCarousel', '/frequentlyAskedQuestion');

/** `form` holds "attachment"; `data` is its id. */
export const uploadSupportAttachment = (form: FormData, onUploadProgress?: (progress: AxiosProgressEvent) => void) =>
  post<Id>('userProfileClient', '/support/uploadAttachment', form, { onUploadProgress });

// Legal texts

const legalText = (type: LegalText) => ({ appName: 'vantiro', type });

export const getPrivacyPolicyDetails = () =>
  post<LegalTextContent>('onBoardClient', '/policy', legalText('privacy_policy'));

export const getTermsDetails = () => post<LegalTextContent>('onBoardClient', '/policy', legalText('t&c_policy'));

export const callTnCPolicyContentApi = (type: LegalText) =>
  serviceClient.post<LegalTextContent>(GET_PRIVACY_POLICY_CONTENT_PATH(), legalText(type));
