// Nothing opens it by this name, and drawn alone it would raise an alert.
export { SosHomeScreen, SosHomeScreen as SosEmergency } from './home/SosHomeScreen';
