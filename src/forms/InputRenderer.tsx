import { memo } from 'react';
import type { MemberId } from '@/common/members';
import { AddElementComponent } from './AddElementComponent';
import { NewDatePickerPolicy } from './NewDatePickerPolicy';
import { NewPolicyDatePicker } from './NewPolicyDatePicker';
import { NewPolicySelectInput } from './NewPolicySelectInput';
import { NewPolicyTextInput } from './NewPolicyTextInput';
import { PolicyHolderSelector } from './PolicyHolderSelector';
import type { PolicyQuestion } from './questions/question';
import { SelectBoxField } from './SelectBoxField';
import { SelectInputComponentNew } from './SelectInputComponentNew';
import type { InputChange } from './shared/input';
import { TextInputComponentNew } from './TextInputComponentNew';
import { VehicalNumberInput } from './VehicalNumberInput';

/** A change, with its place in the form record. */
export type QuestionChange = InputChange &
  Pick<PolicyQuestion, 'nestedObject' | 'errorKeyName' | 'nestedArray' | 'arrayItemIndex'>;

interface InputRendererProps {
  question?: PolicyQuestion;
  onChange?: (change: QuestionChange) => void;
  inputState: { hasError?: boolean; message?: string; disabled?: boolean };
  onAddPress?: () => void;
  /** Text and select questions come as cards with a caption. */
  newPolicyStyle?: boolean;
  familyMemberId?: MemberId;
  /** Given by the manual entry; no input goes on by itself. */
  onNext?: () => void;
}

/**
 * Draws one question with the input that its `componentType` names. Question lists are built anew after every
 * keystroke, but only the questions that have changed are drawn again.
 */
export const InputRenderer = memo(QuestionInput, (before, after) => isAlike(before, after, DEPTH));

/** The props, the question, its validations. */
const DEPTH = 3;

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function isAlike(a: unknown, b: unknown, depth: number): boolean {
  if (Object.is(a, b)) return true;
  if (depth === 0 || !isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && isAlike(a[key], b[key], depth - 1));
}

function QuestionInput({
  question,
  onChange,
  inputState: { hasError, message, disabled },
  onAddPress,
  newPolicyStyle,
  familyMemberId,
}: InputRendererProps) {
  if (!question) return null;
  const { name = '', value, label, fieldName = '', inputType, validations, readonly, inputV2 } = question;
  const { displayFormatType, selectValueMapperType, asyncCall, hasSearch, prefixIconType } = question;

  const shown = value ? String(value) : '';
  const change = (given: InputChange) => {
    const { nestedObject, errorKeyName, nestedArray, arrayItemIndex } = question;
    onChange?.({ ...given, nestedObject, errorKeyName, nestedArray, arrayItemIndex });
  };

  const common = {
    name,
    value: shown,
    label,
    message,
    hasError,
    disabled,
    validations,
    readonly,
    onChange: change,
  };
  const select = { selectValueMapperType, asyncCall, hasSearch };
  const compact = { inputV2, prefixIconType };

  switch (question.componentType) {
    case 'TextInputComponet':
      return newPolicyStyle ? (
        <TextInputComponentNew
          {...common}
          inputType={inputType}
          displayFormatType={displayFormatType}
          fieldName={fieldName}
          keyboardType={inputType === 'number' ? 'numeric' : 'default'}
        />
      ) : (
        <NewPolicyTextInput {...common} {...compact} displayFormatType={displayFormatType} inputType={inputType} />
      );
    case 'SelectInputComponent':
      return newPolicyStyle ? (
        <SelectInputComponentNew {...common} {...select} fieldName={fieldName} asyncDepedent={question.asyncDepedent} />
      ) : (
        <NewPolicySelectInput {...common} {...select} {...compact} noDropDownArrow={question.noDropDownArrow} />
      );
    case 'SelectNewSumInsuredField':
    case 'paymentNewFrequency':
      return <SelectBoxField {...common} fieldName={fieldName} />;
    case 'DateInputComponent':
      return <NewDatePickerPolicy {...common} subLabel={label} />;
    case 'DateNewInputComponent':
      return <NewPolicyDatePicker {...common} fieldName={fieldName} />;
    case 'RCNumberComponent':
      return (
        <VehicalNumberInput
          {...common}
          autoFocus={question.autoFocus}
          blurOnSubmit={question.blurOnSubmit}
          variant={question.rcInputVariant}
        />
      );
    case 'SelectPolicyHolderField':
      return <PolicyHolderSelector multiSelect={question.multiSelect} familyMemberId={familyMemberId} />;
    case 'ADD_ELEMENT_COMPONENT':
      return <AddElementComponent addPressType={question.addPressType} onAddPress={onAddPress} disabled={disabled} />;
    default:
      return null;
  }
}
