import { StyleSheet, View } from 'react-native';
import { PolicyFetched } from '@/features/policy-review';
import { SIZES } from '@/theme/theme';

/** The tabs of the found policies, which no route draws. */
export const FetchedPolicies = () => (
  <View style={styles.page}>
    <PolicyFetched />
  </View>
);

const styles = StyleSheet.create({ page: { height: SIZES.height, marginHorizontal: -16 } });
