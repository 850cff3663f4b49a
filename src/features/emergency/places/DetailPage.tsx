import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SearchInput } from '@/forms/SearchInput';
import type { SosParamList } from '@/navigation/params/sos';
import { useNearbyPlaces } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { type HelpKind, kindOf, kinds, listUse } from './kinds';
import { PlaceCard } from './PlaceCard';
import { PlaceHeader } from './PlaceHeader';
import { PlacePrompt } from './PlacePrompt';
import { useIsPlaceKnown } from './useIsPlaceKnown';

/** All places of one kind nearby. */
export function DetailPage() {
  const { params } = useRoute<RouteProp<SosParamList, 'DetailPage'>>();
  const kind = kindOf(params?.heading);
  const isKnown = useIsPlaceKnown();
  return (
    <View style={styles.page}>
      <PlaceHeader title={kinds[kind].heading} />
      {isKnown ? (
        <PlaceList key={kind} kind={kind} />
      ) : (
        <View style={styles.prompt}>
          <PlacePrompt />
        </View>
      )}
    </View>
  );
}

function PlaceList({ kind }: { kind: HelpKind }) {
  const { data, dataStatus, retry } = useNearbyPlaces(kind);
  const [search, setSearch] = useState('');
  if (!data) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;

  const use = listUse(kind);
  const wanted = search.toLowerCase();
  return (
    <>
      <View style={styles.search}>
        <SearchInput value={search} placeholder={kinds[kind].search} onChange={({ value }) => setSearch(value)} />
      </View>
      <FlatList
        data={data.filter(({ name }) => (name ?? '').toLowerCase().includes(wanted))}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PlaceCard place={item} use={use} />}
        ListEmptyComponent={<SvgImage source={{ uri: kinds[kind].nothing }} style={styles.nothing} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  prompt: { flex: 1, justifyContent: 'center' },
  search: { paddingTop: 16, paddingHorizontal: 16 },
  list: { gap: 12, padding: 16, paddingBottom: 24 },
  nothing: { alignSelf: 'center', width: 220, height: 180, marginTop: 24 },
});
