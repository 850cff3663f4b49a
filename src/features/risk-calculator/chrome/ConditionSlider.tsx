import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HealthBand } from '@/common/records/riskCalculator';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { bandAt, bands } from '../family';
import { DragTrack } from './DragTrack';

interface ConditionSliderProps {
  label: string;
  band: HealthBand;
  /** Where it stands when it is drawn first. */
  start?: number;
  onReport: (band: HealthBand, value: number) => void;
}

const PAUSE = 100;
const within = (value: number) => Math.min(100, Math.max(0, value));

/** Somebody's health. When the finger rests, the slider goes to the middle of its band. */
export function ConditionSlider({ label, band, start = 0, onReport }: ConditionSliderProps) {
  const [value, setValue] = useState(start);

  const settle = useEffectEvent(() => {
    const reached = bandAt(value);
    setValue(bands[reached].rest);
    onReport(reached, value);
  });
  useEffect(() => {
    const timer = setTimeout(() => settle(), PAUSE);
    return () => clearTimeout(timer);
  }, [value]);

  return (
    <View style={styles.slider}>
      <View aria-hidden style={styles.names}>
        {Object.values(bands).map(({ name }, at) => (
          <TextComponent key={name} variant="DMSansExtraBold16" style={{ color: at === band ? '#7197F7' : ink.onDark }}>
            {name}
          </TextComponent>
        ))}
      </View>
      <DragTrack
        label={label}
        value={value}
        min={0}
        max={100}
        valueText={bands[band].name}
        thumb={((value - 2) / 100) * 0.9}
        onDrag={(place) => setValue(within(Math.round(place * 100) + 5))}
        onStep={(direction) => setValue(within(value + direction * 50))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { gap: 16, marginHorizontal: -24 },
  names: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 28 },
});
