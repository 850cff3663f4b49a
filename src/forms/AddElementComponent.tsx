import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const ADD_ELEMENT_TYPES = {
  ADD_NOMINEE_MEMBER: {
    title: 'Add nominee',
    description: 'If your policy has multiple nominees, add them',
  },
  ADD_INSURED_MEMBER: {
    title: 'Add Member',
    description: 'If your policy covers multiple individuals, then add them',
  },
};

interface AddElementComponentProps {
  addPressType?: string;
  onAddPress?: () => void;
  disabled?: boolean;
}

export function AddElementComponent({ addPressType, onAddPress, disabled }: AddElementComponentProps) {
  const { title, description } =
    ADD_ELEMENT_TYPES[addPressType as keyof typeof ADD_ELEMENT_TYPES] ?? ADD_ELEMENT_TYPES.ADD_NOMINEE_MEMBER;
  return (
    <View style={styles.panel}>
      <TextComponent variant="DMSansMedium12" style={styles.description}>
        {description}
      </TextComponent>
      <Touchable
        hitSlop={6}
        style={[styles.button, disabled && styles.disabled]}
        disabled={disabled}
        onPress={onAddPress}
      >
        <TextComponent variant="DMSansBold12" style={styles.title}>
          {title}
        </TextComponent>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#F6F7FA',
  },
  description: { flex: 1, color: '#374257' },
  button: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16, backgroundColor: '#010918' },
  disabled: { opacity: 0.4 },
  title: { color: '#FFF' },
});
