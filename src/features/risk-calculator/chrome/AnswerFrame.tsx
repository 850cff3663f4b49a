import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface AnswerFrameProps {
  isChosen: boolean;
  /** In a red frame. */
  isWrong?: boolean;
  /** The ground of an answer that isn't chosen. */
  ground?: [top: string, bottom: string];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** An answer; the chosen one is a black card in a blue frame. */
export const AnswerFrame = ({
  isChosen,
  isWrong,
  ground = ['transparent', 'transparent'],
  style,
  children,
}: AnswerFrameProps) => (
  <LinearGradient
    colors={isWrong ? ['#FDA8A8', '#820000', '#964C4C'] : isChosen ? ['#4C6496', '#003B82'] : ground}
    style={styles.frame}
  >
    <View style={[styles.face, style, isChosen && styles.chosen, isWrong && styles.wrong]}>{children}</View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  frame: { padding: 2.5, borderRadius: 12 },
  face: { borderWidth: 1, borderColor: 'transparent', borderRadius: 10 },
  chosen: { borderColor: '#4593F3', backgroundColor: '#000' },
  wrong: { borderColor: '#FF4040' },
});
