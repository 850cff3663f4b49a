import { ScrollView, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** What drivers are fined for most, and how much. */
export const ChallanBottomSheet = ({ offences }: { offences: { ruleName: string; ruleDescription: string }[] }) => (
  <>
    <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
      Most Common Offences
    </TextComponent>
    <ScrollView contentContainerStyle={styles.list}>
      {offences.map(({ ruleName, ruleDescription }, index) => (
        <View key={ruleName} style={[styles.row, index > 0 && styles.ruled]}>
          <TextComponent variant="DMSansMedium14" numberOfLines={5} style={styles.name}>
            {ruleName}
          </TextComponent>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={5} style={styles.fine}>
            {ruleDescription}
          </TextComponent>
        </View>
      ))}
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 12, color: ink.text },
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 24 },
  ruled: { borderTopWidth: 1, borderColor: ink.line },
  name: { width: '48%', color: '#374257' },
  fine: { width: '48%', color: ink.text },
});
