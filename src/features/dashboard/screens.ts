export { DashboardHome } from './DashboardHome';
export { EmailDetails } from './EmailDetails';
export { Talktous } from './Talktous';
