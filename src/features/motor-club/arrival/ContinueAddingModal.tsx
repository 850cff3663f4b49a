import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { VehicleNumberComponent } from '@/ui/vehicles/VehicleNumberComponent';

interface ContinueAddingModalProps {
  open: boolean;
  rcNumber: string;
  addingLoading: boolean;
  /** Back to the screen. */
  onClose: () => void;
  onContinue: () => void;
  onSkip: () => void;
}

const Arrow = drawing(arrowRight('#FFFFFF'));

/** Shown to a user who leaves after typing a whole number: offers to add that vehicle. */
export const ContinueAddingModal = ({
  open,
  rcNumber,
  addingLoading,
  onClose,
  onContinue,
  onSkip,
}: ContinueAddingModalProps) =>
  open && (
    <BottomSheet tapCloses={false} onClose={onClose}>
      <View style={styles.plate}>
        <VehicleNumberComponent value={rcNumber} />
      </View>
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        The ultimate vehicle experience awaits you!
      </TextComponent>
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        Add your vehicle to motor club and experience seamless vehicle management
      </TextComponent>
      <PrimaryButton title="Continue" ImageComponent={Arrow} loading={addingLoading} onPress={onContinue} />
      <Touchable onPress={onSkip} style={styles.skip}>
        <TextComponent variant="DMSansSemiBold14" style={styles.skipText}>
          Skip
        </TextComponent>
      </Touchable>
    </BottomSheet>
  );

const styles = StyleSheet.create({
  plate: { alignSelf: 'flex-start' },
  title: { color: ink.text },
  text: { color: '#374257' },
  skip: { height: 44, alignItems: 'center', justifyContent: 'center' },
  skipText: { color: ink.brand },
});
