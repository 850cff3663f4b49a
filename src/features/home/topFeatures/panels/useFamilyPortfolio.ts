import { useNavigation } from '@react-navigation/native';
import { callTrackEvent } from '@/platform/analytics';

/** Opens the portfolio of the family. */
export function useFamilyPortfolio() {
  const navigation = useNavigation();
  return () => {
    callTrackEvent('FM_intent_HP', { FM_TS: true });
    navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
  };
}
