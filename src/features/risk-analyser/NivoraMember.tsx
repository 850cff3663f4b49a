import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { noAnswers } from './questions/answers';
import { FamilyQuestion } from './questions/FamilyQuestion';

/** The question about the family on a page of its own, which keeps nothing. */
export function NivoraMember() {
  const [answers, setAnswers] = useState(noAnswers);
  return (
    <View style={styles.page}>
      <PageHeader title="Dependent family members" numberOfLines={2} />
      <ScrollView contentContainerStyle={styles.content}>
        <FamilyQuestion answers={answers} onAnswer={(given) => setAnswers({ ...answers, ...given })} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { padding: 16 },
});
