import { StyleSheet, View } from 'react-native';
import { getInitials, shortName } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

const palette = [
  'rgba(243, 72, 72, 1)',
  'rgba(243, 217, 72, 1)',
  'rgba(14, 178, 110, 1)',
  'rgba(72, 200, 243, 1)',
  'rgba(72, 118, 243, 1)',
  'rgba(155, 72, 243, 1)',
  'rgba(72, 243, 126, 1)',
  'rgba(243, 169, 72, 1)',
  'rgba(72, 78, 243, 1)',
  'rgba(207, 19, 22, 1)',
];

/** A name keeps its colour on every screen. */
const colorOf = (name: string) => palette[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 10];

/** Initials in place of a person's missing picture. */
export const InitialsDisc = ({ name = '' }: { name: string | undefined }) => (
  <View aria-hidden style={[styles.disc, { backgroundColor: colorOf(name) }]}>
    <TextComponent variant="DMSansBold14" style={styles.letters}>
      {getInitials(shortName(name.trim()))}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  disc: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  letters: { color: ink.onDark },
});
