export { AlertHome as MotorVehicleAlertHome } from './alerts/AlertHome';
export { GlobalDeeplink } from './club/GlobalDeeplink';
export { MotorHome } from './club/MotorHome';
export { VehicleHome } from './details/VehicleHome';
