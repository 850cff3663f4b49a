import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { FormsGallery } from './FormsGallery';
import { Gallery } from './Gallery';

/** For developers: the shared components, and the inputs and forms. */
export function UiKitPages() {
  const [hasForms, setHasForms] = useState(false);
  return (
    <View style={styles.page}>
      {hasForms ? <FormsGallery /> : <Gallery />}
      <ThemeButton title={hasForms ? 'Components' : 'Forms'} onPress={() => setHasForms(!hasForms)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
