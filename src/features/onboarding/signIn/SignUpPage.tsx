import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { wordmark } from '@/assets/app/mark';
import { COLORS } from '@/theme/theme';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { SvgImage } from '@/ui/SvgImage';
import { useKeyboardStatus } from '@/ui/useKeyboardStatus';

type SignUpPageProps = {
  children: ReactNode;
  /** The app's name at the foot, while there is room for it. */
  isBranded?: boolean;
  form?: RefObject<FormHandle | null>;
};

/** A page to type on: it scrolls above the keyboard, and a tap beside the fields closes that. */
export function SignUpPage({ children, isBranded, form }: SignUpPageProps) {
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardStatus();
  return (
    <FormScroll
      ref={form}
      style={styles.page}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {children}
      {isBranded && !isTyping && (
        <View style={styles.foot}>
          <SvgImage source={{ uri: wordmark() }} style={styles.brand} />
        </View>
      )}
      <View style={{ height: bottom + 24 }} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whiteColor },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingTop: 24 },
  brand: { width: 96, height: 26 },
});
