import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/store';
import { addCreditCardsAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';

/** Stands over the list for as long as cards are picked that aren't saved. */
export function SaveBar({ onSaved }: { onSaved: () => void }) {
  const picked = useAppSelector(({ creditCardState }) => creditCardState.newAddedCards);
  const { bottom } = useSafeAreaInsets();
  const [isSaving, run] = useBusy();
  if (!picked.length) return null;

  // After a failure the cards are still picked. The call has shown the error.
  const save = () => run(() => addCreditCardsAsyncAction(picked), { lead: onSaved });
  return (
    <View style={[styles.bar, { bottom: bottom + 30 }]}>
      <TextComponent variant="DMSansSemiBold14" role="status" style={styles.count}>
        {picked.length} {picked.length > 1 ? 'cards' : 'card'} added
      </TextComponent>
      <View>
        <ThemeButton
          title="Add to portfolio"
          variant="outline"
          size="m"
          hasChevron
          loading={isSaving}
          onPress={() => void save()}
        />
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
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ink.text,
  },
  count: { flexShrink: 1, color: ink.onDark },
});
