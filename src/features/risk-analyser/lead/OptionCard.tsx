/*
 * Draws one option as a checkbox the size of a card, with a picture, texts, a price tag and a mark
 * in the corner. It keeps no state: the caller says whether the option is chosen and changes that
 * in reply to a press.
 */
import { StyleSheet, View } from 'react-native';
import { COVERAGE_OPTION_IMAGES } from '@/assets/risk/advice';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Mark } from '../questions/Mark';
import type { Option } from './options';

/**
 * Widened to string keys so that any option name can be looked up; the type then admits a missing
 * picture, which the card has to handle. The key is the option's name, not its label.
 */
const pictures: Partial<Record<string, string>> = COVERAGE_OPTION_IMAGES;

interface OptionCardProps {
  option: Option;
  /**
   * Drives the border colour, the mark and the state told to screen readers, so the three cannot
   * disagree.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Choosing changes the colour of the border but not its width, so the content does not shift.
 */
export const OptionCard = ({ option, isChosen, onPress }: OptionCardProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.card, isChosen && { borderColor: ink.brand }]}
  >
    <SvgImage source={{ uri: pictures[option.name] ?? '' }} style={styles.picture} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold16_4" style={styles.label}>
        {option.label}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
        {option.description}
      </TextComponent>
      <View style={styles.tag}>
        <TextComponent variant="DMSansSemiBold12" style={styles.price}>
          {option.price}
        </TextComponent>
      </View>
    </View>
    <Mark isChosen={isChosen} style={styles.mark} />
  </Touchable>
);

/**
 * The card aligns its content to the bottom, which stands the picture on the lower edge, while the
 * texts centre themselves. At a height of 100 the ratio makes the picture about 97 wide. The label
 * keeps 24 free on its right for the mark, which lies over the corner outside the flow, and the
 * hidden overflow trims the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 12,
    minHeight: 112,
    paddingLeft: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  picture: { height: 100, aspectRatio: 124 / 128 },
  texts: { flex: 1, alignItems: 'flex-start', alignSelf: 'center', gap: 4, paddingVertical: 12, paddingRight: 12 },
  label: { paddingRight: 24, color: ink.text },
  tag: { marginTop: 4, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 6, backgroundColor: '#E7F7F0' },
  price: { color: '#0A7A4B' },
  mark: { position: 'absolute', top: 10, right: 10 },
});
