import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';

interface DisputeFormProps {
  isBusy: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** The fields of a look-up, with its button below them. */
export function DisputeForm({ isBusy, onSubmit, children }: DisputeFormProps) {
  const { bottom } = useSafeAreaInsets();
  const form = useRef<FormHandle>(null);
  const submit = () => {
    onSubmit();
    form.current?.showFirstError();
  };
  return (
    <>
      <FormScroll ref={form} contentContainerStyle={styles.fields}>
        {children}
      </FormScroll>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <ThemeButton title="Submit" loading={isBusy} onPress={submit} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, padding: 16 },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
});
