import { StyleSheet, View } from 'react-native';
import type { DisputeList, DisputeRecord } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { chevronRight } from '@/ui/icons/kit';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface RecordListProps {
  list: DisputeList | null;
  records: DisputeRecord[] | null | undefined;
  /** A record is open in front of the list. */
  isCovered: boolean;
  onOpen: (record: DisputeRecord) => void;
  onClose: () => void;
}

/** The payments or complaints of the chosen period. */
export const RecordList = ({ list, records, isCovered, onOpen, onClose }: RecordListProps) => (
  <BottomSheet isCovered={isCovered} onClose={onClose}>
    <SheetTitle title="Complaint history" onClose={onClose} />
    <TextComponent variant="DMSansMedium14" style={styles.range}>
      {`Date range - ${list?.fromDate ?? ''} to ${list?.toDate ?? ''}`}
    </TextComponent>
    {!records?.length && (
      <TextComponent variant="DMSansMedium14" style={styles.range}>
        Nothing was found for these dates.
      </TextComponent>
    )}
    <View>
      {records?.map((record, index) => (
        <Touchable key={record.id} onPress={() => onOpen(record)} style={[styles.row, index > 0 && styles.ruled]}>
          <TextComponent variant="DMSansSemiBold14" style={styles.id}>
            {record.id}
          </TextComponent>
          <SvgImage source={{ uri: chevronRight(ink.muted) }} style={styles.chevron} />
        </Touchable>
      ))}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  range: { color: ink.muted },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 48 },
  ruled: { borderTopWidth: 1, borderColor: ink.line },
  id: { flex: 1, color: ink.text },
  chevron: { width: 7, height: 12 },
});
