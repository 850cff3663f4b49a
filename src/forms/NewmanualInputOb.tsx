import { StyleSheet } from 'react-native';
import { ErrorText } from './ErrorText';
import { DateBox } from './shared/DateBox';
import { WithMessage } from './shared/WithMessage';

interface NewmanualInputObProps {
  'aria-label'?: string;
  value?: string;
  placeHolderName?: string;
  /** Opens the date picker. */
  handleBlur: () => void;
  error?: boolean | string;
  message?: string;
}

/** The date box of the compact forms. The form opens the picker. */
export const NewmanualInputOb = ({
  'aria-label': label,
  value,
  placeHolderName,
  handleBlur,
  error,
  message,
}: NewmanualInputObProps) => (
  <WithMessage hasError={!!error} message={message} style={styles.field}>
    <DateBox
      label={label ?? placeHolderName}
      value={value}
      placeholder={placeHolderName}
      hasError={!!error}
      touchedColor="#EEF2FC"
      style={styles.box}
      onPress={handleBlur}
    />
    <ErrorText hasError={!!error} message={message} />
  </WithMessage>
);

const styles = StyleSheet.create({
  field: { width: '100%', marginBottom: 16 },
  box: { borderRadius: 10 },
});
