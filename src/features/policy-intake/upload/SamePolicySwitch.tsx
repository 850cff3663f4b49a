import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface SamePolicySwitchProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

const QUESTION = 'Uploaded images belongs to same policy?';

/** Asks whether several photographs are the pages of one policy. It starts switched off each time it appears. */
export function SamePolicySwitch({ isOn, onChange }: SamePolicySwitchProps) {
  const ask = useEffectEvent(() => onChange(false));
  useEffect(() => ask(), []);

  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={QUESTION}
      onPress={() => onChange(!isOn)}
      style={[styles.row, isOn && styles.rowOn]}
    >
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {QUESTION}
      </TextComponent>
      <View style={[styles.track, isOn && styles.trackOn]}>
        <View style={styles.knob} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 4,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#E6ECFF',
  },
  rowOn: { backgroundColor: '#E4F6EF' },
  text: { flex: 1, color: ink.text },
  track: { width: 40, height: 24, padding: 2, borderRadius: 12, alignItems: 'flex-start', backgroundColor: '#8D9AB3' },
  trackOn: { alignItems: 'flex-end', backgroundColor: ink.good },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: ink.onDark },
});
