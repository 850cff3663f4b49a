export { FamilyHome } from './FamilyHome';
