export { CongratulationsScreen } from './activation/CongratulationsScreen';
export { IllustrationScreen } from './activation/IllustrationScreen';
export { SOSLandingScreen as SosLanding } from './activation/SOSLandingScreen';
export { AllSetScreen } from './contacts/AllSetScreen';
export { FinalSosSetupScreen } from './contacts/FinalSosSetupScreen';
export { SetupSOS } from './contacts/SetupSOS';
// Nothing opens the second name, and the alert drawn alone would go out.
export { SosHomeScreen, SosHomeScreen as SosEmergency } from './home/SosHomeScreen';
