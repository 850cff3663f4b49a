import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { getPucXml, pucCream } from '@/assets/payments/pictures';
import { ink } from '@/theme/ink';
import { Pill } from '@/ui/Pill';
import { RefreshLink } from '@/ui/RefreshLink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { FactRows } from '../FactRows';

interface PucCardProps {
  vehicle: VehicleRecord | undefined;
  isRefreshing: boolean;
  onRefresh: () => void;
}

/** The pollution certificate. The server says whether it is valid; the date doesn't decide. */
export function PucCard({ vehicle, isRefreshing, onRefresh }: PucCardProps) {
  const { puccNumber, puccExpiryDate, isPuccActive, isUpdatePuccEnabled } = vehicle?.pucDetails ?? {};
  const ends = puccExpiryDate && dayjs(puccExpiryDate).format('DD MMM YYYY');
  return (
    <View>
      <SvgImage source={{ uri: getPucXml() }} coverBack style={styles.edge} />
      <View style={styles.card}>
        <View style={styles.row}>
          <TextComponent variant="DMSansSemiBold16" style={styles.title}>
            PUC certificate
          </TextComponent>
          {isUpdatePuccEnabled && <RefreshLink title="Refresh details" isBusy={isRefreshing} onPress={onRefresh} />}
        </View>
        <View style={styles.state}>
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            {ends ? `PUC ${isPuccActive ? 'Expires' : 'Expired'} on ${ends}` : 'No PUC details found'}
          </TextComponent>
          {ends && (
            <Pill
              text={isPuccActive ? 'Active' : 'Inactive'}
              colors={
                isPuccActive
                  ? { color: '#0A6B43', backgroundColor: '#CDEFE0' }
                  : { color: '#B60C28', backgroundColor: '#FDE5E9' }
              }
            />
          )}
        </View>
        <FactRows
          rows={[
            ['Certificate number', puccNumber],
            ['Expiry date', ends],
            ['Registration RTO', vehicle?.rcRTO],
          ]}
        />
      </View>
      <SvgImage source={{ uri: getPucXml() }} coverBack style={[styles.edge, styles.mirrored]} />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { width: '100%', height: 10, overflow: 'hidden' },
  mirrored: { transform: [{ scaleY: -1 }] },
  card: { gap: 12, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: pucCream },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: ink.text },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ink.onDark,
  },
});
