import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { COLORS_NEW } from '@/theme/theme';
import { TextComponent } from '../TextComponent';
import { VehicleNumberComponent } from './VehicleNumberComponent';

export interface VehicleNameNumberProps extends Pick<VehicleRecord, 'make' | 'model' | 'rcNumber'> {
  rcNumberType?: string;
  isNew?: boolean;
  onPressName?: () => void;
  adjustsFontSizeToFit?: boolean;
}

/** The name above the number plate. What is missing stays empty. */
export function VehicleNameNumber({
  make,
  model,
  rcNumber,
  rcNumberType,
  isNew,
  onPressName,
  adjustsFontSizeToFit,
}: VehicleNameNumberProps) {
  return (
    <View style={styles.column}>
      <View style={[styles.line, !isNew && styles.underlined]}>
        <TextComponent
          variant={isNew ? 'DMSansBold16_1' : 'PoppinBold20'}
          numberOfLines={1}
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          onPress={onPressName}
          style={isNew ? styles.newName : styles.name}
        >
          {getVehicleDisplayName({ make, model })}
        </TextComponent>
      </View>
      <VehicleNumberComponent
        value={rcNumber}
        type={rcNumberType}
        isNew={isNew}
        center
        adjustsFontSizeToFit={adjustsFontSizeToFit}
      />
    </View>
  );
}

const { blue, gray } = COLORS_NEW;

const styles = StyleSheet.create({
  column: { alignItems: 'center', maxWidth: '100%', gap: 8 },
  line: { maxWidth: '100%' },
  underlined: { borderBottomWidth: 1.5, borderColor: gray[13] },
  name: { color: gray[13], letterSpacing: 0.5 },
  newName: { color: blue[17], letterSpacing: -0.48 },
});
