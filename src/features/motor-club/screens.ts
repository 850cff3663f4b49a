export { AlertHome as MotorVehicleAlertHome } from './alerts/AlertHome';
export { AddVehical as MotorAddVehical } from './arrival/AddVehical';
export { VehicleDetails as MotorConfirmVehicleDetails } from './arrival/VehicleDetails';
export { GlobalDeeplink } from './club/GlobalDeeplink';
export { MotorHome } from './club/MotorHome';
export { VehicleHome } from './details/VehicleHome';
export { AddEditMotorPolicyHome as MotorPolicyAddHome } from './policies/entry/AddEditMotorPolicyHome';
export { AddEditScreen as MotorPolicyAddEditScreen } from './policies/entry/AddEditScreen';
export { InsurerScreen as MotorPolicyInsurerScreen } from './policies/entry/InsurerScreen';
