export { MotorHome } from './club/MotorHome';
