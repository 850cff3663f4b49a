export { LandingPageAccessKey } from './landing/LandingPageAccessKey';
export { AddMembers } from './picking/AddMembers';
export { GrantAccessKey } from './picking/GrantAccessKey';
export { SelectedMembers } from './sharing/SelectedMembers';
