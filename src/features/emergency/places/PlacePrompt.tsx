import { StyleSheet, View } from 'react-native';
import { noPosition } from '@/assets/emergency/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { openPlaceSearch } from './openPlaceSearch';

/** In place of what is nearby, while nobody knows where that is. */
export function PlacePrompt() {
  const isOld = useAppSelector(({ location }) => location.isOld);
  const search = () => {
    callTrackEvent('SOS_ME_locate_manually_clicked');
    openPlaceSearch();
  };
  return (
    <View style={styles.prompt}>
      <SvgImage source={{ uri: noPosition }} style={styles.picture} />
      <TextComponent variant="DMSansSemiBold20" style={styles.text}>
        {isOld ? 'Your phone can’t tell where it is' : 'Enable location sharing to access this feature'}
      </TextComponent>
      <View style={styles.button}>
        <ThemeButton title="Fetch manually" onPress={search} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  picture: { width: 200, height: 150 },
  text: { textAlign: 'center', color: ink.text },
  button: { width: '60%' },
});
