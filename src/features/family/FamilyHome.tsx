import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FamilyPortfolioTab } from '@/features/portfolio';
import type { FamilyDashboardParamList } from '@/navigation/params/family';
import { Dialog } from '@/ui/Dialog';
import { PageHeader } from '@/ui/PageHeader';

/** The family's portfolio as a screen. With a policy in its parameters, it shows that the policy was added. */
export function FamilyHome({ route }: NativeStackScreenProps<FamilyDashboardParamList, 'FamilyHome'>) {
  const policy = route.params?.policy;
  const [seen, setSeen] = useState<string>();
  return (
    <View style={styles.screen}>
      <PageHeader title="Kinvara" />
      <FamilyPortfolioTab isActive />
      {!!policy && policy !== seen && (
        <Dialog
          title="Policies added to profile"
          description="Now you can track the insurance policies added to your profile"
          buttons={[{ text: 'Done', variant: 'blue', flex: 1, onPress: () => setSeen(policy) }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#F6F7FA' } });
