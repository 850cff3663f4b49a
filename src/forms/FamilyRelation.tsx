import { SelectInputComponentNew } from './SelectInputComponentNew';

interface FamilyRelationProps {
  /** In the empty field, and above the list. */
  label: string;
  /** Above the field. */
  fieldName?: string;
  value: string;
  options: string[];
  onChange: (relation: string) => void;
}

/** How somebody is related to the user. */
export const FamilyRelation = ({ label, fieldName, value, options, onChange }: FamilyRelationProps) => (
  <SelectInputComponentNew
    label={label}
    fieldName={fieldName}
    prefixIconType="heart"
    value={value}
    validations={{ option: options.map((relation) => ({ value: relation, label: relation })) }}
    onChange={(change) => onChange(change.value)}
  />
);
