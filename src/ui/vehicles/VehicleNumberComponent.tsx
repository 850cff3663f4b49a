import { StyleSheet, View } from 'react-native';
import { restructureRCNumber, withoutSpaces } from '@/common/rules/registration';
import { COLORS_NEW } from '@/theme/theme';
import { TextComponent } from '../TextComponent';
import { PlateStrip } from './PlateStrip';

const { white, black, blue } = COLORS_NEW;

export interface VehicleNumberComponentProps {
  /** As it is stored, with or without spaces. */
  value?: string | null;
  /** "rounded" without it; anything else has square corners. */
  type?: string;
  /** White, in a frame of the strip's colour. */
  isNew?: boolean;
  /** As wide as its number, in the middle. Otherwise it fills its place. */
  center?: boolean;
  adjustsFontSizeToFit?: boolean;
  /** For a narrow place: the letters stand closer together. */
  isTight?: boolean;
}

/** A registration number as it stands on the vehicle. */
export function VehicleNumberComponent({
  value,
  type = 'rounded',
  isNew,
  center,
  adjustsFontSizeToFit,
  isTight,
}: VehicleNumberComponentProps) {
  const isRounded = type === 'rounded';
  const usual = isNew ? 'DMSansBold12_2' : isRounded ? 'PoppinBold10_2' : 'PoppinBold12_2';
  return (
    <View style={[styles.plate, isRounded && styles.rounded, isNew && styles.framed, center && styles.centred]}>
      <PlateStrip color={isNew ? blue[17] : blue[10]} />
      <View style={[styles.field, isNew ? styles.whiteField : styles.blackField, isRounded && styles.roundedEnd]}>
        <TextComponent
          variant={isTight ? 'PoppinBold10' : usual}
          numberOfLines={1}
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          style={[styles.number, isNew && styles.newNumber]}
        >
          {restructureRCNumber(withoutSpaces(value ?? ''))}
        </TextComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { flexDirection: 'row', overflow: 'hidden' },
  rounded: { borderRadius: 4 },
  framed: { borderWidth: 1, borderColor: blue[17], backgroundColor: blue[17] },
  centred: { alignSelf: 'center' },
  field: { flexShrink: 1, justifyContent: 'center', paddingHorizontal: 6, paddingVertical: 4 },
  blackField: { backgroundColor: black[16] },
  whiteField: { backgroundColor: white[1], paddingTop: 6 },
  roundedEnd: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  number: { color: white[1], textTransform: 'uppercase' },
  newNumber: { color: blue[17] },
});
