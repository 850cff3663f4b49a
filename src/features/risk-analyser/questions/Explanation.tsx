import { StyleSheet, View } from 'react-native';
import { houseTypes, type RiskAmount, riskAmounts } from '@/common/riskQuestions';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import type { Answers } from './answers';
import type { Question } from './steps';

const isAmount = (question: Question): question is RiskAmount => question in riskAmounts;

function explanationOf(question: Question, { houseType }: Answers) {
  if (question === 'houseType') return houseTypes[houseType ?? 'OWNED'];
  return isAmount(question) ? riskAmounts[question].explanation : undefined;
}

/** Explains a question of the long questionnaire, or the chosen occupation. */
export function Explanation({ question, answers }: { question?: Question; answers: Answers }) {
  const occupations = useAppSelector(({ getOccupations }) => getOccupations.data?.data);
  const occupation =
    question === 'occupationId' ? occupations?.find(({ id }) => id === answers.occupationId) : undefined;
  const about = occupation
    ? { heading: occupation.occupationType, points: occupation.description ?? [] }
    : question && explanationOf(question, answers);
  if (!about) return null;
  return (
    <View style={styles.card}>
      <TextComponent variant="DMSansSemiBold14" style={{ color: ink.text }}>
        {about.heading}
      </TextComponent>
      {about.points.map((point, at) => (
        <TextComponent key={point} variant="DMSansRegular12" style={{ color: ink.muted }}>
          {!occupation && about.points.length > 1 ? `${at + 1}. ${point}` : point}
        </TextComponent>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 12, borderRadius: 12, backgroundColor: '#F3F6FF' },
});
