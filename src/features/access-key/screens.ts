export { AKHelpSlides } from './help/AKHelpSlides';
export { ShareAccesskey } from './help/ShareAccesskey';
export { LandingPageAccessKey } from './landing/LandingPageAccessKey';
export { AddMembers } from './picking/AddMembers';
export { GrantAccessKey } from './picking/GrantAccessKey';
export { DisabledMembers } from './sharing/DisabledMembers';
export { SelectedMembers } from './sharing/SelectedMembers';
