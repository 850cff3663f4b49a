import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Id } from '@/api/types/common';
import { ink } from '@/theme/ink';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface SelectionBarProps {
  selection: readonly Id[];
  /** The ids of all policies that pass the filters. */
  shown: Id[];
  onToggle: (ids: Id[]) => void;
  onContinue: () => void;
}

/** Counts the selected policies, whatever the filters show, and has the button to the next page. */
export function SelectionBar({ selection, shown, onToggle, onContinue }: SelectionBarProps) {
  const { bottom } = useSafeAreaInsets();
  const rest = shown.filter((id) => id && !selection.includes(id));
  const isAll = selection.length > 0 && !rest.length;
  return (
    <View style={[styles.bar, { bottom: bottom + 16 }]}>
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.count}>
          {`${selection.length} policy selected`}
        </TextComponent>
        <Touchable hitSlop={15} onPress={() => onToggle(isAll ? shown : rest)}>
          <TextComponent variant="DMSansMedium12" style={styles.all}>
            {isAll ? 'Deselect all' : 'Select all'}
          </TextComponent>
        </Touchable>
      </View>
      <View style={styles.button}>
        <ThemeButtonNew title="Continue" showArrow disabled={!selection.length} onPress={onContinue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: '#111621',
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  count: { color: ink.onDark },
  all: { color: '#9DB5FF', textDecorationLine: 'underline' },
  button: { minWidth: 128 },
});
