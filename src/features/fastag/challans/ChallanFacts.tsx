import { StyleSheet, View } from 'react-native';
import type { ChallanRecord, VehicleRecord } from '@/api/types/motorClub';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { FactRows } from '../FactRows';
import { challanDay } from './challanDay';

interface ChallanFactsProps {
  challan: ChallanRecord;
  vehicle: VehicleRecord;
  /** Also shows the place and whether the fine is paid. */
  isWhole?: boolean;
}

/** The facts of a traffic fine. */
export const ChallanFacts = ({ challan, vehicle, isWhole }: ChallanFactsProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <TextComponent variant="DMSansSemiBold14" style={styles.number}>
        {challan.challanNumber}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.muted}>
        {challanDay(challan.challanPaymentDate)}
      </TextComponent>
    </View>
    <View style={styles.line} />
    <FactRows
      missing="N/A"
      rows={[
        ['Vehicle no.', vehicle.rcNumber],
        ['Offence', challan.offenseDetails],
        ['Offence date', challanDay(challan.challanDate)],
        ...(isWhole ? [['Place of challan', challan.challanPlace] as [string, string | undefined]] : []),
        ['State', challan.state],
        ['RTO', challan.rto],
        ['Name of person', challan.accusedName],
        ...(isWhole ? [['Status', challan.isChallanPaid ? 'Paid' : 'Pending'] as [string, string]] : []),
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: { flex: 1, color: ink.text },
  muted: { color: ink.muted },
  line: { height: 1, backgroundColor: ink.line },
});
