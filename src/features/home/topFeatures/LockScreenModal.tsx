import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';
import { LockFeatureContent } from './LockFeatureContent';
import type { TopFeatureKey } from './table';

export type LockScreenModalProps = {
  isModalVisible: boolean;
  /** Closes the sheet. */
  setModalVisible: () => void;
  feature: TopFeatureKey;
};

/** The explanation of a locked feature, as a sheet. */
export const LockScreenModal = ({ isModalVisible, setModalVisible, feature }: LockScreenModalProps) =>
  isModalVisible && (
    <SheetLayer onClose={setModalVisible} tapCloses>
      <View style={styles.sheet}>
        <LockFeatureContent feature={feature} setModalVisible={setModalVisible} />
      </View>
    </SheetLayer>
  );

const styles = StyleSheet.create({
  sheet: {
    maxHeight: SIZES.height,
    paddingVertical: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#FFF',
  },
});
