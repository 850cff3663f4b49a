import { ScrollView, StyleSheet } from 'react-native';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { CreditScoreParamList } from '@/navigation/params/credit';
import { CreditErrorScreenContent } from './CreditErrorScreenContent';
import { ScorePage } from './ScorePage';

export const ErrorScreen = ({ route: { params } }: { route: { params?: CreditScoreParamList['ErrorScreen'] } }) => (
  <ScorePage goBack={leaveScreen}>
    <ScrollView contentContainerStyle={styles.content}>
      <CreditErrorScreenContent type={params?.type} retry={() => navigate('Pan')} />
    </ScrollView>
  </ScorePage>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
