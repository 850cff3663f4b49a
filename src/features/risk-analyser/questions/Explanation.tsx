import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import type { Answers } from './answers';
import type { Question } from './steps';

interface About {
  title: string;
  lines: string[];
  isNumbered?: boolean;
}

const texts: Partial<Record<Question, About>> = {
  annualIncome: {
    title: 'What does annual income mean?',
    lines: [
      'This is the total income earned by an individual or a household in a year including salaries, wages, bonuses, investment returns, rental income, and other sources of income.',
    ],
  },
  monthlyEmi: {
    title: 'What’s monthly EMI?',
    lines: [
      'This is the fixed amount of money that you may be paying towards a loan each month. It includes home loan, car loan, personal loan, etc.',
    ],
  },
  monthlyExpenditure: {
    title: 'How to calculate monthly expenses?',
    lines: [
      'This is the total amount of money you would be spending in a month. It includes expenses such as housing, utility bills, groceries, etc.',
    ],
  },
  houseType: {
    title: 'Owned house',
    lines: ['Owned house refers to the property that is fully owned by you or your family member.'],
  },
  houseValue: {
    title: 'Value of house is determined basis the below',
    lines: [
      'Several factors such as its condition, location, etc',
      'Total Property Value is calculated by multiplying super build up area to sq/ft rate of your area.',
    ],
    isNumbered: true,
  },
  assetValue: {
    title: 'Value of home assets is determined basis the below',
    lines: [
      'Electrical & Audio Visual Equipments',
      'Jewellery & Valuables in Safe Deposit Box (Excluding Cash)',
      'Furniture & Fixtures etc.',
    ],
    isNumbered: true,
  },
};

const rentedHouse: About = {
  title: 'Rented house',
  lines: ['Your rented house is the property you live in and pay a fixed amount for every month.'],
};

/** What a question of the long questionnaire means, and what the chosen occupation does. */
export function Explanation({ question, answers }: { question?: Question; answers: Answers }) {
  const occupations = useAppSelector(({ getOccupations }) => getOccupations.data?.data);
  const occupation =
    question === 'occupationId' ? occupations?.find(({ id }) => id === answers.occupationId) : undefined;
  const about: About | undefined = occupation
    ? { title: occupation.occupationType, lines: occupation.description ?? [] }
    : question === 'houseType' && answers.houseType === 'RENTED'
      ? rentedHouse
      : question && texts[question];
  if (!about) return null;
  return (
    <View style={styles.card}>
      <TextComponent variant="DMSansSemiBold14" style={{ color: ink.text }}>
        {about.title}
      </TextComponent>
      {about.lines.map((line, at) => (
        <TextComponent key={line} variant="DMSansRegular12" style={{ color: ink.muted }}>
          {about.isNumbered ? `${at + 1}. ${line}` : line}
        </TextComponent>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 12, borderRadius: 12, backgroundColor: '#F3F6FF' },
});
