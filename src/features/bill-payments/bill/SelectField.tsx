import { useState } from 'react';
import { DropDownOptions } from '@/forms/DropDownOptions';
import { Input } from '@/forms/PickerInput';

interface SelectFieldProps {
  label: string;
  value: string;
  options: string[];
  error: string | undefined;
  onChange: (value: string) => void;
}

/** One of the values that the biller allows. */
export function SelectField({ label, value, options, error, onChange }: SelectFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Input placeHolderName={label} value={value} error={error} onChangeText={() => setIsOpen(true)} />
      <DropDownOptions
        title="Select Option"
        modalVisible={isOpen}
        toggleModal={() => setIsOpen(false)}
        optiondata={options}
        selectedValue={value}
        onChange={onChange}
      />
    </>
  );
}
