export { VantiroSupport } from './chat/VantiroSupport';
export { MedicalEmergency } from './medical/MedicalEmergency';
export { DetailPage } from './places/DetailPage';
export { EmergencyPlaceSearch as SearchLocation } from './places/EmergencyPlaceSearch';
export { VehicleEmergency as vehicleEmergency } from './vehicle/VehicleEmergency';
