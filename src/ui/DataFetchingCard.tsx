import { ActivityIndicator, type ColorValue, StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { ThemeButton } from './buttons/ThemeButton';
import { TextComponent } from './TextComponent';

export type DataStatus = { loading: boolean; hasError: boolean };

export type DataFetchingCardProps = {
  /**
   * Only `loading` is read. For a hook that sets neither flag before its load begins, pass `!hasError` as `loading`.
   */
  dataStatus: DataStatus;
  retryCall: () => void;
  loadingColor?: ColorValue;
  textColor?: ColorValue;
};

/** Takes the place of data that is loading or couldn't be loaded. */
export function DataFetchingCard({ dataStatus, retryCall, loadingColor, textColor }: DataFetchingCardProps) {
  if (dataStatus.loading) {
    return (
      <View style={styles.place} role="progressbar" aria-label="Loading">
        <ActivityIndicator size="large" color={loadingColor ?? COLORS.lightBlue} />
      </View>
    );
  }
  return (
    <View style={styles.place}>
      <TextComponent role="alert" style={[styles.text, textColor ? { color: textColor } : undefined]}>
        Something went wrong while fetching the data!
      </TextComponent>
      <View>
        <ThemeButton title="Retry" variant="black" size="m" onPress={retryCall} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: {
    marginBottom: 12,
    textAlign: 'center',
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    color: COLORS.primaryText,
  },
});
