import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

const suggestions = [
  '- Make sure that all words are spelled correctly.',
  '- Try different keywords.',
  '- Try more general keywords.',
];

/** In place of a list in which a search has found nothing. */
export const NothingFound = ({ search }: { search: string }) => (
  <View style={styles.nothing}>
    <TextComponent variant="DMSansMedium14" role="status" style={styles.text}>
      {'Your search - '}
      <TextComponent variant="DMSansBold14">{search}</TextComponent>
      {' - did not match any catgeory.'}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" style={styles.title}>
      Suggestions:
    </TextComponent>
    {suggestions.map((text) => (
      <TextComponent key={text} variant="DMSansMedium14" style={styles.text}>
        {text}
      </TextComponent>
    ))}
  </View>
);

const styles = StyleSheet.create({
  nothing: { gap: 8, paddingVertical: 16 },
  text: { color: '#374257' },
  title: { color: ink.text },
});
