import { StyleSheet, View } from 'react-native';
import { callTime } from '@/common/rules/dates';
import { ink } from '@/theme/ink';
import { calendar } from '@/ui/icons/line';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** The time of the booked call about the portfolio. */
export const BookedSlot = ({ start }: { start: string | undefined }) => (
  <View style={styles.slot}>
    <SectionHead color={ink.brand}>
      <TextComponent variant="DMSansSemiBold14" style={styles.title}>
        Slot booked
      </TextComponent>
    </SectionHead>
    <View style={styles.time}>
      <SvgImage source={{ uri: calendar(ink.muted) }} style={styles.icon} />
      <TextComponent variant="DMSansSemiBold12" style={styles.text}>
        {callTime(start)}
      </TextComponent>
    </View>
  </View>
);

const styles = StyleSheet.create({
  slot: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: '#FFF' },
  title: { color: ink.brand },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, color: ink.text },
});
