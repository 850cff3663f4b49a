/*
 * Lists the sources that the server offers besides the page's own buttons, and a way to skip. A
 * press on a source passes its name and the given handlers to `startSource`, which picks the one
 * to call.
 */
import { StyleSheet } from 'react-native';
import type { SourceChoiceContent } from '@/api/types/onboarding';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { TextComponent } from '@/ui/TextComponent';
import { type SourceStarts, startSource } from './sources';

/**
 * Takes the source handlers flat, beside its own props; the component gathers them again as
 * `starts`.
 */
type NewPolicyModalProps = SourceStarts & {
  otherOptions: SourceChoiceContent['otherOptions'];
  /** Closes the sheet. */
  toggleModal: () => void;
  onSkip: () => void;
  /**
   * Puts the spinner on the skip button while the progress is being saved.
   */
  onboardQuestion: { loading: boolean };
};

/** The further ways to bring policies in. */
export function NewPolicyModal({ otherOptions, toggleModal, onSkip, onboardQuestion, ...starts }: NewPolicyModalProps) {
  // Without content from the server the sheet still opens, with just "Skip for now" in it.
  const { header, description, sourceButtonList } = otherOptions ?? {};
  return (
    <BottomSheet onClose={toggleModal}>
      {header && (
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.header}>
          {header}
        </TextComponent>
      )}
      {description && (
        <TextComponent variant="DMSansMedium14" style={styles.description}>
          {description}
        </TextComponent>
      )}
      {sourceButtonList?.map(({ title, logo, source }, at) => (
        <OnboardButton
          key={at}
          title={title}
          variant="outlined"
          svgUrl={logo}
          onPress={() => startSource(starts, source)}
        />
      ))}
      <OnboardButton
        title="Skip for now"
        variant="nocover"
        loading={onboardQuestion.loading}
        loaderColor={ink.brand}
        onPress={onSkip}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { color: COLORS.primaryText },
  description: { marginTop: -4, marginBottom: 8, color: '#696F80' },
});
