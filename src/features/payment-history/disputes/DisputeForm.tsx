import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemeButton } from '@/ui/buttons/ThemeButton';

interface DisputeFormProps {
  isBusy: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** The fields of a look-up, with its button below them. */
export function DisputeForm({ isBusy, onSubmit, children }: DisputeFormProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.fields}
      >
        {children}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <ThemeButton title="Submit" loading={isBusy} onPress={onSubmit} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, padding: 16 },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
});
