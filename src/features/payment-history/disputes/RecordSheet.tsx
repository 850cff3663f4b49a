import { StyleSheet, View } from 'react-native';
import type { DisputeRecord } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';

interface RecordSheetProps {
  /** What the record is about. */
  kind: 'Transaction' | 'Complaint';
  record: DisputeRecord | null;
  onClose: () => void;
}

/** All facts about one payment or complaint. */
export function RecordSheet({ kind, record, onClose }: RecordSheetProps) {
  const colorOf = (paramId: unknown) => {
    // Still being worked at, it has no success yet.
    if (record?.success == null || paramId !== record.successParamId) return '#151E30';
    return record.success ? '#14CC33' : '#F02929';
  };
  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle title="Query response" onClose={onClose} />
      <TextComponent variant="DMSansMedium14" style={styles.muted}>
        {`${kind} ID - ${record?.id ?? ''}`}
      </TextComponent>
      <View style={styles.boxes}>
        {record?.params?.map(
          ({ paramId, paramName, paramValue }) =>
            !!paramValue && (
              <View key={paramId} style={styles.box}>
                <TextComponent variant="DMSansRegular12" style={styles.muted}>
                  {paramName}
                </TextComponent>
                <TextComponent variant="DMSansSemiBold14" style={{ color: colorOf(paramId) }}>
                  {paramValue}
                </TextComponent>
              </View>
            ),
        )}
      </View>
      <ThemeButton title="Done" onPress={onClose} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  muted: { color: ink.muted },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  box: {
    flexBasis: '46%',
    flexGrow: 1,
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderColor: '#4D5970',
    borderRadius: 12,
  },
});
