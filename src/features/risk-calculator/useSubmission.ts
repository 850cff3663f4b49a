import { CommonActions } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { latest } from '@/common/session';
import type { CalculatorAnswers, CalculatorParamList } from '@/navigation/params/risk-calculator';
import {
  fetchCalculatoreLastReport,
  getCalculateCulculatoDetailsValue,
  getVantiroReportData,
  reloadHome,
  setAssetValueData,
  store,
} from '@/store';
import { offerNotifications } from '@/store/actions';
import { saveCalculation } from '@/store/saving';
import { logAnswers } from './answers';
import { requestOf } from './request';

/** Gives the reason if the calculation has failed, otherwise nothing. */
async function calculate(assetValue: number) {
  const request = requestOf(store.getState().uploadCalculator, assetValue);
  try {
    saveCalculation(request);
    const reply = await store.dispatch(getCalculateCulculatoDetailsValue(request));
    store.dispatch(setAssetValueData(assetValue));
    void store.dispatch(getVantiroReportData());
    void store.dispatch(fetchCalculatoreLastReport());
    if (reply?.status !== 200) return 'Something went wrong. Please try again.';
    store.dispatch(reloadHome());
    return undefined;
  } catch {
    return 'An error occurred while processing your request.';
  }
}

/**
 * Requests the report while the loader is shown. Then the report replaces the loader, or after a failure the last
 * question is back. If the user leaves the loader, nothing opens. Only the latest calculation counts.
 */
export function useSubmission(
  navigation: NativeStackNavigationProp<CalculatorParamList, 'ValueYourAssets'>,
  answers: CalculatorAnswers | undefined,
) {
  const [begin] = useState(latest);
  const [failure, setFailure] = useState<string>();
  // If the user closes the question, its calculation opens nothing.
  useEffect(() => () => void begin(), [begin]);

  const replaceLoader = (by: { name: 'vantiroReport' }[]) =>
    navigation.dispatch(({ routes }) => {
      const left = routes.flatMap<{ name: keyof CalculatorParamList }>((route) =>
        route.name === 'LoaderScreen' ? by : [route],
      );
      return CommonActions.reset({ index: left.length - 1, routes: left });
    });

  const submit = async (assetValue: number) => {
    // A second tap: the loader is there already.
    if (!navigation.isFocused()) return;
    const isLatest = begin();
    navigation.navigate('LoaderScreen');
    const problem = await calculate(assetValue);
    logAnswers({ ...answers, totalValueAssets: assetValue });
    if (problem) {
      if (!isLatest()) return;
      replaceLoader([]);
      setFailure(problem);
      return;
    }
    setTimeout(() => isLatest() && replaceLoader([{ name: 'vantiroReport' }]), 1000);
    offerNotifications('Stay tuned, peace of mind comes with insurance optimization. No spam guaranteed.', {
      after: 2000,
    });
  };

  return { submit, failure, forgetFailure: () => setFailure(undefined) };
}
