import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HotLeadCategory } from '@/api/types/leads';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { titleOf } from '../entry/category';
import { useLeadCategory } from '../entry/useLeadCategory';
import { isComplete } from '../form/checks';
import type { Question } from '../form/input';
import { Questions } from '../form/Questions';
import { type HotLeadInputChange, useLeadForm } from '../form/useLeadForm';
import { LeadPage } from '../LeadPage';
import { NoCategory } from '../NoCategory';
import { useVehicleLists } from './useVehicleLists';

/** The form for a new vehicle, which has no number yet. */
export function HotLeadVehicleDetailsScreenHome() {
  const category = useLeadCategory();
  return category ? <VehicleDetails category={category} /> : <NoCategory />;
}

/** Each choice empties the lists after it, and opens the next list. */
const steps: Record<string, { next: string; emptied: Record<string, ''> }> = {
  make: { next: 'model', emptied: { model: '', variant: '' } },
  model: { next: 'variant', emptied: { variant: '' } },
};

function VehicleDetails({ category }: { category: HotLeadCategory }) {
  const answers = useAppSelector(({ hotLeadState }) => hotLeadState.userInputData);
  const { errors, change, send } = useLeadForm();
  /** The list that opens by itself. */
  const [next, setNext] = useState('');
  const type = category.name === 'Bike' ? 'bike' : 'car';
  const lists: Record<string, Partial<Question>> = useVehicleLists(
    type,
    String(answers.make ?? ''),
    String(answers.model ?? ''),
  );

  const focusChange = (name: string, isOpen: boolean) => {
    if (isOpen) setNext('');
    else setNext(name === 'model' ? 'make' : 'model');
  };
  const questions = (category.form_data?.fields ?? []).map(
    (field): Question => ({
      ...field,
      ...lists[field.fieldName],
      autoFocus: field.fieldName === next,
      // Nothing comes before the make.
      focusChange: field.fieldName === 'make' ? undefined : focusChange,
    }),
  );

  const answer = (given: HotLeadInputChange) => {
    const step = steps[given.name];
    change(given, step?.emptied);
    if (step) setNext(step.next);
  };

  return (
    <LeadPage
      title={titleOf(category)}
      picture={category.form_logo}
      hasFooter
      isComplete={isComplete(questions, answers)}
      onContinue={() => send(questions)}
      card={
        <View style={styles.form}>
          <TextComponent variant="DMSansBold16" role="heading" style={styles.title}>
            {`Insure you new ${type}`}
          </TextComponent>
          <TextComponent variant="DMSansRegular14" style={styles.text}>
            Please enter your vehicle details to receive the best quotes tailored to your needs
          </TextComponent>
          <Questions questions={questions} answers={answers} errors={errors} onChange={answer} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: ink.muted, textAlign: 'center' },
});
