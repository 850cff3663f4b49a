import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { youAreAllSet } from '@/assets/sos/pictures';
import { speak } from '@/platform/reader';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { useLeadOn } from '@/ui/useLeadOn';
import { useStay } from '@/ui/useStayWhile';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';

const NAME = 'You are all set';
const SHOWN = 1000;

/** For a moment, on the way from the set-up to the SOS home. What opens above it meanwhile stays. */
export function AllSetScreen() {
  const navigation = useNavigation();
  useWhiteStatusIcons();
  useEffect(() => speak(NAME), []);
  // There is nothing to go back to: what was reviewed is saved.
  useStay();
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), SHOWN);
    return () => clearTimeout(timer);
  }, []);
  useLeadOn(isOver, () => navigation.reset({ index: 0, routes: [{ name: 'SosHomeScreen' as never }] }));
  return (
    <View role="status" aria-label={NAME} style={styles.page}>
      <SvgImage source={{ uri: youAreAllSet }} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ink.brand },
  picture: { width: '100%', height: '100%' },
});
