import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { TextComponent } from '@/ui/TextComponent';

type SectionHeaderProps = { title: string; link: string; onPress: () => void };

/** What a section of the home is about, and the way to all of it. */
export const SectionHeader = ({ title, link, onPress }: SectionHeaderProps) => (
  <View style={styles.row}>
    <TextComponent variant="PoppinExtraBold14" role="heading" style={styles.title}>
      {title}
    </TextComponent>
    <SecondaryButton title={link} variant="noFilled" onPress={onPress} style={styles.link} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginHorizontal: 12 },
  title: { flexShrink: 1, color: ink.text },
  link: { marginTop: 0, paddingHorizontal: 0 },
});
