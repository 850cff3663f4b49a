import { Pressable, StyleSheet, Text, View } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { FONTS, SIZES } from '@/theme/theme';
import { ThemeButton, type ThemeButtonProps } from './buttons/ThemeButton';
import { SheetLayer } from './SheetLayer';
import { useBusy } from './useBusy';

export type AlertButton<Result = void> = {
  text: string;
  variant?: ThemeButtonProps['variant'];
  onPress: () => Result;
};

export type AlertModalProps = {
  title: string;
  description?: string;
  /** Shows that it is busy for as long as its promise takes. */
  confirmButton?: AlertButton<unknown>;
  cancelButton?: AlertButton;
  visible: boolean;
  /** A tap on anything but the two buttons. The back button and Escape do what the cancel button does, or else this. */
  onClose?: () => void;
};

/** Asks before something is done. */
export function AlertModal({ visible, ...props }: AlertModalProps) {
  return visible && <AlertSheet {...props} />;
}

function AlertSheet({ title, description, confirmButton, cancelButton, onClose }: Omit<AlertModalProps, 'visible'>) {
  const [isBusy, run] = useBusy();
  // The action tells of its own failures; the sheet stays as the caller leaves it.
  const confirm = () => run(async () => confirmButton?.onPress()).catch(() => undefined);

  const leave = cancelButton?.onPress ?? onClose;

  return (
    <SheetLayer onClose={() => !isBusy && leave?.()}>
      {/* Not a control for screen readers, which would take all that is in it for one. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.page} onPress={() => !isBusy && onClose?.()}>
        <View role="alertdialog" aria-label={title} style={styles.sheet}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{description}</Text>
          <View style={styles.buttons}>
            {cancelButton && (
              <ThemeButton
                title={cancelButton.text}
                variant={cancelButton.variant || 'black'}
                size="m"
                disabled={isBusy}
                onPress={cancelButton.onPress}
              />
            )}
            {confirmButton && (
              <ThemeButton
                title={confirmButton.text}
                variant={confirmButton.variant || 'red-solid'}
                size="m"
                loading={isBusy}
                onPress={confirm}
              />
            )}
          </View>
        </View>
      </Pressable>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'flex-end',
    padding: 16,
    paddingBottom: deviceInfo.hasNotch ? 40 : 20,
    cursor: 'auto',
  },
  sheet: {
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 20,
    backgroundColor: '#fff',
  },
  title: { fontFamily: FONTS.plusJakartaSansBold, fontSize: 16, lineHeight: 24, color: '#000' },
  description: {
    width: SIZES.width - 90,
    marginVertical: 10,
    paddingVertical: 5,
    fontFamily: FONTS.plusJakartaSansRegular,
    fontSize: 12,
    lineHeight: 18,
    color: '#4D4D54',
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
});
