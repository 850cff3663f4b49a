import { navigate } from '@/navigation/navigation';

/** Where the first pages lead back to, whoever opened them. */
export function openHomeTab() {
  navigate('Dashboard', { screen: 'DashboardHome' });
  return true;
}
