import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { FONTS, SIZES } from '@/theme/theme';
import { ThemeButton, type ThemeButtonProps } from './buttons/ThemeButton';
import { PressArea } from './PressArea';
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
  /** The button is busy for as long as its promise takes. */
  confirmButton: AlertButton<unknown>;
  /** A tap beside the buttons, the back button and Escape do the same. Without it, they do what the other button does. */
  cancelButton?: AlertButton;
  visible: boolean;
};

/** Asks the user to confirm a step. */
export function AlertModal({ visible, ...props }: AlertModalProps) {
  return visible && <AlertSheet {...props} />;
}

function AlertSheet({ title, description, confirmButton, cancelButton }: Omit<AlertModalProps, 'visible'>) {
  const [isBusy, run] = useBusy();
  // The action shows its own failures. The caller decides whether the sheet closes.
  const confirm = () => run(async () => confirmButton.onPress());
  const leave = cancelButton?.onPress ?? confirm;

  // An answer may take minutes. "Cancel" rests, as it can't call anything back, but the user can leave. A phone hands the
  // taps on resting buttons to the page, where only those beside the sheet are meant so.
  const tap = (event?: GestureResponderEvent) => {
    if (!isBusy || event?.target === event?.currentTarget) leave();
  };

  return (
    <SheetLayer onClose={leave}>
      {/* Screen readers would take a control, with all its content, for a single button. */}
      <PressArea style={styles.page} onPress={tap}>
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
            <ThemeButton
              title={confirmButton.text}
              variant={confirmButton.variant || 'red-solid'}
              size="m"
              loading={isBusy}
              onPress={confirm}
            />
          </View>
        </View>
      </PressArea>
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
