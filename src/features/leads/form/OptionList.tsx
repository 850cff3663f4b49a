/*
 * Shows the choices of one question as a radio list in a sheet, or a card with a retry while they
 * load or have failed to. The selected row is looked up from the value, the list starts there, and
 * a tap hands the value of that row to `onChoose`. Closing the sheet afterwards is left to the
 * caller.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { HotLeadFieldOption } from '@/api/types/leads';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { LeadSheet } from '../LeadSheet';
import type { Question } from './input';

/**
 * The height of every row, which `getItemLayout` relies on: row 5 starts at 5 * 54 = 270. Knowing
 * this ahead lets `FlatList` start at a row that it hasn't rendered yet, so a row that grew with
 * its text would put the list in the wrong place.
 */
const ROW = 54;

interface OptionListProps {
  field: Question;
  value: unknown;
  onClose: () => void;
  /** To the list before this one. */
  onBack?: () => void;
  onChoose: (value: HotLeadFieldOption['value']) => void;
}

/** The choices of a question, in a sheet. It opens at the selected choice. */
export function OptionList({ field, value, onClose, onBack, onChoose }: OptionListProps) {
  // A question whose choices come with the form has none of these flags and goes straight to the
  // list.
  const { name, dataLoading = false, dataLoadingError = false, asyncCall } = field;
  const options = field.option ?? [];
  // This is -1 when nothing is chosen or the stored value is no longer offered. Then no row is
  // checked and the list starts at the top, as it does for row 0.
  const selected = options.findIndex((each) => each.value === value);
  return (
    <LeadSheet title={`Select ${name}`} onClose={onClose} onBack={onBack}>
      {dataLoading || dataLoadingError ? (
        <View style={styles.wait}>
          <DataFetchingCard
            dataStatus={{ loading: dataLoading, hasError: dataLoadingError }}
            retryCall={() => asyncCall?.()}
          />
        </View>
      ) : (
        <FlatList
          data={options}
          keyboardShouldPersistTaps="handled"
          role="radiogroup"
          aria-label={name}
          initialScrollIndex={selected > 0 ? selected : undefined}
          getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <Touchable
              role="radio"
              aria-checked={index === selected}
              onPress={() => onChoose(item.value)}
              style={[styles.row, index < options.length - 1 && styles.line]}
            >
              <TextComponent
                variant={index === selected ? 'DMSansBold14' : 'DMSansMedium14'}
                numberOfLines={2}
                style={styles.text}
              >
                {item.label}
              </TextComponent>
            </Touchable>
          )}
        />
      )}
    </LeadSheet>
  );
}

const styles = StyleSheet.create({
  wait: { height: 240 },
  row: { height: ROW, justifyContent: 'center' },
  line: { borderBottomWidth: 1, borderColor: '#EBEEF5' },
  text: { color: ink.text },
});
