import { type ColorValue, StyleSheet, View } from 'react-native';
import loaderBottom from '@/assets/home/loaderBottom.json';
import loaderTop from '@/assets/home/loaderTop.json';
import { Animation } from '@/platform/Animation';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';

type HomePageLoaderProps = {
  dataStatus: DataStatus;
  retryCall: () => void;
  textColor?: ColorValue;
};

/** Takes the place of the whole home until there is something to draw, and offers a retry after a failure. */
export const HomePageLoader = ({ dataStatus, retryCall, textColor }: HomePageLoaderProps) => (
  <View style={styles.page}>
    {dataStatus.loading ? (
      <View role="progressbar" aria-label="Loading" style={styles.pictures}>
        <Animation source={loaderTop} resizeMode="cover" style={styles.picture} />
        <Animation source={loaderBottom} resizeMode="cover" style={[styles.picture, styles.right]} />
      </View>
    ) : (
      <DataFetchingCard dataStatus={dataStatus} retryCall={retryCall} textColor={textColor} />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pictures: { width: '100%', height: '80%', justifyContent: 'space-between' },
  // The height follows from the animation's own shape.
  picture: { width: SIZES.width - 48, marginTop: 34, marginHorizontal: 24 },
  right: { alignSelf: 'flex-end' },
});
