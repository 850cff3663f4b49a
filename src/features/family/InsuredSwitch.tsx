import { StyleSheet, View } from 'react-native';
import { insuredOff, insuredOn } from '@/assets/family/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface InsuredSwitchProps {
  relation: string;
  isInsured: boolean;
  onChange: (isInsured: boolean) => void;
}

export const InsuredSwitch = ({ relation, isInsured, onChange }: InsuredSwitchProps) => (
  <View style={styles.row}>
    <TextComponent variant="DMSansMedium14" style={styles.question}>
      Is your {relation} insured?
    </TextComponent>
    <Touchable
      role="switch"
      aria-checked={isInsured}
      aria-label={`Is your ${relation} insured?`}
      hitSlop={12}
      onPress={() => onChange(!isInsured)}
    >
      <SvgImage source={{ uri: isInsured ? insuredOn : insuredOff }} style={styles.switch} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  question: { flexShrink: 1, color: ink.text },
  switch: { width: 38, height: 24 },
});
