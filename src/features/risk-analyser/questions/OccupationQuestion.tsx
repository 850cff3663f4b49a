import { StyleSheet, View } from 'react-native';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useOccupations } from '@/ui/useOccupations';
import type { QuestionProps } from './answers';
import { OptionRow } from './OptionRow';

export function OccupationQuestion({ answers, onAnswer }: QuestionProps) {
  const { data, dataStatus, retry } = useOccupations();
  if (!data) {
    return (
      <View style={styles.coming}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  return (
    <View role="radiogroup" aria-label="Occupation" style={styles.list}>
      {data.map(({ id, occupationType }) => (
        <OptionRow
          key={id}
          label={occupationType}
          isChosen={id === answers.occupationId}
          onPress={() => onAnswer({ occupationId: id })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  coming: { height: 240 },
  list: { gap: 8 },
});
