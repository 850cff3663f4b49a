import { StyleSheet, View } from 'react-native';
import { healthAverage, healthGood, healthPoor } from '@/assets/risk/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { membersOf, type QuestionProps } from './answers';
import { Mark } from './Mark';

const choices = [
  {
    title: 'Healthy',
    value: 'GOOD',
    text: 'Good health means being generally healthy and free from major health issues',
    icon: healthGood,
  },
  {
    title: 'Average',
    value: 'AVERAGE',
    text: 'Average health refers to having manageable medical conditions such as diabetes, high blood pressure, asthma, etc.',
    icon: healthAverage,
  },
  {
    title: 'Needs Care',
    value: 'POOR',
    text: 'Dealing with significant health challenges such as critical illnesses (e.g., cancer, heart conditions)',
    icon: healthPoor,
  },
] as const;

/** The user's own health. A second tap takes the answer back. */
export function HealthQuestion({ answers: { family }, onAnswer }: QuestionProps) {
  const chosen = membersOf({ self: family.self ?? [] })[0]?.healthStatus;
  return (
    <View role="radiogroup" aria-label="Health condition" style={styles.list}>
      {choices.map(({ title, value, text, icon }) => {
        const isChosen = value === chosen;
        return (
          <Touchable
            key={value}
            role="radio"
            aria-label={title}
            aria-checked={isChosen}
            onPress={() => onAnswer({ family: { ...family, self: { healthStatus: isChosen ? null : value } } })}
            style={[styles.card, isChosen && styles.chosen]}
          >
            <View style={styles.row}>
              <SvgImage source={{ uri: icon }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold16" style={styles.title}>
                {title}
              </TextComponent>
              <Mark isChosen={isChosen} />
            </View>
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {text}
            </TextComponent>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  chosen: { borderColor: ink.brand, backgroundColor: '#F5F8FF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40 },
  title: { flex: 1, color: ink.text },
  text: { color: ink.muted },
});
