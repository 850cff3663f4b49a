import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PolicySummary } from '@/common/records/policies';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { AddCard } from '../header/AddCard';
import { hasBareMailbox } from '../rules';

/** The way to a first policy, in the form that fits what is held and on its way. */
export function ButtonContainer({ summary }: { summary: PolicySummary }) {
  const navigation = useNavigation();
  const [familyMemberId] = useState(() => store.getState().familyData.data?.userDetails?.familyMemberId ?? null);
  const add = () => {
    navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId } });
    callTrackEvent('Add_policy_clicked', {});
  };

  const sources = summary.policyPending?.sourceWiseData;
  if (!sources || summary.categoryWiseData?.length !== 0) return null;
  if (!sources.length && !hasBareMailbox(summary)) return <AddCard title="Add your first policy" onPress={add} />;
  return (
    <View style={styles.row}>
      <ThemeButton
        title={sources.length ? 'Add policy' : 'Add your first policy'}
        shimmer={sources.length > 0}
        onPress={add}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignSelf: 'center', width: '95%' } });
