import { StyleSheet, View } from 'react-native';
import { deff } from '@/assets/emergency/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { Logo } from '@/ui/Logo';
import { TextComponent } from '@/ui/TextComponent';
import { CallButton } from '../CallButton';
import { firstNumber, useNotice } from '../useNotice';

interface AssistanceCardProps {
  from: 'insurer' | 'manufacturer';
  name: string | undefined;
  logo: string | undefined;
  numbers: string | undefined;
}

/** The helpline that sends somebody to the vehicle. */
export function AssistanceCard({ from, name, logo, numbers }: AssistanceCardProps) {
  const { dial, notice } = useNotice();
  const call = () => {
    const number = firstNumber(numbers);
    callTrackEvent(`SOS_VE_RSA_${from}_call_clicked`, {
      SOS_contact_exist: number ? 'True' : 'False',
      phone_number: number || 'Not available',
    });
    void dial(number);
  };
  return (
    <View style={styles.card}>
      <Logo uri={logo || deff} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansRegular12" style={styles.muted}>
          {from === 'insurer' ? 'Insurer helpline' : 'Manufacturer helpline'}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.text}>
          {name}
        </TextComponent>
      </View>
      <CallButton name={name} onPress={call} />
      {notice}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  muted: { color: ink.muted },
});
