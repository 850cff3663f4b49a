import { navigate } from '@/navigation/navigation';

/** The first pages lead back to the home, wherever they were opened from. */
export function openHomeTab() {
  navigate('Dashboard', { screen: 'DashboardHome' });
  return true;
}
