import { CommonActions } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { sameSession } from '@/common/session';
import type { CalculatorAnswers, CalculatorParamList } from '@/navigation/params/risk-calculator';
import {
  action,
  fetchCalculatoreLastReport,
  getCalculateCulculatoDetailsValue,
  getVantiroReportData,
  reloadHome,
  setAssetValueData,
  store,
} from '@/store';
import { saveCalculation } from '@/store/saving';
import { useBusy } from '@/ui/useBusy';
import { tellAnswers } from './answers';
import { requestOf } from './request';

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Gives why there is no new report; nothing when there is one. */
async function calculate(assetValue: number) {
  const isCurrent = sameSession();
  const request = requestOf(store.getState().uploadCalculator, assetValue);
  try {
    saveCalculation(request);
    const reply = await store.dispatch(getCalculateCulculatoDetailsValue(request));
    if (!isCurrent()) return undefined;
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

const askForNotifications = () =>
  store.dispatch(
    action.permissionAction.stateChange({
      hasLock: true,
      parmissionType: 'notification',
      permissionOptInTrigger: true,
      title: 'Stay on top of your insurance game!',
      description: 'Stay tuned, peace of mind comes with insurance optimization. No spam guaranteed.',
    }),
  );

/** Has the report worked out behind the loader, which then makes room: for the report, or for the last question again. */
export function useSubmission(
  navigation: NativeStackNavigationProp<CalculatorParamList, 'ValueYourAssets'>,
  answers: CalculatorAnswers | undefined,
) {
  const [, run] = useBusy();
  const [failure, setFailure] = useState<string>();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  // The user may be elsewhere by now, and stays there.
  const replaceLoader = (by: { name: 'vantiroReport' }[]) =>
    navigation.dispatch(({ routes }) => {
      const left = routes.flatMap<{ name: keyof CalculatorParamList }>((route) =>
        route.name === 'LoaderScreen' ? by : [route],
      );
      return CommonActions.reset({ index: left.length - 1, routes: left });
    });

  const submit = (assetValue: number) =>
    run(async () => {
      const isCurrent = sameSession();
      navigation.navigate('LoaderScreen');
      const problem = await calculate(assetValue);
      if (!isCurrent()) return;
      tellAnswers({ ...answers, totalValueAssets: assetValue });
      if (problem) {
        if (isOpen.current) replaceLoader([]);
        setFailure(problem);
        return;
      }
      await wait(1000);
      if (isOpen.current) replaceLoader([{ name: 'vantiroReport' }]);
      setTimeout(() => isCurrent() && askForNotifications(), 1000);
    });

  return { submit, failure, forgetFailure: () => setFailure(undefined) };
}
