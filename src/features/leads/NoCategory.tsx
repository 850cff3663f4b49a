import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { TextComponent } from '@/ui/TextComponent';

/** In place of a form that the server doesn't offer. */
export const NoCategory = () => (
  <View style={styles.page}>
    <PageHeader title="Insurance" />
    <TextComponent variant="DMSansMedium16" role="alert" style={styles.text}>
      Something went wrong!
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFF' },
  text: { margin: 30, color: ink.text, textAlign: 'center' },
});
