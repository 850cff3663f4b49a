import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/platformName';
import { COLORS } from '@/theme/theme';

/** A page to type on: it scrolls above the keyboard, and a tap beside the fields closes that. */
export function FormPage({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    // iOS moves the content of the scroll view by itself.
    <KeyboardAvoidingView style={styles.page} behavior={platformName() === 'android' ? 'padding' : undefined}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
        <View style={{ height: bottom + 24 }} />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whiteColor },
  content: { flexGrow: 1, paddingHorizontal: 16 },
});
