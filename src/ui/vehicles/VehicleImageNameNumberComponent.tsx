import { StyleSheet, View } from 'react-native';
import { COLORS_NEW } from '@/theme/theme';
import { TextComponent } from '../TextComponent';
import { VehicleImage } from './VehicleImage';
import { VehicleNumberComponent } from './VehicleNumberComponent';

export interface VehicleImageNameNumberComponentProps {
  /** Ready to be shown. */
  name?: string;
  imageUrl?: string;
  variant: 'VAR_16' | 'VAR_14';
  rcNumber?: string | null;
  rcNumberType?: string;
  /** Frames the picture, as a small square. */
  hasBorder?: boolean;
}

const nameVariants = { VAR_16: 'PoppinBold16', VAR_14: 'PoppinSemiBold14' } as const;

/** A row: the vehicle's picture, with its name and number plate beside it. */
export const VehicleImageNameNumberComponent = ({
  name = '',
  imageUrl,
  variant,
  rcNumber,
  rcNumberType,
  hasBorder,
}: VehicleImageNameNumberComponentProps) => (
  <View style={styles.row}>
    <View style={[styles.frame, styles[variant], hasBorder && styles.bordered]}>
      <VehicleImage uri={imageUrl} />
    </View>
    <View style={styles.texts}>
      <TextComponent variant={nameVariants[variant]} numberOfLines={1} style={styles.name}>
        {name}
      </TextComponent>
      <VehicleNumberComponent value={rcNumber} type={rcNumberType} />
    </View>
  </View>
);

const { black, gray } = COLORS_NEW;

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: { width: '30%', justifyContent: 'center', overflow: 'hidden', padding: 4, borderColor: gray[12] },
  VAR_16: { borderRadius: 12 },
  VAR_14: { borderRadius: 20, maxWidth: 100 },
  bordered: { borderWidth: 2, aspectRatio: 1, maxWidth: 60 },
  texts: { flex: 1, gap: 8 },
  name: { maxWidth: '100%', color: black[2] },
});
