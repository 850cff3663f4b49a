import { StyleSheet, View } from 'react-native';
import { houseOwned, houseRented } from '@/assets/risk/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { QuestionProps } from './answers';
import { Mark } from './Mark';

const choices = [
  ['OWNED', 'Owner', houseOwned],
  ['RENTED', 'Rented', houseRented],
] as const;

/** Each tap also takes back what the house and the things in it are worth: those are other questions now. */
export const HouseTypeQuestion = ({ answers, onAnswer }: QuestionProps) => (
  <View role="radiogroup" aria-label="Current residence type" style={styles.row}>
    {choices.map(([value, caption, picture]) => {
      const isChosen = value === answers.houseType;
      return (
        <Touchable
          key={value}
          role="radio"
          aria-label={caption}
          aria-checked={isChosen}
          onPress={() => onAnswer({ houseType: value, houseValue: '', assetValue: '' })}
          style={styles.tile}
        >
          <View style={[styles.frame, isChosen && styles.chosen]}>
            <SvgImage source={{ uri: picture }} style={styles.picture} />
          </View>
          <Mark isChosen={isChosen} style={styles.mark} />
          <TextComponent variant="DMSansSemiBold14" style={styles.caption}>
            {caption}
          </TextComponent>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, alignItems: 'center', gap: 8 },
  frame: { width: '100%', borderWidth: 2, borderColor: 'transparent', borderRadius: 14, overflow: 'hidden' },
  chosen: { borderColor: ink.brand },
  picture: { width: '100%', aspectRatio: 156 / 120 },
  mark: { position: 'absolute', top: 10, right: 10 },
  caption: { color: ink.text },
});
