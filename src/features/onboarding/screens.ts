export { Achor } from './questions/Achor';
export { DynamicQuestionRenderer as BuildPersonalizePortfolio } from './questions/DynamicQuestionRenderer';
export { ErrorHandle } from './signIn/ErrorHandle';
export { OnboardSuccess } from './signIn/OnboardSuccess';
export { OTPVerify as OtpVerify } from './signIn/OTPVerify';
export { Permissions } from './signIn/Permissions';
export { UserDetailsSignUp } from './signIn/UserDetailsSignUp';
export { UserSignUp } from './signIn/UserSignUp';
export { NewPolicyUpload } from './sources/NewPolicyUpload';
