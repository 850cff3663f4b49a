import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { RefreshLink } from '@/ui/RefreshLink';
import { TextComponent } from '@/ui/TextComponent';
import { BalanceTime } from '../tag/BalanceTime';
import { useFastag } from '../tag/useFastag';

interface PresentBalanceProps {
  vehicle: VehicleRecord;
  isUpdating: boolean;
  onUpdate: () => void;
}

/** The tag's balance before the recharge. */
export function PresentBalance({ vehicle, isUpdating, onUpdate }: PresentBalanceProps) {
  const { fastag } = useFastag(vehicle.id);
  const update = () => {
    onUpdate();
    logVehicleEvent('MC_Fastag_refresh_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Date_of_refresh: fastag?.lastUpdatedAt,
    });
  };
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <TextComponent variant="DMSansRegular12" style={styles.muted}>
          FASTag balance
        </TextComponent>
        <TextComponent variant="DMSansSemiBold20" style={styles.text}>
          ₹ {fastag?.currentBalance}
        </TextComponent>
        <BalanceTime at={fastag?.lastUpdatedAt} />
      </View>
      {fastag?.isUpdateEnabled && <RefreshLink title="Update" isBusy={isUpdating} onPress={update} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  texts: { flex: 1, gap: 4 },
  muted: { color: ink.muted },
  text: { color: ink.text },
});
