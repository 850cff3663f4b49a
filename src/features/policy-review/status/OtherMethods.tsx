import { useNavigation } from '@react-navigation/native';
import { ink } from '@/theme/ink';
import { chevronNext } from '@/ui/icons/kit';
import { sourceIcon } from '../sources';
import { RowList } from './RowList';

/** The sources as the user knows them. */
const labels: Partial<Record<string, string>> = {
  Email: 'Gmail',
  ManualUpload: 'Manual Upload',
  DigiLocker: 'DigiLocker',
  'Manual Entry': 'Manual Entry',
  Email_Forward: 'Policy forward',
  CAMS_AA: 'Account Aggregator',
};

/** The ways to add policies that the user hasn't tried. */
export function OtherMethods({ methods }: { methods: string[] }) {
  const navigation = useNavigation();
  const open = (method: string) => {
    if (method === 'Email') {
      navigation.navigate('AddPolicy', { screen: 'GmailSync', params: { fromAddPolicy: true } });
    } else if (method === 'Manual Entry') {
      navigation.navigate('AddPolicy', { screen: 'ManualEntry', params: { step: '0', familyMemberId: null } });
    } else if (labels[method]) navigation.navigate('AddPolicy', { screen: 'Home' });
  };
  return (
    <RowList
      title="Alternative methods"
      text="Explore alternative ways to add your policies to your insurance portfolio"
      rows={methods.map((method) => ({
        key: method,
        icon: sourceIcon(method, 'forward'),
        title: labels[method],
        end: chevronNext(ink.muted),
        onPress: () => open(method),
      }))}
    />
  );
}
