import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { VehicleRecord } from '@/api/types/motorClub';
import { beacon, getPlusIconXml, moreColumn } from '@/assets/icons';
import { leaveScreen } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { BackArrow } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useSos } from '@/ui/useSos';
import { VehicleMenu } from './VehicleMenu';

interface MotorClubHeaderProps {
  /** In place of going back, or home when nothing lies beneath. */
  onBack?: () => void;
  title?: string;
  /** Stands after the title. */
  titleComponent?: ReactNode;
  /** The arrow on a white disc, for pictures behind it. */
  roundedBack?: boolean;
  hasBorder?: boolean;
  hasSoS?: boolean;
  hasAdd?: boolean;
  handleAddVehical?: () => void;
  /** The vehicle that the page shows; its menu deletes it. Without one there is no menu. */
  vehicle?: VehicleRecord;
  /** How many vehicles wait for the user's confirmation. */
  pendingVehicles?: number;
  /** A red dot on the menu. */
  epsilonMark?: boolean;
}

/** The top of the motor club's pages, from the status bar on. */
export function MotorClubHeader({
  onBack = leaveScreen,
  title,
  titleComponent,
  roundedBack,
  hasBorder,
  hasSoS,
  hasAdd,
  handleAddVehical,
  vehicle,
  pendingVehicles = 0,
  epsilonMark,
}: MotorClubHeaderProps) {
  const { top } = useSafeAreaInsets();
  const [isSosBusy, handleSOSClick] = useSos();
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  return (
    <View style={[styles.header, { paddingTop: top + 12 }, hasBorder && styles.border]}>
      <Touchable aria-label="Back" hitSlop={8} onPress={onBack} style={roundedBack && styles.disc}>
        <SvgImage source={{ uri: BackArrow(ink.text) }} style={roundedBack ? styles.smallArrow : styles.arrow} />
      </Touchable>
      <View style={styles.title}>
        {title && (
          <TextComponent variant="PoppinBold16" role="heading" numberOfLines={1} style={styles.titleText}>
            {title}
          </TextComponent>
        )}
        {titleComponent}
      </View>
      {hasSoS && (
        <Touchable
          aria-label="SOS"
          hitSlop={8}
          loading={isSosBusy}
          onPress={handleSOSClick}
          style={[styles.sos, isSosBusy && styles.busy]}
        >
          <SvgImage source={{ uri: beacon('#FFFFFF') }} style={styles.siren} />
          <TextComponent variant="DMSansSemiBold12_4" style={styles.sosText}>
            SOS
          </TextComponent>
        </Touchable>
      )}
      {hasAdd && (
        <Touchable aria-label="Add vehicle" hitSlop={8} onPress={handleAddVehical} style={styles.add}>
          <SvgImage source={{ uri: getPlusIconXml() }} style={styles.plus} />
        </Touchable>
      )}
      {vehicle && (
        <>
          <Touchable
            aria-label="Vehicle menu"
            aria-expanded={isMenuOpen}
            hitSlop={8}
            onPress={() => setIsMenuOpen(true)}
          >
            <SvgImage source={{ uri: moreColumn(ink.text) }} style={styles.more} />
            {epsilonMark && <View style={styles.dot} />}
          </Touchable>
          <VehicleMenu
            key={vehicle.id}
            vehicleId={vehicle.id}
            isOpen={isMenuOpen}
            onClose={() => setIsMenuOpen(false)}
            pendingVehicles={pendingVehicles}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12, paddingHorizontal: 16 },
  border: { borderBottomWidth: 1, borderColor: ink.line },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
  },
  arrow: { width: 24, height: 24 },
  smallArrow: { width: 20, height: 20 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flex: 1, color: ink.text },
  sos: {
    width: 89,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 16,
    backgroundColor: '#E42342',
  },
  busy: { opacity: 0.5 },
  siren: { width: 16, height: 16 },
  sosText: { color: ink.onDark },
  add: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ink.text,
    borderRadius: 16,
  },
  plus: { width: 14, height: 14 },
  more: { width: 24, height: 24 },
  dot: { position: 'absolute', top: 0, right: 0, width: 8, height: 8, borderRadius: 4, backgroundColor: '#E72445' },
});
