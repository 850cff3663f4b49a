import type { HomeTabParamList } from '@/navigation/params/home';
import { PlainTab } from '@/ui/plain';

/** The policies of the user, or with `selected` "Family" those of the family. */
export const InsuranceDashboard = ({ route }: { route: { params?: HomeTabParamList['Portfolio'] } }) => (
  <PlainTab title={route.params?.selected === 'Family' ? 'Family portfolio' : 'My portfolio'} />
);
