import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { Entering } from '@/ui/Entering';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

type QuizButtonProps = { title: string; onPress: () => void; isPlain?: boolean; style?: StyleProp<ViewStyle> };

const QuizButton = ({ title, onPress, isPlain, style }: QuizButtonProps) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={[styles.button, !isPlain && styles.white, style]}>
    <TextComponent variant="PoppinSemiBold12" style={{ color: isPlain ? '#FFF' : ink.brand }}>
      {title}
    </TextComponent>
    {!isPlain && <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.icon} />}
  </Touchable>
);

type BuildButtonProps = { onBuild: () => void };

export const BuildButton = ({ onBuild }: BuildButtonProps) => (
  <View style={styles.row}>
    <QuizButton title="Build your portfolio now" onPress={onBuild} style={styles.wide} />
  </View>
);

const rise = { opacity: 0, translateY: 10 };

/** After an answer, once there was time to read it. */
export function AnsweredButtons({ onBuild, onNext }: BuildButtonProps & { onNext: () => void }) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), 2000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.row}>
      {isShown && (
        <>
          <Entering from={rise} duration={400} style={styles.build}>
            <QuizButton title="Build your portfolio now" onPress={onBuild} />
          </Entering>
          <Entering from={rise} delay={400} duration={400} style={styles.next}>
            <QuizButton title="Next" onPress={onNext} isPlain />
          </Entering>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the slider, whose place it takes.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 62,
    marginTop: 20,
    marginHorizontal: 12,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    borderWidth: 1,
    borderColor: '#FFF',
    borderRadius: 12,
  },
  white: { backgroundColor: '#FFF' },
  icon: { width: 16, height: 16 },
  wide: { flex: 1 },
  build: { width: '77%' },
  next: { width: '20%' },
});
