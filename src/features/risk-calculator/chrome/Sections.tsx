import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

const names = ['Personal', 'Family', 'House'] as const;
export type Section = (typeof names)[number];

const now = ['#71A0FF', '#4380FC', '#0050F0'] as const;
const done = ['#023978', '#002E66', '#001C3D'] as const;
const toCome = ['#283646', '#1B2331', '#19212F', '#212A3D'] as const;

/** How far the calculator has come: what is done is blue, what is to come grey. */
export function Sections({ current }: { current: Section }) {
  const place = names.indexOf(current);
  return (
    <LinearGradient colors={place > 0 ? done : toCome} style={styles.track}>
      {names.map((name, at) => {
        const isCurrent = at === place;
        // Between two that look alike.
        const hasLine = at > 0 && !isCurrent && at - 1 !== place;
        const colors = at < place ? done : toCome;
        return (
          <LinearGradient key={name} colors={isCurrent ? now : colors} style={styles.section}>
            {hasLine && <View style={styles.line} />}
            <TextComponent variant="DMSansBold14" aria-current={isCurrent && 'step'} style={{ color: ink.onDark }}>
              {name}
            </TextComponent>
          </LinearGradient>
        );
      })}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', marginHorizontal: 25, borderRadius: 20, overflow: 'hidden' },
  section: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 40, borderRadius: 20 },
  line: { position: 'absolute', left: 0, width: 1, height: 16, backgroundColor: '#5E7296' },
});
