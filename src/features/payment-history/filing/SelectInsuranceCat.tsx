import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogCategory, CatalogSubCategory } from '@/api/types/policies';
import { defaultInsurer, selected } from '@/assets/common/pictures';
import { sameId } from '@/common/ids';
import { Choice } from '@/forms/shared/Choice';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { getCategoryAsyncAction, loadPlansAhead } from '@/store/actions';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useLoad } from '@/ui/useLoad';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

const DefaultInsurance = drawing(defaultInsurer);

/** Which kind of insurance was paid for. Each choice begins the policy's form anew. */
export function SelectInsuranceCat() {
  const dispatch = useAppDispatch();
  const { moveOn } = useStep();
  const journey = useAppSelector(({ policyJourney }) => policyJourney.data);
  const categories = useAppSelector(({ addPolicyState }) => addPolicyState.categoryResponseList);
  const { dataStatus, retry } = useLoad(getCategoryAsyncAction);
  const [chosen, setChosen] = useState<CatalogSubCategory>();
  const category = categories.find(({ id }) => sameId(id, journey?.categorySubCategoryDetails?.[0]?.categoryId));

  const choose = ({ id: categoryId, name }: CatalogCategory, kind: CatalogSubCategory) => {
    const insurerId = journey?.insurerId;
    const { initiatePolicyDetail, savePolicyDetailsChange } = action.addPolicyAction;
    dispatch(initiatePolicyDetail({ category: name, categoryId, subCategory: kind.name, subCategoryId: kind.id }));
    dispatch(savePolicyDetailsChange({ data: { insurerId } }));
    loadPlansAhead();
    setChosen(kind);
  };

  const next = () => {
    if (chosen) moveOn({ catId: chosen.id, catName: chosen.name, mainCat: category?.name }, 'SelectInsuranceSum');
  };

  return (
    <StepPage title="Policy category" isReady={!!chosen} onNext={next}>
      {dataStatus.loading || dataStatus.hasError ? (
        <View style={styles.place}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      ) : (
        <View role="radiogroup" aria-label="Policy category" style={styles.tiles}>
          {category?.subcategories?.map((kind) => {
            const isChosen = kind.id === chosen?.id;
            return (
              <Choice
                key={kind.id}
                role="radio"
                isChosen={isChosen}
                aria-label={kind.name}
                onPress={() => choose(category, kind)}
                style={styles.tile}
              >
                <View style={[styles.ring, isChosen && styles.chosen]}>
                  <View style={styles.logo}>
                    <ImageWithFallback uri={kind.logo} Fallback={DefaultInsurance} />
                  </View>
                  {isChosen && <SvgImage source={{ uri: selected }} style={styles.tick} />}
                </View>
                <TextComponent variant="DMSansMedium10" numberOfLines={3} style={styles.name}>
                  {kind.name}
                </TextComponent>
              </Choice>
            );
          })}
        </View>
      )}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  place: { height: 200 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 24 },
  tile: { alignItems: 'center', gap: 8, width: (SIZES.width - 56) / 4, minHeight: 108 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 28,
  },
  chosen: { borderStyle: 'dashed', borderColor: ink.brand },
  logo: { width: 44, height: 44, padding: 8, borderRadius: 22, backgroundColor: ink.surface },
  tick: { position: 'absolute', top: -4, right: -4, width: 18, height: 18 },
  name: { textAlign: 'center', color: ink.text },
});
