import { StyleSheet, View } from 'react-native';
import { capitalised } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { HealthStatus, QuestionProps } from './answers';

const pills = [
  ['GOOD', 'Good'],
  ['AVERAGE', 'Average'],
  ['POOR', 'Needs Care'],
] as const;

const names: Partial<Record<string, string>> = { fatherInLaw: 'Father in-law', motherInLaw: 'Mother in-law' };
const nameOf = (relation: string) => names[relation] ?? capitalised(relation);

/** The health of each person who was picked. */
export function FamilyHealthQuestion({ answers: { family }, onAnswer }: QuestionProps) {
  const blocks = Object.entries(family)
    .filter(([relation]) => relation !== 'self')
    .flatMap(([relation, held]) =>
      [held].flat().map(({ healthStatus }, at) => ({
        title: `${nameOf(relation)}${Array.isArray(held) ? ` ${at + 1}` : ''}'s Health`,
        healthStatus,
        choose: (status: HealthStatus) => {
          const changed = { healthStatus: status };
          onAnswer({ family: { ...family, [relation]: Array.isArray(held) ? held.with(at, changed) : changed } });
        },
      })),
    );

  return (
    <View style={styles.list}>
      {blocks.map(({ title, healthStatus, choose }) => (
        <View key={title} role="radiogroup" aria-label={title} style={styles.block}>
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            {title}
          </TextComponent>
          <View style={styles.pills}>
            {pills.map(([value, label]) => {
              const isChosen = value === healthStatus;
              return (
                <Touchable
                  key={value}
                  role="radio"
                  aria-label={label}
                  aria-checked={isChosen}
                  onPress={() => choose(value)}
                  style={[styles.pill, isChosen && styles.chosen]}
                >
                  <TextComponent
                    variant="DMSansMedium14"
                    numberOfLines={1}
                    style={{ color: isChosen ? ink.brand : ink.muted }}
                  >
                    {label}
                  </TextComponent>
                </Touchable>
              );
            })}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24 },
  block: { gap: 12 },
  title: { color: ink.text },
  pills: { flexDirection: 'row', gap: 8 },
  pill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 22,
    backgroundColor: ink.onDark,
  },
  chosen: { borderColor: ink.brand, backgroundColor: '#F5F8FF' },
});
