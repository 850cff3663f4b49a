import { ScrollView, StyleSheet, View } from 'react-native';
import { navigate } from '@/navigation/navigation';
import { useNearbyPlaces } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { type HelpKind, kinds, stripUse } from './kinds';
import { PlaceCard } from './PlaceCard';

const SHOWN = 4;

/** The nearest places of one kind, and the way to all of them. */
export function PlaceStrip({ kind }: { kind: HelpKind }) {
  const { data, dataStatus, retry } = useNearbyPlaces(kind);
  const { heading, icon } = kinds[kind];
  if (data && !data.length) return null;

  const use = stripUse(kind);
  return (
    <View style={styles.strip}>
      <Touchable
        hitSlop={8}
        onPress={() => navigate('SosNavigator', { screen: 'DetailPage', params: { heading } })}
        style={styles.heading}
      >
        <SvgImage source={{ uri: icon(ink.brand) }} style={styles.icon} />
        <TextComponent variant="DMSansSemiBold16" style={styles.title}>
          {heading}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold14" style={styles.blue}>
          See all
        </TextComponent>
        <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
      </Touchable>
      {data ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {data.slice(0, SHOWN).map((place) => (
            <PlaceCard key={place.id} place={place} use={use} style={styles.card} />
          ))}
        </ScrollView>
      ) : (
        <View style={styles.waiting}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  icon: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  blue: { color: ink.brand },
  arrow: { width: 16, height: 16 },
  cards: { gap: 12, paddingHorizontal: 16 },
  card: { width: (SIZES.width * 2) / 3 },
  /** As high as the cards. */
  waiting: { height: 132 },
});
