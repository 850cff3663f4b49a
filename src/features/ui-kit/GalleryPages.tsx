/*
 * Draws a button for each page title and the chosen page below, with the chosen title as its one
 * state.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TOP } from '@/theme/sizes';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';

type GalleryPagesProps = {
  /** By their titles; the first one opens. */
  pages: Record<string, ComponentType>;
  color?: string;
};

export function GalleryPages({ pages, color = COLORS.whiteColor }: GalleryPagesProps) {
  // The first key, or an empty title for an empty record; no page is found then, and the scrolled
  // area stays empty.
  const [shown, setShown] = useState(Object.keys(pages)[0] ?? '');
  // The title is also the key of the ScrollView, so a change of page mounts a new one: it starts
  // at the top, and what was typed on the former page is gone.
  const Page = pages[shown];
  return (
    <View style={[styles.screen, { backgroundColor: color }]}>
      <View style={styles.tabs}>
        {Object.keys(pages).map((name) => (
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
        {Page && <Page />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: TOP },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 16 },
  page: { paddingHorizontal: 16, paddingBottom: 40 },
});
