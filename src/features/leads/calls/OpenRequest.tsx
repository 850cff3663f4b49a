import { CommonActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { HotLeadCategory } from '@/api/types/leads';
import { action, store, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { formOf, openRequest, titleOf } from '../entry/category';

/** Names the request that a call is chosen for, and leads back to its answers. New ones replace them. */
export function OpenRequest({ category }: { category: HotLeadCategory }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // While the requests load, those that are held may name the vehicle before the last change.
  const vehicle = useAppSelector(
    ({ getLeadBanner }) => !getLeadBanner.isLoading && openRequest(getLeadBanner.data, category.name)?.vehicle,
  );
  const change = () => {
    const { userInputData } = store.getState().hotLeadState;
    if (userInputData.category !== category.name) dispatch(action.hotLeadAction.changeCategory(category.name));
    navigation.dispatch((state) => {
      const form = formOf(category.name);
      const beneath = state.routes.slice(0, -1);
      // A new vehicle's request has left the form's first page there.
      if (beneath.at(-1)?.name === form) beneath.pop();
      return CommonActions.reset({ ...state, index: beneath.length, routes: [...beneath, { name: form }] });
    });
  };
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <TextComponent variant="DMSansMedium12" style={{ color: ink.muted }}>
          Your open request
        </TextComponent>
        <TextComponent variant="DMSansSemiBold16" style={{ color: ink.text }}>
          {vehicle || titleOf(category)}
        </TextComponent>
      </View>
      <Touchable aria-label="Change your request" hitSlop={12} onPress={change}>
        <TextComponent variant="DMSansSemiBold14" style={{ color: ink.brand }}>
          Change
        </TextComponent>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: '#DDE0EE',
    borderRadius: 8,
    backgroundColor: '#FFF',
  },
  texts: { flex: 1, gap: 2 },
});
