/*
 * Shows the list of mail ids in a sheet while `mailIdListVisible` is set in the store's home
 * state. Closing the sheet clears that flag through a dispatch, so the component holds no state of
 * its own.
 */
import { StyleSheet, View } from 'react-native';
import { MailIdList } from '@/features/home-sections';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { COLORS, SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The Gmail accounts to re-verify, once one of them has been. */
export function MailIdSheet() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(({ homeState }) => homeState.mailIdListVisible);
  const isFocused = useScreenFocus();
  const close = () => dispatch(action.homeAction.stateChange({ mailIdListVisible: false }));

  // Losing focus only hides the sheet. The flag stays set, so the sheet can return with the focus.
  if (!isVisible || !isFocused) return null;
  return (
    <SheetLayer onClose={close} tapCloses>
      <View style={styles.box}>
        <MailIdList />
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    maxHeight: SIZES.height / 1.5,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.whiteColor,
    overflow: 'hidden',
  },
});
