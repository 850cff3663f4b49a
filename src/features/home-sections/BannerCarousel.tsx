/*
 * Shows a row of picture banners that snaps from one to the next. The server's layout entry
 * decides which of the banners known here appear, and each brings its own action: the SOS call, or
 * a screen to open with its tracking events. The pictures are loaded by name from the picture
 * store, so the label of each is what a screen reader has to go by.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { settings } from '@/common/settings';
import { callTrackEvent } from '@/platform/analytics';
import { carouselDataValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useSos } from '@/ui/useSos';
import { layoutEntry } from './layoutEntry';

/**
 * Leaves the edge of the next banner in sight. On a screen 360 wide a banner is 312, after a space
 * of 12 it ends at 324, and the next begins at 336 with 24 showing.
 */
const NARROW = SIZES.width - 48;

/** The features that the server proposes, each as a picture that holds all there is to read. */
export function BannerCarousel() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [isSosBusy, handleSOSClick] = useSos();
  // Without a layout entry the list is empty, and so is the row.
  const keys = useAppSelector(layoutEntry('horizontal_carousel'))?.featureList ?? [];
  // Other screens show it.
  useEffect(() => void dispatch(carouselDataValue()), [dispatch]);

  // Reduced to a boolean so that the effect below depends on a plain value: a new array with the
  // same keys doesn't report the visit again.
  const hasRisk = keys.includes('risk_analyzer');
  useEffect(() => {
    if (hasRisk) callTrackEvent('Screen_Visit', { Screen_Name: 'HP' });
  }, [hasRisk]);

  // The order on screen is the order here, not the server's. A key from the server that has no
  // banner here is ignored.
  const banners = [
    { key: 'sos', label: 'SOS', picture: 'sos_banner', open: handleSOSClick },
    {
      key: 'risk_analyzer',
      label: 'Calculate your risk',
      picture: 'risk_banner',
      // One press sends two events: the banner's own, and a general Button_Click that describes
      // where the button was.
      open: () => {
        navigation.navigate('NivoraScreen', { fromOB: true });
        callTrackEvent('Nivora_intent_HP', { Nivora_HB: true });
        callTrackEvent('Button_Click', {
          Button_Name: 'Calculate risk',
          Button_navigation: 'HP card',
          Screen_Name: 'HP',
          Subselections: 'NA',
        });
      },
    },
    {
      key: 'kinvara',
      label: 'Family portfolio',
      picture: 'family_banner',
      open: () => {
        navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
        callTrackEvent('FM_intent_HP', { FM_HB: true });
      },
    },
    {
      key: 'credit_card',
      label: 'Add a credit card',
      picture: 'credit_banner',
      open: () => {
        navigation.navigate('CreditCard', { screen: 'AddCreditCard', params: { initialInsuranceType: undefined } });
        callTrackEvent('IOC_intent_HP', { IOC_HB: true });
      },
    },
  ].filter(({ key }) => keys.includes(key));

  // The interval has to equal the width of one place, the banner and the 12 before it: 312 + 12 =
  // 324 on a screen 360 wide. If either number changes, the snapping drifts further with each
  // banner. Only the SOS banner can be busy; its spinner lies over the picture, which stays
  // visible.
  return (
    <ScrollView
      horizontal
      scrollEnabled={banners.length > 1}
      // The browser snaps to each banner by this one, a phone by the interval.
      pagingEnabled
      snapToInterval={NARROW + 12}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {banners.map(({ key, label, picture, open }) => (
        <View key={key} style={styles.place}>
          <Touchable
            aria-label={label}
            loading={key === 'sos' && isSosBusy}
            onPress={open}
            style={[styles.banner, { width: keys.length > 1 ? NARROW : SIZES.width - 24 }]}
          >
            <SvgImage
              source={{ uri: `${settings.pictureStore}/vantiro_app/banner/${picture}.svg` }}
              style={styles.picture}
            />
            {key === 'sos' && isSosBusy && <ActivityIndicator color={ink.onDark} style={StyleSheet.absoluteFill} />}
          </Touchable>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The height follows from the width by the ratio: a banner 312 wide is about 155 high. The place
 * therefore has its size before the picture has loaded.
 */
const styles = StyleSheet.create({
  row: { paddingRight: 24 },
  // The space before a banner is its own: the browser rests at the start of that.
  place: { paddingLeft: 12 },
  banner: { aspectRatio: 2.0125, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
