export { ContactDetails } from './contact/ContactDetails';
export { PersonalDetails } from './details/PersonalDetails';
export { FamilyMember } from './family/FamilyMember';
export { Profile } from './hub/Profile';
export { Settings } from './settings/Settings';
export { Support } from './support/Support';
