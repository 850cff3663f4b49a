import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { AddedVehicle } from '@/api/types/motorClub';
import { withoutSpaces } from '@/common/rules/registration';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { InputRenderer } from '@/forms/InputRenderer';
import type { PolicyQuestion } from '@/forms/questions/question';
import { callTrackEvent } from '@/platform/analytics';
import { action, showTryAgain, useAppDispatch, useAppSelector } from '@/store';
import { addVehicleAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';
import { logClubClick } from '../events';
import { ConfirmationModal } from './ConfirmationModal';

const { motorAction, motorAddAction } = action;

const canConfirm = ({ isWrongVehicleInformation, isVehicleAlreadyPresent, isDeletedVehicle }: AddedVehicle) =>
  !isWrongVehicleInformation && (!isVehicleAlreadyPresent || isDeletedVehicle);

/**
 * The field in which a registration number is typed, on the home's card or on the screen for it, and what follows: the
 * vehicle is confirmed next, or a sheet says why not. The number stays in the store.
 */
export function useNumberEntry(place: 'home' | 'screen') {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const rcNumber = useAppSelector(({ motorAddState }) => motorAddState.rcNumber);
  const compact = withoutSpaces(rcNumber);
  // Another number is another look-up, also if it was typed into the field of another screen.
  const [isBusy, run] = useBusy(compact);
  const [hasError, setHasError] = useState(false);
  const [refused, setRefused] = useState<AddedVehicle>();

  const question: PolicyQuestion = {
    name: 'rcNumber',
    value: rcNumber,
    componentType: 'RCNumberComponent',
    label: 'Registration Number',
    errorLabel: 'Registration Number',
    validations: { textTransform: 'uppercase' },
    valueType: 'rcNumber',
    inputType: 'rcNumber',
    readonly: isBusy,
    autoFocus: place === 'screen',
    blurOnSubmit: false,
    rcInputVariant: place === 'screen' ? 'gray' : 'white',
  };
  const isComplete = onSubmitValidateUtil(question).isValid;

  const lookUp = async () => {
    if (place === 'screen') callTrackEvent('MC_add_vehicle_initiated', { Vehicle_number: compact, Add_status: true });
    // The service client has shown the failure.
    const reply = await addVehicleAsyncAction(compact).catch(() => undefined);
    if (place === 'home') logClubClick('Explore Motor Club', 'MCcard', rcNumber);
    if (reply && !reply.data.data) showTryAgain();
    return reply?.data.data;
  };

  /** `onEnd` is called after every answer. */
  const submit = (onEnd?: () => void) => {
    if (!isComplete) return setHasError(true);
    void run(lookUp, {
      show: (verdict) => {
        if (verdict && !canConfirm(verdict)) setRefused({ ...verdict, rcNumber });
        onEnd?.();
      },
      lead: (verdict) => verdict && canConfirm(verdict) && navigation.navigate('MotorConfirmVehicleDetails'),
    });
  };

  const startAnew = () => {
    dispatch(motorAddAction.reset());
    setHasError(false);
    setRefused(undefined);
  };

  const entry = (
    <>
      <InputRenderer
        question={question}
        inputState={{ hasError }}
        onChange={({ value }) => {
          dispatch(motorAddAction.changeRCNumber(String(value ?? '')));
          setHasError(false);
        }}
      />
      <ConfirmationModal
        open={!!refused}
        vehicalDetails={refused?.vehicleDetails}
        isVehicleAlreadyPresent={refused?.isVehicleAlreadyPresent}
        isWrongVehicleInformation={refused?.isWrongVehicleInformation}
        rcNumber={refused?.rcNumber}
        onContinue={() => {
          dispatch(motorAction.stateChange({ selectVehicleId: refused?.vehicleDetails?.id }));
          navigation.navigate('MotorHome');
          setRefused(undefined);
        }}
        onTryAgain={startAnew}
      />
    </>
  );
  return { entry, isBusy, submit, isComplete, canSubmit: rcNumber !== '' && !hasError };
}
