import { SelectValueModal } from './SelectValueModal';

interface DropDownOptionsProps {
  title: string;
  modalVisible: boolean;
  /** Only called to close the sheet. */
  toggleModal: () => void;
  optiondata: string[];
  onChange: (option: string) => void;
  selectedValue?: string;
}

/** A sheet of texts to choose one from. After `onChange` it closes itself. */
export const DropDownOptions = ({ title, optiondata, onChange, ...sheet }: DropDownOptionsProps) => (
  <SelectValueModal
    {...sheet}
    label={title}
    option={optiondata.map((value) => ({ label: value, value }))}
    onChange={(value) => onChange(String(value))}
  />
);
