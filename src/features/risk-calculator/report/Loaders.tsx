import { StackActions, useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useCallback, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import calculator from '@/assets/risk/insuranceCalculator.json';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { PageHeader } from '@/ui/PageHeader';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';
import { useSeenLoop } from '@/ui/useSeen';
import { Ground } from '../chrome/Ground';

const Scene = ({ children }: { children?: ReactNode }) => (
  <Ground>
    <PageHeader title="Nivora Report" color={ink.onDark} />
    <View role="progressbar" aria-label="Loading" style={styles.scene}>
      <SeenAnimation source={calculator} style={styles.animation} />
      {children}
    </View>
  </Ground>
);

/** The loader during the calculation. The screen that opened it also takes it away. */
export function LoaderScreen() {
  const [opacity] = useState(() => new Animated.Value(0));
  const fade = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: true, isInteraction: false });
  useSeenLoop(() => Animated.sequence([fade(1), fade(0)]));

  return (
    <Scene>
      <Animated.View style={{ opacity }}>
        <TextComponent variant="DMSansBold14" style={styles.text}>
          Your Nivora report is getting ready...
        </TextComponent>
      </Animated.View>
    </Scene>
  );
}

/** Opens the questions of the risk analyser in its own place. */
export function LoaderOnboard({ navigation }: NativeStackScreenProps<CalculatorParamList, 'LoaderOnboard'>) {
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() =>
        navigation.getParent()?.dispatch(StackActions.replace('NivoraScreen', { fromOB: true })),
      );
      return () => clearTimeout(timer);
    }, [navigation]),
  );
  return <Scene />;
}

const styles = StyleSheet.create({
  scene: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  animation: { width: SIZES.width, height: SIZES.width * 0.49 },
  text: { color: '#D5F065' },
});
