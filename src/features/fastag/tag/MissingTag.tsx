/*
 * Fills the place of a tag's card, in one of two forms chosen by the state of the tag loader.
 * While it loads or after it has failed, a fetching card with a retry is shown; otherwise a "Not
 * Added" card leads to the choice of a bank.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { useFastTagDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Pill } from '@/ui/Pill';
import { TextComponent } from '@/ui/TextComponent';

/** Takes the place of a tag that isn't in the store: it is loading, or the user has yet to choose its bank. */
export function MissingTag({ load: [{ loading, hasError }, retry] }: { load: Tag }) {
  // Stands before the early return, because a hook must run on each render, whichever form is
  // shown.
  const navigation = useNavigation();
  // The failure is caught here too. Without that, a tag that couldn't be loaded would look like
  // one that was never added.
  if (loading || hasError) {
    return (
      <View style={[styles.card, styles.waiting]}>
        <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={retry} />
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <TextComponent variant="DMSansSemiBold16" style={styles.text}>
          FASTag active balance
        </TextComponent>
        <Pill text="Not Added" colors={{ color: '#B60C28', backgroundColor: '#FDE5E9' }} />
      </View>
      <TextComponent variant="DMSansMedium14" style={styles.hint}>
        Check your FASTag details
      </TextComponent>
      <BlueShadowButton title="Add now" variant="BLUE_BUTTON2" onPress={() => navigation.navigate('FastagHome')} />
    </View>
  );
}

/**
 * Taken from the hook's own return type, a pair of state and retry, so a change to the hook shows
 * up here as a type error.
 */
export type Tag = ReturnType<typeof useFastTagDataHook>;

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  waiting: { minHeight: 160 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, color: ink.text },
  hint: { color: '#374257' },
});
