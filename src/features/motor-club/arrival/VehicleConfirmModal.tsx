import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '@/common/clock';
import { checkFieldsError } from '@/common/rules/validation';
import { InputRenderer } from '@/forms/InputRenderer';
import type { PolicyQuestion } from '@/forms/questions/question';
import { logVisit } from '@/platform/events';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import type { FormHandle } from '@/ui/FormScroll';
import { warning } from '@/ui/icons/line';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { CleanUIThemeButton } from './CleanUIThemeButton';

export interface OwnerDetails {
  /** As typed. */
  manufacturingYear: string;
  vehicleOwnerName: string;
}

interface ConfirmStatus {
  loading: boolean;
  /** Of the last try; empty without one. */
  error: string;
}

interface VehicleConfirmModalProps {
  open: boolean;
  onClose: () => void;
  onProceed: (details: OwnerDetails) => void;
  /** Of the request that the caller sends. */
  confirmStatus: ConfirmStatus;
}

/** Asks for the owner's name and the year, to prove that the vehicle is the user's. Closing the sheet empties both. */
export const VehicleConfirmModal = ({ open, ...props }: VehicleConfirmModalProps) => open && <OpenSheet {...props} />;

const questionsFor = ({ vehicleOwnerName, manufacturingYear }: OwnerDetails): PolicyQuestion[] => [
  {
    name: 'vehicleOwnerName',
    value: vehicleOwnerName,
    componentType: 'TextInputComponet',
    label: 'Owners name',
    errorLabel: 'Owners name',
    validations: {},
    valueType: 'string',
    inputType: 'string',
    inputV2: true,
    prefixIconType: 'user',
  },
  {
    name: 'manufacturingYear',
    value: manufacturingYear,
    componentType: 'TextInputComponet',
    label: 'Registration year',
    errorLabel: 'Registration year',
    validations: { minNumber: 1950, maxNumber: new Date(now()).getFullYear(), allowedDecimal: false, maxLength: 4 },
    valueType: 'number',
    inputType: 'number',
    inputV2: true,
    prefixIconType: 'calender',
  },
];

function OpenSheet({ onClose, onProceed, confirmStatus: { loading, error } }: Omit<VehicleConfirmModalProps, 'open'>) {
  const [details, setDetails] = useState<OwnerDetails>({ vehicleOwnerName: '', manufacturingYear: '' });
  const [errors, setErrors] = useState<Record<string, string>>({});
  const form = useRef<FormHandle>(null);
  const questions = questionsFor(details);

  useEffect(() => logVisit('MC_confirmDetailsPage'), []);

  const proceed = () => {
    const found = checkFieldsError(questions);
    setErrors(found);
    if (Object.keys(found).length) return form.current?.showFirstError();
    onProceed({ ...details, vehicleOwnerName: details.vehicleOwnerName.trim() });
  };

  return (
    <BottomSheet form={form} tapCloses={false} onClose={onClose}>
      <SheetTitle title="Confirm vehicle details" onClose={onClose} />
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        Provide required details to add the vehicle to Motor Club
      </TextComponent>
      <View style={styles.fields}>
        {questions.map((question) => (
          <InputRenderer
            key={question.name}
            question={question}
            inputState={{ hasError: !!errors[question.name], message: errors[question.name] }}
            onChange={({ name, value }) => {
              setDetails((held) => ({ ...held, [name]: String(value ?? '') }));
              setErrors((held) => ({ ...held, [name]: '' }));
            }}
          />
        ))}
      </View>
      {error && (
        <View style={styles.error}>
          <SvgImage source={{ uri: warning(ink.danger) }} style={styles.sign} />
          <TextComponent variant="DMSansMedium14" role="alert" style={styles.errorText}>
            {error}
          </TextComponent>
        </View>
      )}
      <CleanUIThemeButton
        title="Proceed"
        hasRightArrow
        loading={loading}
        disabled={!details.vehicleOwnerName.trim() || !details.manufacturingYear}
        onPress={proceed}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: { color: '#374257' },
  fields: { gap: 16, marginVertical: 12 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: 24, height: 24 },
  errorText: { flex: 1, color: '#D3341D' },
});
