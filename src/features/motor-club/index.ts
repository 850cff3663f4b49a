export { MotorClubHomeSection } from './MotorClubHomeSection';
