import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface AmountChipsProps {
  amounts: number[];
  selected: number | undefined;
  onChoose: (amount: number) => void;
}

/** The amounts that the bank offers. */
export const AmountChips = ({ amounts, selected, onChoose }: AmountChipsProps) => (
  <View style={styles.chips}>
    {amounts.map((amount) => {
      const color = amount === selected ? ink.brand : ink.muted;
      return (
        <Touchable
          key={amount}
          aria-label={`₹ ${amount}`}
          aria-pressed={amount === selected}
          hitSlop={4}
          onPress={() => onChoose(amount)}
          style={[styles.chip, { borderColor: amount === selected ? ink.brand : '#C4CBD9' }]}
        >
          <TextComponent variant="DMSansSemiBold14" style={{ color }}>
            ₹ {amount}
          </TextComponent>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  chip: { justifyContent: 'center', height: 36, paddingHorizontal: 10, borderWidth: 1, borderRadius: 18 },
});
