import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

const bannerText = (pending: number, paid: number) => {
  if (pending) return `You have ${pending} unpaid ${pending === 1 ? 'challan' : 'challans'} pending`;
  return paid ? 'You have 0 challans pending' : 'No challan! Great job! Keep steering towards safety';
};

export const StatusBanner = ({ pending, paid }: { pending: number; paid: number }) => (
  <View style={[styles.band, pending > 0 && styles.red]}>
    <TextComponent variant="DMSansBold14" role="status" style={styles.text}>
      {bannerText(pending, paid)}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  band: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: '#0A7D4E' },
  red: { backgroundColor: '#C7321C' },
  text: { textAlign: 'center', color: ink.onDark },
});
