import { StyleSheet, View } from 'react-native';
import { wellnessHeader } from '@/assets/home/sections';
import { openHome } from '@/navigation/navigation';
import { useAppSelector } from '@/store';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { Website } from '@/ui/Website';

/** The wellness pages. Their address signs the user in, so it must not be logged or shared. */
export function WelviaWebView() {
  const paddingTop = useTopSpace();
  const address = useAppSelector(({ authState }) => authState.userDetails?.visitSsoUrl);
  useWhiteStatusIcons(true);

  return (
    <View role="main" aria-label="Wellness" style={styles.screen}>
      <View style={[styles.header, { paddingTop }]}>
        <SvgImage source={{ uri: wellnessHeader }} style={styles.picture} />
        <Touchable aria-label="Close" activeOpacity={0.5} hitSlop={12} onPress={openHome}>
          <SvgImage source={{ uri: cross('#FFF') }} style={styles.cross} />
        </Touchable>
      </View>
      {!!address && <Website source={{ uri: address }} isPrivate hasSpinner bounces={false} label="Wellness" />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFF' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 20,
    backgroundColor: 'rgba(30, 86, 255, 1)',
  },
  picture: { width: 150, height: 28 },
  cross: { width: 24, height: 24 },
});
