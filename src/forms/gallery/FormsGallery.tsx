import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TOP } from '@/theme/sizes';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Inputs } from './Inputs';
import { PolicyForm } from './PolicyForm';
import { TwentyFields } from './TwentyFields';

const pages = { Inputs, 'Policy form': PolicyForm, 'Twenty fields': TwentyFields };
type PageName = keyof typeof pages;

/** For those who build the app: every input in every state, and forms to fill in. */
export function FormsGallery() {
  const [shown, setShown] = useState<PageName>('Inputs');
  const Page = pages[shown];
  return (
    <View style={styles.screen}>
      <View style={styles.tabs}>
        {(Object.keys(pages) as PageName[]).map((name) => (
          <ThemeButton
            key={name}
            title={name}
            size="s"
            variant={name === shown ? 'black' : 'gray'}
            onPress={() => setShown(name)}
          />
        ))}
      </View>
      <ScrollView key={shown} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Page />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: TOP, backgroundColor: '#F4F8FF' },
  tabs: { flexDirection: 'row', gap: 6, padding: 16 },
  page: { paddingHorizontal: 16, paddingBottom: 40 },
});
