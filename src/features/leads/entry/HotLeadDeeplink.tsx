import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { useBackPress } from '@/navigation/back';
import { openHome, replaceStack } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { action, store, useAppDispatch } from '@/store';
import { getHotLeadsCategoryDataAsyncAction, getUserProfileDataAsyncAction } from '@/store/actions';
import { isStale } from '@/store/stale';
import { COLORS_NEW } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { useLeadOn } from '@/ui/useLeadOn';
import { useLoad } from '@/ui/useLoad';
import { formOf } from './category';

const blue = COLORS_NEW.blue[1];

/** Where a link to a category lands: it opens the lead's first page in its own place. */
export function HotLeadDeeplink({ navigation, route }: NativeStackScreenProps<RootParamList, 'HotLeadDeeplink'>) {
  const dispatch = useAppDispatch();
  const { category } = route.params ?? {};

  const { dataStatus, retry } = useLoad(async () => {
    const { lastUserPrefillDataUpdated } = store.getState().hotLeadState;
    const [reply] = await Promise.all([
      getHotLeadsCategoryDataAsyncAction(),
      // The form opens with it.
      isStale(lastUserPrefillDataUpdated, 60_000) && getUserProfileDataAsyncAction(),
    ]);
    return reply;
  });

  useBackPress(openHome);

  useLeadOn(!dataStatus.loading && !dataStatus.hasError, () => {
    const isOffered = store.getState().hotLeadState.categories.some(({ name }) => name === category);
    if (!category || !isOffered) {
      appNotification('error', 'This insurance isn’t offered.');
      return replaceStack('Dashboard', { screen: 'HotLeadsHome' });
    }
    const form = formOf(category);
    const isAbove = navigation.getState().routes.at(-2)?.name === form;
    // The same link was followed again: the form keeps its answers.
    if (isAbove && store.getState().hotLeadState.userInputData.category === category) return navigation.goBack();
    dispatch(action.hotLeadAction.changeCategory(category));
    navigation.replace(form);
  });

  return (
    <View style={styles.page}>
      <PageHeader onBack={openHome} />
      <DataFetchingCard
        dataStatus={{ loading: !dataStatus.hasError, hasError: dataStatus.hasError }}
        retryCall={retry}
        loadingColor={blue}
        textColor={blue}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFF' } });
