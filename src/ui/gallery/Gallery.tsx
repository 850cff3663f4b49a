/*
 * Shows one page of samples at a time under a wrapping row of buttons. The name of the chosen page
 * is the only state: it picks the component, the black button and the key of the scroll view.
 * Because that key changes with the page, a new scroll view is mounted and each page begins at its
 * top.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TOP } from '@/theme/sizes';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '../buttons/ThemeButton';
import { Cards } from './Cards';
import { Icons } from './Icons';
import { OtherButtons } from './OtherButtons';
import { Pictures } from './Pictures';
import { Sheets } from './Sheets';
import { Texts } from './Texts';
import { ThemeButtonOptions, ThemeButtons } from './ThemeButtons';

/**
 * The keys serve as button titles, in this order, and as the type of the state.
 */
const pages = {
  Variants: ThemeButtons,
  Options: ThemeButtonOptions,
  Buttons: OtherButtons,
  Cards,
  Pictures,
  Icons,
  Sheets,
  Texts,
};

/** For those who build the app: every shared component in every variant and state. */
export function Gallery() {
  const [shown, setShown] = useState<keyof typeof pages>('Variants');
  // Needs its capital letter: JSX takes a lower-case tag for a built-in element.
  const Page = pages[shown];
  return (
    <View style={styles.screen}>
      <View style={styles.tabs}>
        {(Object.keys(pages) as (keyof typeof pages)[]).map((name) => (
          <ThemeButton
            key={name}
            title={name}
            size="s"
            variant={name === shown ? 'black' : 'gray'}
            onPress={() => setShown(name)}
          />
        ))}
      </View>
      <ScrollView key={shown} contentContainerStyle={styles.page}>
        <Page />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: TOP, backgroundColor: COLORS.whiteColor },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 16 },
  page: { paddingHorizontal: 16, paddingBottom: 40 },
});
