import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/theme/theme';
import { DataFetchingCard } from '../../DataFetchingCard';
import { BackArrow } from '../../icons/pictures';
import { SvgImage } from '../../SvgImage';
import { Touchable } from '../../Touchable';
import { Website } from '../../Website';
import type { DigiLocker } from './useDigiLocker';

export type DigiLockerPageProps = {
  digiLocker: DigiLocker;
  /** The back arrow; without it the arrow ends the flow, which takes the page away. */
  onClose?: () => void;
  /** Each time one of the consent pages has loaded. */
  onLoadEnd?: () => void;
  /** False keeps the cookies of the consent pages. */
  isPrivate?: boolean;
};

/** Takes the place of a screen while the user allows or refuses the access to DigiLocker. */
export function DigiLockerPage({ digiLocker, onClose, onLoadEnd, isPrivate = true }: DigiLockerPageProps) {
  const { consent, loading, hasError, start, stop } = digiLocker;
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.head}>
        <Touchable aria-label="Back" hitSlop={12} onPress={onClose ?? stop}>
          <SvgImage source={{ uri: BackArrow(COLORS.primaryText) }} style={styles.arrow} />
        </Touchable>
      </View>
      {consent ? (
        <Website
          source={{ uri: consent.link }}
          label="DigiLocker"
          isPrivate={isPrivate}
          hasSpinner
          onLoadEnd={onLoadEnd}
          style={styles.web}
        />
      ) : (
        <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={start} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F6F8F9' },
  head: {
    flexDirection: 'row',
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#F6F6F6',
  },
  arrow: { width: 24, height: 24 },
  web: { flex: 1 },
});
