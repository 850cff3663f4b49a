/*
 * Draws a bar with a back button and, if wanted, the title and its slogan. The bar is positioned
 * absolutely and takes no room in the layout, so the parent has to supply the picture that it
 * covers.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sosTitle } from '@/assets/sos/pictures';
import { ink } from '@/theme/ink';
import { BackArrow } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Lies over the picture at the top of a page: the way back, and the service's name. */
export function SosTop({ hasTitle = true }: { hasTitle?: boolean }) {
  // Without a type for the routes, the name 'Dashboard' needs the cast below to be accepted.
  const navigation = useNavigation();
  // The page reaches under the status bar, so the inset is added to the bar's own 12: an inset of
  // 47 gives a padding of 59.
  const { top } = useSafeAreaInsets();
  // A page that was opened by a reset is the sole route and has nothing to go back to. In that
  // case the dashboard takes its place, so the button still leads somewhere.
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.reset({ index: 0, routes: [{ name: 'Dashboard' as never }] });
  };
  return (
    <View style={[styles.top, { paddingTop: top + 12 }]}>
      <Touchable aria-label="Back" hitSlop={8} onPress={leave} style={styles.back}>
        <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
      </Touchable>
      {hasTitle && (
        <View style={styles.middle}>
          <SvgImage source={{ uri: sosTitle }} style={styles.title} />
          <View style={styles.pill}>
            <TextComponent variant="DMSansMedium14" role="heading" style={styles.text}>
              Every second counts
            </TextComponent>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The back button is 40 wide and high, so a radius of 20 makes it a circle.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, right: 0, left: 0, flexDirection: 'row', paddingHorizontal: 16 },
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ink.onDark,
    boxShadow: '0px 2px 8px rgba(7, 12, 26, 0.12)',
  },
  arrow: { width: 20, height: 20 },
  // As much room at the right as the way back takes at the left.
  middle: { flex: 1, alignItems: 'center', gap: 8, marginRight: 40 },
  title: { width: 166, height: 32 },
  pill: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 14, backgroundColor: ink.onDark },
  text: { color: ink.text },
});
