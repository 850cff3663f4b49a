/*
 * Loads the carousel's items into the store on mount and shows them as cards that take turns.
 * While there are none, a skeleton stands in as long as the load runs, and after that nothing is
 * drawn. The parent decides where a press leads, since only it has the whole list and can tell
 * which card is last; a card just reports the press and tracks its own picture.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarouselItem } from '@/api/types/home';
import { carouselDataValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { FocusFade } from '@/ui/FocusFade';
import { CardCarousel } from '@/ui/payments/CardCarousel';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/**
 * The carousel takes this as a share of the screen: at 400 wide, 350 / 400 = 0.875.
 */
const WIDTH = SIZES.width - 50;

/** What the server recommends, in turn. */
export function Promotions() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ carouselData }) => carouselData.data);
  const isLoading = useAppSelector(({ carouselData }) => carouselData.isLoading);
  // The void drops the promise, as an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(carouselDataValue()), [dispatch]);

  if (!items?.length) {
    // The same 320 to 176 shape as a card, so that the page does not jump when the items arrive:
    // 350 wide gives 192.5 high.
    return isLoading && <Skeleton width={WIDTH} height={(176 * WIDTH) / 320} radius={16} style={styles.loading} />;
  }
  const open = (item: CarouselItem) => {
    // The last card leads to the family's portfolio, whatever route it names.
    if (item === items.at(-1)) {
      return navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
    }
    // 'Dashboard.Portfolio' gives a route and a screen in it. Without a dot there is no screen and
    // no params are sent, and anything after a second dot is dropped.
    const [route = '', screen] = (item.action ?? '').split('.');
    navigation.dispatch(CommonActions.navigate(route, screen ? { screen } : undefined));
  };
  return (
    <CardCarousel items={items} share={WIDTH / SIZES.width} pause={3000} followsSwipes>
      {(item) => <Promotion item={item} onPress={() => open(item)} />}
    </CardCarousel>
  );
}

/** The texts fade in once the picture has loaded, and again when the user returns to the page. */
function Promotion({ item, onPress }: { item: CarouselItem; onPress: () => void }) {
  // The button's text doubles as the flag, so it has to match exactly. It greys the label and
  // blocks the press, which a missing action does too.
  const isComing = item.buttonText === 'Coming soon';
  // Starts as false, so the texts are hidden only once the picture reports that it is loading. An
  // error ends the wait as well, or a broken picture would keep them hidden.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View style={styles.card}>
      <SvgImage
        source={{ uri: item.img_path }}
        onLoadingStart={() => setIsLoading(true)}
        onLoadingEnd={() => setIsLoading(false)}
        onError={() => setIsLoading(false)}
        style={styles.picture}
      />
      {!isLoading && (
        <FocusFade style={styles.texts}>
          <TextComponent variant="DMSansExtraBold18" numberOfLines={2} style={styles.white}>
            {item.title}
          </TextComponent>
          <TextComponent variant="DMSansMedium12" numberOfLines={3} style={styles.white}>
            {item.description}
          </TextComponent>
          <Touchable disabled={isComing || !item.action} onPress={onPress} style={styles.button}>
            <TextComponent variant="DMSansBold12" numberOfLines={1} style={[styles.white, isComing && styles.coming]}>
              {item.buttonText}
            </TextComponent>
          </Touchable>
        </FocusFade>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { marginLeft: 16 },
  card: { aspectRatio: 320 / 176, borderRadius: 16, overflow: 'hidden', backgroundColor: '#0F1B57' },
  picture: { position: 'absolute', inset: 0 },
  texts: { alignSelf: 'flex-end', justifyContent: 'center', flex: 1, gap: 8, width: '50%', paddingRight: 12 },
  white: { color: ink.onDark },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 127,
    maxWidth: '100%',
    height: 34,
    borderRadius: 20,
    backgroundColor: ink.text,
  },
  coming: { color: '#81818C' },
});
