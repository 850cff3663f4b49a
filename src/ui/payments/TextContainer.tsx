import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '../TextComponent';

interface TextContainerProps {
  title: string;
  value: string | undefined;
  /** For one of two boxes in a line: the title comes first. */
  isBox?: boolean;
}

/** The value, small, above its title. */
export const TextContainer = ({ title, value, isBox }: TextContainerProps) => (
  <View style={isBox ? styles.box : styles.plain}>
    <TextComponent variant="DMSansRegular12" style={styles.small}>
      {isBox ? title : value}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold12" style={styles.strong}>
      {isBox ? value : title}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  plain: { width: '45%', gap: 4, paddingVertical: 8 },
  box: { flexBasis: '46%', flexGrow: 1, gap: 4, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  small: { color: ink.muted },
  strong: { color: ink.text },
});
