import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '@/store';
import { DownTime, handleDowntimeCheck } from '../shared/downtime';

/**
 * For steps that need bill payments. `whenUp` runs a step. During an announced outage it opens the sheet `outage`, which
 * the caller draws.
 */
export function useOutage() {
  const navigation = useNavigation();
  const downtime = useAppSelector(({ AuthCheck }) => AuthCheck.data?.data?.downtime);
  const [shown, setShown] = useState<{ content: string; title: string }>();
  const whenUp = (step: () => void) =>
    handleDowntimeCheck(downtime, 'bbps', (content, title) => setShown({ content, title }), step);
  const outage = shown && (
    <DownTime modalVisible {...shown} toggleModal={() => setShown(undefined)} navigation={navigation} />
  );
  return { whenUp, outage };
}
