import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { daughter, father, fatherInLaw, mother, motherInLaw, son, spouse } from '@/assets/risk/pictures';
import { haptics } from '@/platform/haptics';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { type Family, type QuestionProps, type Relation, relations } from './answers';
import { Mark } from './Mark';

const names: Record<Relation, string> = {
  spouse: 'Spouse',
  daughter: 'Daughter',
  son: 'Son',
  father: 'Father',
  mother: 'Mother',
  fatherInLaw: 'Father in-law',
  motherInLaw: 'Mother in-law',
};

const pictures: Record<Relation, string> = { spouse, daughter, son, father, mother, fatherInLaw, motherInLaw };

const MOST = 4;
type Child = 'daughter' | 'son';
const isChild = (relation: Relation): relation is Child => relation === 'daughter' || relation === 'son';

/** The rows of the cards, of three, two and two. */
const rows = [relations.slice(0, 3), relations.slice(3, 5), relations.slice(5)];

const unknown = { healthStatus: null };

/** The people who depend on the user. After a change their health is asked for again. */
export function FamilyQuestion({ answers: { family }, onAnswer }: QuestionProps) {
  // Unpicked relations keep their count, for when they are picked again.
  const [counts, setCounts] = useState({
    daughter: [family.daughter ?? unknown].flat().length,
    son: [family.son ?? unknown].flat().length,
  });

  const answer = (picked: Relation[], now = counts) => {
    const entries = relations
      .filter((relation) => picked.includes(relation))
      .map((relation) => [relation, isChild(relation) ? Array(now[relation]).fill(unknown) : unknown]);
    onAnswer({ family: Object.fromEntries(entries) as Family });
  };
  const picked = relations.filter((relation) => family[relation]);

  const toggle = (relation: Relation) => {
    haptics.light();
    answer(picked.includes(relation) ? picked.filter((other) => other !== relation) : [...picked, relation]);
  };

  const count = (child: Child, change: 1 | -1) => {
    const changed = { ...counts, [child]: Math.min(MOST, Math.max(1, counts[child] + change)) };
    setCounts(changed);
    answer(picked, changed);
    haptics.light();
  };

  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((relation) => {
            const isPicked = picked.includes(relation);
            return (
              <View key={relation} style={styles.place}>
                <Touchable
                  role="checkbox"
                  aria-label={names[relation]}
                  aria-checked={isPicked}
                  onPress={() => toggle(relation)}
                  style={[styles.card, isPicked && styles.picked]}
                >
                  <SvgImage source={{ uri: pictures[relation] }} style={styles.picture} />
                  <Mark isChosen={isPicked} style={styles.mark} />
                  <TextComponent
                    variant="DMSansMedium12"
                    numberOfLines={1}
                    allowFontScaling={false}
                    style={styles.name}
                  >
                    {names[relation]}
                  </TextComponent>
                </Touchable>
                {isPicked && isChild(relation) && (
                  <Counter name={names[relation]} value={counts[relation]} onCount={(by) => count(relation, by)} />
                )}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

interface CounterProps {
  name: string;
  value: number;
  onCount: (change: 1 | -1) => void;
}

const Counter = ({ name, value, onCount }: CounterProps) => (
  <View style={styles.counter}>
    <Touchable aria-label={`Fewer: ${name}`} hitSlop={10} onPress={() => onCount(-1)} style={styles.sign}>
      <TextComponent variant="DMSansSemiBold16" style={styles.onBlue}>
        −
      </TextComponent>
    </Touchable>
    <TextComponent variant="DMSansSemiBold14" aria-label={`${name}: ${value}`} style={styles.onBlue}>
      {value}
    </TextComponent>
    <Touchable aria-label={`More: ${name}`} hitSlop={10} onPress={() => onCount(1)} style={styles.sign}>
      <TextComponent variant="DMSansSemiBold16" style={styles.onBlue}>
        +
      </TextComponent>
    </Touchable>
  </View>
);

const GAP = 12;
const WIDTH = (SIZES.width - 32 - 2 * GAP) / 3;
const PICTURE = 80;

const styles = StyleSheet.create({
  rows: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  place: { width: WIDTH },
  card: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    paddingBottom: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picked: { borderColor: ink.brand, backgroundColor: '#F5F8FF' },
  picture: { width: PICTURE, height: PICTURE },
  mark: { position: 'absolute', top: 6, right: 6 },
  name: { color: ink.text },
  counter: {
    position: 'absolute',
    top: 12 + PICTURE - 22,
    left: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 26,
    borderRadius: 13,
    backgroundColor: ink.brand,
  },
  sign: { alignItems: 'center', justifyContent: 'center', width: 28, height: 26 },
  onBlue: { color: ink.onDark },
});
