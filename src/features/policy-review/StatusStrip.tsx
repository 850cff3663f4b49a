import { StyleSheet } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';

const looks = {
  disabled: { color: 'rgba(145, 162, 194, 1)', backgroundColor: 'rgba(235, 238, 245, 1)' },
  normal: { color: '#9096A6', backgroundColor: 'rgba(235, 238, 245, 1)' },
  success: { color: 'rgba(61, 128, 13, 1)', backgroundColor: 'rgba(235, 246, 228, 1)' },
  error: { color: '#FF5C0A', backgroundColor: 'rgba(251, 239, 233, 1)' },
};

export type StripLook = keyof typeof looks;

/** A band with one line of text, at the foot of a card. */
export const StatusStrip = ({ type, title }: { type: StripLook; title: string | undefined }) => (
  <TextComponent variant="DMSansSemiBold12_2" style={[styles.strip, looks[type]]}>
    {title}
  </TextComponent>
);

const styles = StyleSheet.create({
  strip: { paddingVertical: 6, paddingHorizontal: 12, textAlign: 'center' },
});
