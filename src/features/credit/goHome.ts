import { navigate } from '@/navigation/navigation';

export const goHome = () => navigate('Dashboard', { screen: 'DashboardHome' });
