import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { statusSuccess } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useTopSpace } from '@/ui/useTopSpace';
import { Carousel } from './Carousel';

const todo = [
  'Ensure that all your insurance policies are added',
  'Add policies of your family members, if any',
  'Unbiased. No spam guaranteed. ',
];

/** Confirms the booked call, and suggests what to do before it. */
export function ScheduleCardModal() {
  const navigation = useNavigation();
  const paddingTop = useTopSpace();
  const { bottom } = useSafeAreaInsets();

  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.page, { paddingTop, paddingBottom: bottom + 24 }]}>
      <Arriving step={0}>
        <SvgImage source={{ uri: statusSuccess }} style={styles.picture} />
      </Arriving>
      <Arriving step={1}>
        <TextComponent variant="DMSansBlack32" role="heading" style={styles.title}>
          Confirmed!
        </TextComponent>
      </Arriving>
      <Arriving step={2}>
        <TextComponent variant="DMSansMedium16" style={styles.text}>
          Your call with Vantiro Expert has been scheduled.
        </TextComponent>
      </Arriving>
      <Arriving step={4}>
        <TextComponent variant="DMSansSemiBold16_4" style={styles.heading}>
          To get tailor made recommendations, we request you to do the below before the call
        </TextComponent>
      </Arriving>
      {todo.map((line, index) => (
        <Arriving key={line} step={5 + index}>
          <View style={styles.row}>
            <View style={styles.dot} />
            <TextComponent variant="DMSansMedium14" numberOfLines={2} style={styles.line}>
              {line}
            </TextComponent>
          </View>
        </Arriving>
      ))}
      <Arriving step={8}>
        <Carousel />
      </Arriving>
      <View style={styles.free} />
      <Arriving step={9}>
        <ThemeButton
          title="Back to homepage"
          variant="gray"
          onPress={() => navigation.navigate('Dashboard', { screen: 'DashboardHome' })}
        />
      </Arriving>
    </ScrollView>
  );
}

const START = 1000;
const STEP = 400;

/** The parts of the page arrive one after the other, each from a little below its place. */
function Arriving({ step, children }: { step: number; children: ReactNode }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const arrival = Animated.timing(progress, {
      toValue: 1,
      delay: START + step * STEP,
      duration: STEP,
      useNativeDriver: true,
    });
    arrival.start();
    return () => arrival.stop();
  }, [progress, step]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return <Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFF' },
  page: { flexGrow: 1, gap: 12, paddingHorizontal: 16 },
  picture: { alignSelf: 'center', width: 96, height: 96, marginTop: 24 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: '#374257' },
  heading: { marginTop: 12, color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#072B98' },
  line: { flex: 1, color: '#072B98' },
  free: { flex: 1 },
});
