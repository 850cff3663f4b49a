import { FlatList, StyleSheet, View } from 'react-native';
import type { RsaMakeRecord } from '@/api/types/sos';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Logo } from '@/ui/Logo';
import { SheetTitle } from '@/ui/SheetTitle';
import { SosSearch, type SosSearchProps } from '@/ui/shared/SosSearch';
import { TextComponent } from '@/ui/TextComponent';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { CallButton } from '../CallButton';
import { firstNumber, useNotice } from '../useNotice';

interface MakesSheetProps extends Pick<SosSearchProps, 'inputState'> {
  /** The last load has failed; older helplines stay. */
  hasError: boolean;
  retry: () => void;
  onClose: () => void;
}

const HEIGHT = 0.8 * SIZES.height;

/** The makers' helplines, to be searched by the maker's name. */
export function MakesSheet({ inputState, hasError, retry, onClose }: MakesSheetProps) {
  const makes = useAppSelector(({ sosVehicleRSAState }) => sosVehicleRSAState.sosVehicleRSAList);
  const { dial, notice } = useNotice();
  const wanted = inputState[0].toLowerCase();

  const call = ({ make, rsaNumber }: RsaMakeRecord) => {
    void dial(firstNumber(rsaNumber));
    callTrackEvent('SOS_VE_RSA_others_call_clicked', { SOS_Manufacturer_Name: make });
  };
  return (
    <TwoHeightSheet heights={[HEIGHT, HEIGHT]} onClose={onClose}>
      <View style={styles.top}>
        <SheetTitle title="Roadside Assistance" onClose={onClose} />
        <View style={styles.search}>
          <SosSearch inputState={inputState} placeHolder="Search manufactures" />
        </View>
      </View>
      {Array.isArray(makes) ? (
        <FlatList
          data={makes.filter(({ make }) => (make ?? '').toLowerCase().includes(wanted))}
          keyExtractor={({ make }, at) => `${make} ${at}`}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Logo uri={item.logo} size={56} />
              <View style={styles.texts}>
                <TextComponent variant="DMSansSemiBold14" style={styles.text}>
                  {item.make}
                </TextComponent>
                <TextComponent variant="DMSansRegular12" style={styles.muted}>
                  {item.rsaNumber}
                </TextComponent>
              </View>
              {item.rsaNumber && <CallButton name={item.make} onPress={() => call(item)} />}
            </View>
          )}
          ListEmptyComponent={
            <TextComponent variant="DMSansMedium14" role="status" style={styles.nothing}>
              No results found
            </TextComponent>
          }
        />
      ) : (
        <DataFetchingCard dataStatus={{ loading: !hasError, hasError }} retryCall={retry} />
      )}
      {notice}
    </TwoHeightSheet>
  );
}

const styles = StyleSheet.create({
  top: { gap: 16, padding: 16 },
  search: { flexDirection: 'row' },
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  nothing: { paddingVertical: 24, textAlign: 'center', color: '#374257' },
});
