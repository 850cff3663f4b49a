import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewInstance } from 'react-native';
import { goTo } from '@/platform/goTo';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { type Role, roles } from './roles';

interface StepBarProps {
  role: Role;
  onStep: (step: number) => void;
}

/** The four steps of the set-up; a tap goes straight to one. */
export function StepBar({ role, onStep }: StepBarProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, { toValue: role.step, duration: 700, useNativeDriver: false }).start();
  }, [role, progress]);

  // Moves the screen reader to the new step. Otherwise it would stay on the button below the changed list.
  const current = useRef<ViewInstance>(null);
  const last = useRef(role);
  useEffect(() => {
    if (last.current !== role && current.current) goTo(current.current);
    last.current = role;
  }, [role]);

  return (
    <View>
      <View role="tablist" style={styles.steps}>
        {roles.map(({ step, name }) => (
          <Touchable
            key={step}
            ref={step === role.step ? current : undefined}
            role="tab"
            aria-label={step === role.step ? undefined : `${step} ${name}`}
            aria-selected={step === role.step}
            hitSlop={8}
            onPress={() => onStep(step)}
            style={[styles.step, step === role.step && styles.current]}
          >
            <View style={[styles.badge, step <= role.step && styles.reached]}>
              <TextComponent variant="DMSansSemiBold12" style={step <= role.step ? styles.white : styles.blue}>
                {step}
              </TextComponent>
            </View>
            {step === role.step && (
              <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.name}>
                {name}
              </TextComponent>
            )}
          </Touchable>
        ))}
      </View>
      <Animated.View
        style={[styles.line, { width: progress.interpolate({ inputRange: [0, 4], outputRange: ['0%', '100%'] }) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  current: { flex: 1 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  reached: { backgroundColor: ink.brand },
  white: { color: ink.onDark },
  blue: { color: ink.brand },
  name: { flex: 1, color: ink.text },
  line: { height: 2, backgroundColor: ink.brand },
});
