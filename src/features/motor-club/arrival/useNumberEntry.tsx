import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { withoutSpaces } from '@/common/rules/registration';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { InputRenderer } from '@/forms/InputRenderer';
import type { PolicyQuestion } from '@/forms/questions/question';
import { callTrackEvent } from '@/platform/analytics';
import { action, showTryAgain, useAppDispatch, useAppSelector } from '@/store';
import { addVehicleAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';
import { tellClubClick } from '../events';
import { ConfirmationModal } from './ConfirmationModal';

const { motorAction, motorAddAction } = action;

/**
 * The field in which a registration number is typed, on the home's card or on the screen for it, and what follows: the
 * vehicle is confirmed next, or a sheet says why not. The number stays in the store.
 */
export function useNumberEntry(place: 'home' | 'screen') {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { rcNumber, vehicleDetails, isVehicleAlreadyPresent, isWrongVehicleInformation } = useAppSelector(
    ({ motorAddState }) => motorAddState,
  );
  const [isBusy, run] = useBusy();
  const [hasError, setHasError] = useState(false);
  const [isResultOpen, setIsResultOpen] = useState(false);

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
  const compact = withoutSpaces(rcNumber);

  const send = async () => {
    const { data } = await addVehicleAsyncAction(compact);
    const verdict = data.data;
    if (!verdict) return showTryAgain();
    if (verdict.isWrongVehicleInformation || (verdict.isVehicleAlreadyPresent && !verdict.isDeletedVehicle)) {
      setIsResultOpen(true);
    } else if (navigation.isFocused()) {
      navigation.navigate('MotorConfirmVehicleDetails');
    }
  };

  const submit = async () => {
    if (!isComplete) return setHasError(true);
    await run(async () => {
      if (place === 'screen') {
        callTrackEvent('MC_add_vehicle_initiated', { Vehicle_number: compact, Add_status: true });
      }
      // The service client has told a failure.
      await send().catch(() => undefined);
      if (place === 'home') tellClubClick('Explore Motor Club', 'MCcard', rcNumber);
    });
  };

  const startAnew = () => {
    dispatch(motorAddAction.reset());
    setHasError(false);
    setIsResultOpen(false);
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
        open={isResultOpen}
        vehicalDetails={vehicleDetails}
        isVehicleAlreadyPresent={isVehicleAlreadyPresent}
        isWrongVehicleInformation={isWrongVehicleInformation}
        rcNumber={rcNumber}
        onContinue={() => {
          dispatch(motorAction.stateChange({ selectVehicleId: vehicleDetails?.id }));
          navigation.navigate('MotorHome');
          setIsResultOpen(false);
        }}
        onTryAgain={startAnew}
      />
    </>
  );
  return { entry, isBusy, submit, isComplete, canSubmit: rcNumber !== '' && !hasError };
}
