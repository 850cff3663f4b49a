import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';

/** Whether the registration certificate is valid. */
export const RcStatusButton = ({ isRcActive }: { isRcActive: boolean | undefined }) => (
  <View style={[styles.pill, isRcActive ? styles.activePill : styles.expiredPill]}>
    <TextComponent variant="DMSansSemiBold12" style={styles.label}>
      RC Status:{' '}
      <TextComponent variant="DMSansSemiBold12" style={isRcActive ? styles.active : styles.expired}>
        {isRcActive ? 'Active' : 'Expired'}
      </TextComponent>
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16 },
  activePill: { backgroundColor: '#DDEEE3' },
  expiredPill: { backgroundColor: '#F5E3E9' },
  label: { color: '#070C1A' },
  active: { color: '#0EB26E' },
  expired: { color: '#E72445' },
});
