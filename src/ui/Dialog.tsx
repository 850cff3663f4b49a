import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/theme/theme';
import { Modal, type ModalProps } from './Modal';
import { PressArea } from './PressArea';
import { SheetLayer } from './SheetLayer';

interface DialogProps extends ModalProps {
  title: string;
  /** Called by a tap outside the buttons. The back button and Escape call `onClose`, or this if there is none. */
  onPress?: () => void;
}

/** A question or a message on a card near the bottom of the screen, which its own controls close. */
export const Dialog = ({ onPress, ...body }: DialogProps) => (
  <SheetLayer onClose={body.onClose ?? onPress}>
    {/* Screen readers would take a control, with all its content, for a single button. */}
    <PressArea onPress={onPress} style={styles.page}>
      <View role="alertdialog" aria-label={body.title} style={styles.card}>
        <Modal {...body} />
      </View>
    </PressArea>
  </SheetLayer>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 30, cursor: 'auto' },
  card: {
    width: SIZES.width - 20,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 20,
    backgroundColor: COLORS.whiteColor,
  },
});
