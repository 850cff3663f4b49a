import { ScrollView, StyleSheet, View } from 'react-native';
import { getAvatarApi } from '@/store';
import { COLORS } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { useFetched } from '@/ui/useFetched';
import { Choice } from './shared/Choice';

export interface AvatarStripProps {
  /** The avatar with this address is marked. */
  picture: string | null;
  onChoose: (link: string) => void;
}

/** The avatars in a row, to choose one from. */
export function AvatarStrip({ picture, onChoose }: AvatarStripProps) {
  const { data: avatars, dataStatus, retry } = useFetched('getAvatar', getAvatarApi);
  if (!avatars) {
    return (
      <View style={styles.place}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.avatars}
      role="radiogroup"
      aria-label="Avatars"
    >
      {avatars.map(({ link }, index) => (
        <Choice
          key={link}
          role="radio"
          isChosen={link === picture}
          aria-label={`Avatar ${index + 1}`}
          style={[styles.avatar, link === picture && styles.chosen]}
          onPress={() => onChoose(link)}
        >
          <SvgImage source={{ uri: link }} style={styles.face} />
        </Choice>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  place: { height: 96 },
  strip: { flexGrow: 0 },
  avatars: { gap: 8 },
  avatar: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.3,
    borderRadius: 28,
    borderColor: 'transparent',
  },
  chosen: { borderStyle: 'dashed', borderColor: COLORS.primaryText },
  face: { width: 48, height: 48 },
});
