export { MedicalEmergency } from './medical/MedicalEmergency';
export { DetailPage } from './places/DetailPage';
export { SearchLocation } from './places/SearchLocation';
