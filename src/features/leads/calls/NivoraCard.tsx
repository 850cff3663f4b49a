import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { bannerGround } from '@/assets/common/pictures';
import { nivoraPicture } from '@/assets/leads/pictures';
import { carouselDataValue, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { FocusFade } from '@/ui/FocusFade';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Offers the risk calculator to a user who waits for a call. */
export function NivoraCard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(carouselDataValue()), [dispatch]);
  return (
    <View style={styles.card}>
      <SvgImage source={{ uri: bannerGround('right') }} style={StyleSheet.absoluteFill} />
      <FocusFade style={styles.texts}>
        <TextComponent variant="DMSansSemiBold14" style={styles.title}>
          Know if your existing insurance cover is less, more or just perfect
        </TextComponent>
        <Touchable
          hitSlop={8}
          onPress={() => navigation.navigate('NivoraScreen', { fromOB: true })}
          style={styles.button}
        >
          <TextComponent variant="DMSansSemiBold12" style={styles.buttonText}>
            Calculate now
          </TextComponent>
        </Touchable>
      </FocusFade>
      <SvgImage source={{ uri: nivoraPicture }} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 132,
    paddingVertical: 8,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: '#2B54D1',
  },
  texts: { width: '56%', gap: 10 },
  title: { color: ink.onDark },
  button: {
    alignSelf: 'flex-start',
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: '#FFF',
  },
  buttonText: { color: '#111621' },
  picture: { width: 120, height: 108 },
});
