import { navigate } from '@/navigation/navigation';

/** By way of its stack: the root stack has a screen of the same name. */
export const openPlaceSearch = () => navigate('SosNavigator', { screen: 'SearchLocation' });
