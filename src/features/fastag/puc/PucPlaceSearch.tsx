import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchInput } from '@/forms/SearchInput';
import { leaveScreen } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { PlaceSearch } from '@/ui/shared/PlaceSearch';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';

/** Picks the place around which the centres are listed. */
export function PucPlaceSearch() {
  const [text, setText] = useState('');
  const isFocused = useScreenFocus();
  useEffect(() => {
    if (isFocused) setText('');
  }, [isFocused]);
  return (
    <View style={styles.page}>
      <FastagHeader title="Search location" goBack={leaveScreen} />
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
