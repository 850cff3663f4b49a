import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchInput } from '@/forms/SearchInput';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { PlaceSearch } from '@/ui/shared/PlaceSearch';

/** Picks the place around which help is sought. */
export function EmergencyPlaceSearch() {
  const [text, setText] = useState('');
  return (
    <View style={styles.page}>
      <PageHeader title="Search Location" isCentred />
      <View style={styles.field}>
        <SearchInput value={text} placeholder="Search for area, street name" onChange={({ value }) => setText(value)} />
      </View>
      <PlaceSearch text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  field: { paddingHorizontal: 16 },
});
