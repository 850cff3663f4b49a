import { StyleSheet, View } from 'react-native';
import { helpline } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { CallButton } from '../CallButton';
import { useNotice } from '../useNotice';

export function Helpline() {
  const { dial, notice } = useNotice();
  const call = () => {
    callTrackEvent('SOS_ME_govt_helpline_clicked', {});
    void dial('112');
  };
  return (
    <View style={styles.card}>
      <View style={styles.disc}>
        <SvgImage source={{ uri: helpline(ink.danger) }} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold12" style={styles.label}>
          Government helpline
        </TextComponent>
        <TextComponent variant="DMSansBold20" style={styles.number}>
          112
        </TextComponent>
      </View>
      <CallButton name="112" isLarge onPress={call} />
      {notice}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#FDECEA',
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1 },
  label: { color: ink.muted },
  number: { color: ink.text },
});
