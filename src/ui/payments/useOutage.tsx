import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '@/store';
import { DownTime, handleDowntimeCheck } from '../shared/downtime';

/**
 * For what can't be done while bill payments are announced as down: `whenUp` runs a step, or opens `outage`, which the
 * caller draws.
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
