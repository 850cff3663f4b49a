import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';

interface ProfilePageProps {
  title: string;
  /** At the right end of the header. */
  picture: string;
  /** Stays in sight below the content. */
  footer?: ReactNode;
  form?: RefObject<FormHandle | null>;
  children: ReactNode;
}

/** What the pages behind the profile's menu have in common. */
export function ProfilePage({ title, picture, footer, form, children }: ProfilePageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <AboveKeyboard style={styles.page}>
      <PageHeader title={title} style={styles.header}>
        <SvgImage source={{ uri: picture }} style={styles.picture} />
      </PageHeader>
      <FormScroll
        ref={form}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !footer && { paddingBottom: bottom + 24 }]}
      >
        {children}
      </FormScroll>
      {footer && <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>{footer}</View>}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  header: { backgroundColor: ink.onDark },
  picture: { width: 80, height: 48, marginVertical: -12 },
  content: { flexGrow: 1, gap: 16, padding: 16 },
  footer: { paddingTop: 12, paddingHorizontal: 12, backgroundColor: ink.onDark },
});
