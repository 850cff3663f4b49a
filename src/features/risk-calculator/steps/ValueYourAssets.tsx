import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { AlertModal } from '@/ui/AlertModal';
import { useSubmission } from '../useSubmission';
import { AmountPage, type AmountRules } from './AmountPage';

const rules: AmountRules = {
  section: 'House',
  title: 'Value of your home assets',
  label: 'value of the home assets',
  min: 100_000,
  max: 200_000_000,
  digits: 9,
  explanation: {
    heading: 'Value of home assets is determined basis the below',
    points: [
      'Electrical & Audio Visual Equipments',
      'Jewellery & Valuables in Safe Deposit Box (Excluding Cash)',
      'Furniture & Fixtures etc.',
    ],
  },
};

/** The last question. */
export function ValueYourAssets({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'ValueYourAssets'>) {
  const { submit, failure, forgetFailure } = useSubmission(navigation, route.params);
  return (
    <>
      <AmountPage {...rules} name="totalValueAssets" onAccept={submit} />
      <AlertModal
        visible={!!failure}
        title="Error"
        description={failure}
        confirmButton={{ text: 'OK', variant: 'blue', onPress: forgetFailure }}
        onClose={forgetFailure}
      />
    </>
  );
}
