import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { emptyList } from '@/assets/portfolio/pictures';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { Fields } from '@/ui/Fields';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { PageHeader } from '@/ui/PageHeader';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { TextComponent } from '@/ui/TextComponent';
import { useStayWhile } from '@/ui/useStayWhile';
import type { useMemberToConfirm } from './useMemberToConfirm';

interface MemberPageProps {
  step: ReturnType<typeof useMemberToConfirm>;
  form?: RefObject<FormHandle | null>;
  children: ReactNode;
  /** The buttons at the end of the page. */
  footer: ReactNode;
}

/** The page that confirms one member. */
export function MemberPage({ step: { member, number, count, isSaving }, form, children, footer }: MemberPageProps) {
  const { bottom } = useSafeAreaInsets();
  const goBack = useStayWhile(isSaving);
  if (!member) {
    return (
      <View style={styles.page}>
        <PageHeader title="Confirm members" />
        <PolicyInvitation
          picture={emptyList}
          title="Nobody to confirm"
          text="Whoever is found in your policies can be added to your family from there."
        />
      </View>
    );
  }
  return (
    <AboveKeyboard style={styles.page}>
      <PageHeader title={`Confirm members (${number} of ${count})`} onBack={goBack} />
      <FormScroll ref={form} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={{ color: ink.text }}>
          {member.name}’s details
        </TextComponent>
        <Fields isSaving={isSaving} style={styles.fields}>
          {children}
        </Fields>
      </FormScroll>
      <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>{footer}</View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  fields: { gap: 16 },
  footer: { gap: 8, paddingTop: 12, paddingHorizontal: 16, borderTopWidth: 1, borderColor: ink.line },
});
