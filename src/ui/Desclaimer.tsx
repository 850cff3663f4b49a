import { StyleSheet, View } from 'react-native';
import { TextComponent } from './TextComponent';

const DEFAULT =
  "The above information may vary based on your individual policy, add-ons and other factors. Please refer to your policy's T&Cs.";

export type DesclaimerProps = {
  /** The caller's own padding takes the place of the side margins. */
  padding?: boolean;
  content?: string;
};

/** The note at the foot of a page, under a thin rule. */
export function Desclaimer({ padding, content }: DesclaimerProps) {
  return (
    <View style={[styles.note, padding && styles.flush]}>
      <TextComponent variant="PoppinRegular12" textBreakStrategy="simple" style={styles.text}>
        {content || DEFAULT}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    marginHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 32,
    borderTopWidth: 1,
    borderTopColor: 'rgba(211, 217, 229, 1)',
  },
  flush: { marginHorizontal: 0 },
  text: { color: 'rgba(130, 140, 161, 1)' },
});
