/*
 * Shows the questions of the current category, or another page when there is no category. Answers
 * come from the store and messages from `useLeadForm`; a change goes from `Questions` back into
 * the store, and continuing sends the same fields that are on the page.
 */
import type { HotLeadCategory } from '@/api/types/leads';
import { useAppSelector } from '@/store';
import { titleOf } from '../entry/category';
import { useLeadCategory } from '../entry/useLeadCategory';
import { LeadPage } from '../LeadPage';
import { NoCategory } from '../NoCategory';
import { isComplete } from './checks';
import { Questions } from './Questions';
import { useLeadForm } from './useLeadForm';
import { usePincodeHint } from './usePincodeHint';

/** The questions that the adviser needs answered before the call. */
export function HotLeadQuestionaireHome() {
  const category = useLeadCategory();
  // Two components are needed because hooks can't be called conditionally: those of
  // `Questionnaire` run only once there is a category.
  return category ? <Questionnaire category={category} /> : <NoCategory />;
}

/**
 * For the answer named `membersCount`, the counts by relation are stored beside the total as
 * `relationCount`, where `FamilyAnswer` finds them when it mounts again.
 */
function Questionnaire({ category }: { category: HotLeadCategory }) {
  const answers = useAppSelector(({ hotLeadState }) => hotLeadState.userInputData);
  const { errors, change, send } = useLeadForm();
  const pincode = usePincodeHint(answers.pincode);
  const fields = category.form_data?.fields ?? [];
  return (
    <LeadPage
      title={titleOf(category)}
      picture={category.form_logo}
      hasFooter
      isComplete={isComplete(fields, answers)}
      onContinue={() => send(fields)}
      card={
        <Questions
          questions={fields}
          answers={answers}
          errors={errors}
          hints={{ pincode }}
          maxChildren={category.maxAllowedChildren}
          onChange={(answer) =>
            change(answer, answer.name === 'membersCount' ? { relationCount: answer.optionalValue } : undefined)
          }
        />
      }
    />
  );
}
