import { StyleSheet, View } from 'react-native';
import type { CatalogCategory } from '@/api/types/policies';
import { defaultInsurer } from '@/assets/common/pictures';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { getCategoryAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useLoad } from '@/ui/useLoad';
import { logEntry } from './entryEvents';

const DefaultInsurance = drawing(defaultInsurer);

type SubCategory = NonNullable<CatalogCategory['subcategories']>[number];

/** The kinds of insurance. A choice begins a new form. */
export function CategoryScreen({ onNext }: { onNext: () => void }) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ addPolicyState }) => addPolicyState.categoryResponseList);
  const { dataStatus, retry } = useLoad(getCategoryAsyncAction);

  const choose = (category: CatalogCategory, subCategory: SubCategory) => {
    dispatch(
      action.addPolicyAction.initiatePolicyDetail({
        category: category.name,
        categoryId: category.id,
        subCategory: subCategory.name,
        subCategoryId: subCategory.id,
      }),
    );
    logEntry('Manual_category_selected', { Category_name: category.name, Subcategory_name: subCategory.name });
    onNext();
  };

  if (categories.length === 0) {
    return (
      <View style={styles.empty}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  return (
    <View style={styles.categories}>
      {categories.map((category) => (
        <View key={category.id} style={styles.category}>
          <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
            {category.name}
          </TextComponent>
          <View style={styles.tiles}>
            {category.subcategories?.map((subCategory) => (
              <Touchable
                key={subCategory.id}
                aria-label={subCategory.name}
                onPress={() => choose(category, subCategory)}
                style={styles.tile}
              >
                <View style={styles.card}>
                  <View style={styles.logo}>
                    <ImageWithFallback uri={subCategory.logo} Fallback={DefaultInsurance} />
                  </View>
                </View>
                <TextComponent variant="DMSansMedium12" numberOfLines={2} allowFontScaling={false} style={styles.name}>
                  {subCategory.name}
                </TextComponent>
              </Touchable>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const GAP = 8;
/** With four columns, long names would break within words on the narrowest phones. */
const COLUMNS = SIZES.width < 340 ? 3 : 4;

const styles = StyleSheet.create({
  empty: { height: 320 },
  categories: { gap: 24 },
  category: { gap: 12 },
  title: { color: ink.text },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 16 },
  tile: { alignItems: 'center', gap: 6, width: (SIZES.width - 32 - (COLUMNS - 1) * GAP) / COLUMNS },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 72,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  logo: { width: 44, height: 44 },
  // Long words may reach over the gaps.
  name: { marginHorizontal: -4, textAlign: 'center', color: ink.text },
});
