import { useNavigation } from '@react-navigation/native';
import { openHome } from '@/navigation/navigation';
import { saveOnboardDetailsApi, showTryAgain, store, useAppDispatch } from '@/store';

/** Opens the home for good: only once the server knows that the sign-up is over. */
export function useLeaveSignUp() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return async () => {
    const mobileNumber = store.getState().authState.userDetails?.mobileNumber ?? '';
    const reply = await dispatch(
      saveOnboardDetailsApi({ mobileNumber, dropPage: 'HotLeads_Page', question: null, answers: null }),
    );
    if (!navigation.isFocused()) return;
    if (reply?.data?.status === 1) openHome();
    else showTryAgain();
  };
}
