import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { MyPortfolioTab } from './MyPortfolioTab';

/** The user's own policies as a page of their own. */
export const InsuranceCard = () => (
  <View style={styles.page}>
    <PageHeader title="My portfolio" />
    <MyPortfolioTab />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ink.surface } });
