import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { TextComponent } from '../TextComponent';

const PLAIN = '#D3D9E5';

export type NivoraProgressBarProps = {
  activeStep: number;
  /** One marker for each of five steps, in place of three groups of steps. */
  fromOb: boolean;
  nivoraData?: { houseDetails?: { houseType?: string | null } | null } | null;
};

type Marker = {
  name: string;
  first: number;
  last: number;
};

const SINGLE_STEPS: Marker[] = ['Members', 'Health', 'Expense', 'Assets', 'Income'].map((name, at) => ({
  name,
  first: at + 1,
  last: at + 1,
}));

const groups = (isOwner: boolean): Marker[] => [
  { name: 'Personal', first: 0, last: 4 },
  { name: 'Family', first: 5, last: 7 },
  // An owner is also asked for the value of the house.
  { name: 'House', first: 8, last: isOwner ? 11 : 10 },
];

/** The progress of the risk analyser's questions: the finished steps, and the current step with its name. */
export function NivoraProgressBar({ activeStep, fromOb, nivoraData }: NivoraProgressBarProps) {
  const markers = fromOb ? SINGLE_STEPS : groups(nivoraData?.houseDetails?.houseType === 'OWNED');
  // The last group keeps its place at step 11, whatever the house.
  const end = fromOb ? 5 : 11;
  const current = markers.findLastIndex(({ first }) => activeStep >= first && activeStep <= end);
  const lineWidth = fromOb ? 12 : Math.max(12, (SIZES.width - 256) / 2);

  const textOf = ({ name, first, last }: Marker) =>
    fromOb ? name : `${name} ${activeStep - first + 1}/${last - first + 1}`;

  return (
    <View style={styles.row}>
      {markers.map((marker, at) => {
        const isDone = fromOb ? activeStep > marker.last : at < current;
        return (
          <Fragment key={marker.name}>
            {at === current ? (
              <View style={styles.pill}>
                <TextComponent variant="DMSansSemiBold12" style={styles.name}>
                  {textOf(marker)}
                </TextComponent>
              </View>
            ) : (
              <View style={[styles.dot, isDone && styles.done]} />
            )}
            {at < markers.length - 1 && (
              <View style={[styles.line, { width: lineWidth }, isDone && { backgroundColor: ink.good }]} />
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pill: { paddingVertical: 6, paddingHorizontal: 10, borderWidth: 1, borderColor: ink.brand, borderRadius: 16 },
  name: { color: ink.brand },
  dot: { width: 12, height: 12, borderWidth: 1.5, borderColor: PLAIN, borderRadius: 6 },
  done: { borderColor: ink.good, backgroundColor: ink.good },
  line: { height: 2, borderRadius: 1, backgroundColor: PLAIN },
});
