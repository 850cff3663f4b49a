/*
 * Asks for the value of the home assets and submits the calculation. `AmountPage` hands the
 * accepted amount to `submit`, and a failure returns here as the text of the alert.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { riskAmounts } from '@/common/riskQuestions';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { AlertModal } from '@/ui/AlertModal';
import { useSubmission } from '../useSubmission';
import { AmountPage, type AmountRules } from './AmountPage';

/**
 * The spread comes first, so the fields below it win over fields of the same name.
 */
const rules: AmountRules = {
  ...riskAmounts.assetValue,
  section: 'House',
  title: 'Value of your home assets',
  digits: 9,
};

/** The last question. */
export function ValueYourAssets({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'ValueYourAssets'>) {
  // Closing the alert clears `failure`, so the same reason can open it again.
  const { submit, failure, forgetFailure } = useSubmission(navigation, route.params);
  return (
    <>
      <AmountPage {...rules} name="totalValueAssets" onAccept={submit} />
      <AlertModal
        visible={!!failure}
        title="Error"
        description={failure}
        confirmButton={{ text: 'OK', variant: 'blue', onPress: forgetFailure }}
      />
    </>
  );
}
