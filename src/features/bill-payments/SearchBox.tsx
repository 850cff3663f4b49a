import { SearchInput } from '@/forms/SearchInput';

interface SearchBoxProps {
  value: string;
  placeholder: string;
  onChange: (text: string) => void;
}

const LONGEST = 25;

export const SearchBox = ({ value, placeholder, onChange }: SearchBoxProps) => (
  <SearchInput
    value={value}
    placeholder={placeholder}
    onChange={(change) => onChange(change.value.slice(0, LONGEST))}
  />
);
