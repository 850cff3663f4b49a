export { CarouselScreen as InitialCarouselScreen } from './signIn/CarouselScreen';
export { ErrorHandle } from './signIn/ErrorHandle';
export { OnboardSuccess } from './signIn/OnboardSuccess';
export { OTPVerify as OtpVerify } from './signIn/OTPVerify';
export { Permissions } from './signIn/Permissions';
export { UserSignUp } from './signIn/UserSignUp';
