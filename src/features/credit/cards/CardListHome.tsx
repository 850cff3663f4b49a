import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { noInsurance } from '@/assets/credit/pictures';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { plus } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { addCard } from './addCard';
import { HomeCreditCard } from './HomeCreditCard';
import { useOwnCards } from './useOwnCards';

const Plus = drawing(plus(ink.onDark));

/** All cards that the user has, with the worth of their insurance. */
export function CardListHome() {
  const { cards, dataStatus, retry } = useOwnCards();
  const { bottom } = useSafeAreaInsets();
  useBackPress(openHome);
  const isReady = !dataStatus.loading && !dataStatus.hasError;

  return (
    <View style={styles.page}>
      <PageHeader title="Insurance on Cards" onBack={openHome} style={styles.header} />
      {isReady ? (
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 88 }]}>
          {!cards.length && (
            <View style={styles.empty}>
              <SvgImage source={{ uri: noInsurance }} style={styles.picture} />
              <TextComponent variant="DMSansSemiBold18" role="heading" style={styles.title}>
                Uncover insurance on your Credit Cards
              </TextComponent>
            </View>
          )}
          {cards.map((card) => (
            <HomeCreditCard key={String(card.cardId)} item={card} />
          ))}
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
      {isReady && (
        <View style={[styles.add, { bottom: bottom + 24 }]}>
          <ThemeButton title="Add another card" SvgIcon={Plus} onPress={addCard} btnStyleProps={styles.button} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { backgroundColor: '#E6EEFE' },
  list: { gap: 24, paddingTop: 16, paddingHorizontal: 12 },
  empty: { alignItems: 'center', gap: 16, paddingTop: 48, paddingHorizontal: 24 },
  picture: { width: 200, height: 150 },
  title: { textAlign: 'center', color: ink.text },
  add: { position: 'absolute', alignSelf: 'center' },
  button: { borderRadius: 24, paddingHorizontal: 24 },
});
