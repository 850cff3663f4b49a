export { VantiroSupport } from './chat/VantiroSupport';
export { MedicalEmergency } from './medical/MedicalEmergency';
export { DetailPage } from './places/DetailPage';
export { SearchLocation } from './places/SearchLocation';
export { VehicleEmergency as vehicleEmergency } from './vehicle/VehicleEmergency';
