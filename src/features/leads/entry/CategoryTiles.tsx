import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HotLeadCategory } from '@/api/types/leads';
import { sameId } from '@/common/ids';
import { action, store, useAppDispatch } from '@/store';
import { useHotLeadCategoryDataHook, useHotLeadProfileDataHook } from '@/store/hooks';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { NewErrorModal } from '../NewErrorModal';
import { formOf, openRequest } from './category';

interface CategoryTilesProps {
  /** After the lead's first page has opened. */
  onEnter: (category: string) => void;
  /** Of the spinner and the failure. */
  color?: string;
}

/** The kinds of insurance. A tap starts a lead, or goes on with the open lead of that category. */
export function CategoryTiles({ onEnter, color }: CategoryTilesProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [categories, reload] = useHotLeadCategoryDataHook();
  // The form opens with it.
  const [profile] = useHotLeadProfileDataHook();
  const [isOpen, setIsOpen] = useState(false);

  const loading = categories.loading || profile.loading;

  const enter = (name: string) => {
    const bookings = store.getState().getLeadBanner.data;
    const open = openRequest(bookings, name);
    // No call is booked yet, or the call was missed.
    if (open?.leadId && !bookings?.bookedSlotList?.some(({ leadId }) => sameId(leadId, open.leadId))) {
      const reSchedule = !!open.callStartDateTime;
      return navigation.navigate('GetSlotsNewBooking', { leadId: open.leadId, category: name, reSchedule });
    }
    if (open) return setIsOpen(true);
    dispatch(action.hotLeadAction.changeCategory(name));
    navigation.navigate(formOf(name));
    onEnter(name);
  };

  if (loading || categories.hasError) {
    return (
      <View style={styles.wait}>
        <DataFetchingCard
          dataStatus={{ loading, hasError: categories.hasError }}
          retryCall={reload}
          loadingColor={color}
          textColor={color}
        />
      </View>
    );
  }
  return (
    <View style={styles.tiles}>
      {categories.data.map((category) => (
        <CategoryTile key={category.name} category={category} onPress={() => enter(category.name)} />
      ))}
      <NewErrorModal modalVisible={isOpen} toggleModal={() => setIsOpen(false)} />
    </View>
  );
}

const CategoryTile = ({ category, onPress }: { category: HotLeadCategory; onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <LinearGradient colors={['#4070FF', '#1136A6']} style={styles.tile}>
      <TextComponent
        variant="DMSansExtraBold12"
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.text, styles.name]}
      >
        {category.name}
      </TextComponent>
      <SvgImage source={{ uri: category.category_logo }} style={styles.picture} />
      <View>
        <TextComponent variant="DMSansRegular8" style={styles.text}>
          {category.descriptionV1_1}
        </TextComponent>
        <TextComponent variant="DMSansRegular10" style={styles.text}>
          <TextComponent variant="DMSansExtraBold10" style={styles.text}>
            {category.descriptionV1_2}
          </TextComponent>
          {category.descriptionV1_3}
        </TextComponent>
      </View>
    </LinearGradient>
  </Touchable>
);

const WIDTH = (SIZES.width - 54) / 3;

const styles = StyleSheet.create({
  wait: { height: 200 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8, rowGap: 10 },
  tile: {
    width: WIDTH,
    height: 110,
    justifyContent: 'space-between',
    padding: 10,
    overflow: 'hidden',
    borderRadius: 8,
  },
  picture: {
    position: 'absolute',
    // Beside a narrow tile's text.
    right: SIZES.width < 350 ? -26 : -20,
    top: (110 - (0.75 * WIDTH) / 1.63) / 2 + 10,
    width: 0.75 * WIDTH,
    aspectRatio: 1.63,
  },
  text: { color: '#FFF' },
  // On a small phone a long name needs the margin too.
  name: { width: WIDTH - 12, maxWidth: WIDTH - 12 },
});
