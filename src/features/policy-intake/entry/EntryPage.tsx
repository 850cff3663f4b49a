import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { PageHeader } from '@/ui/PageHeader';

interface EntryPageProps {
  title: string;
  /** In place of going back. */
  onBack?: () => void;
  /** Stays in place beneath the title. */
  fixed?: ReactNode;
  children: ReactNode;
  /** Of the part that scrolls. */
  ref?: Ref<FormHandle>;
}

/** A page of the manual entry. A line appears under its top once the content has scrolled. */
export function EntryPage({ title, onBack, fixed, children, ref }: EntryPageProps) {
  const { bottom } = useSafeAreaInsets();
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View style={styles.page}>
      <View style={[styles.top, isScrolled && styles.line]}>
        <PageHeader title={title} onBack={onBack} />
        {fixed && <View style={styles.fixed}>{fixed}</View>}
      </View>
      <FormScroll
        ref={ref}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {children}
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  top: { borderBottomWidth: 1, borderColor: 'transparent' },
  line: { borderColor: 'rgba(0, 0, 0, 0.2)' },
  fixed: { paddingHorizontal: 16, paddingBottom: 12 },
  content: { paddingTop: 4, paddingHorizontal: 16 },
});
