import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { callGetPaymentStatusApi } from '@/api';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { openHome } from '@/navigation/navigation';
import { action, fetchUpcomingPayments, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useTopSpace } from '@/ui/useTopSpace';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { PAID_BLUE, PaidBanner } from '../receipt/PaidBanner';
import { MemberGrid } from './MemberGrid';

/** A premium is paid: whose policy is it? */
export function AddMemberPayment() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { data: journey, fullData: payment } = useAppSelector(({ policyJourney }) => policyJourney);
  const hasMember = useAppSelector(({ postPaymentInsState }) => !!postPaymentInsState.selectedMember.name);
  const [isOpening, run] = useBusy();
  const paddingTop = useTopSpace();
  const { bottom } = useSafeAreaInsets();
  useOwnPolicyDraft();
  useWhiteStatusIcons();

  useEffect(() => {
    dispatch(action.postPaymentInsAction.reset());
    void dispatch(fetchUpcomingPayments());
  }, [dispatch]);

  const openReceipt = () => {
    if (!payment) return;
    void run(() => callGetPaymentStatusApi(payment.transactionId), {
      lead: ({ data: { data: response } }) => {
        if (!response) return;
        navigation.navigate('BharatBillPayNavigator', {
          screen: 'PaymentReceipt',
          params: { response, transaction: false },
        });
      },
    });
  };

  return (
    <View style={[styles.page, { paddingTop }]}>
      <PaidBanner isSmall amount={journey?.amountPaid} isBusy={isOpening} onReceipt={openReceipt} />
      <View style={styles.sheet}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
              Lets add policy to portfolio
            </TextComponent>
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              Adding the policy will help you track & renew it efficiently
            </TextComponent>
          </View>
          <MemberGrid />
        </ScrollView>
        <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
          <ThemeButton
            title="Next"
            disabled={!hasMember}
            onPress={() => navigation.navigate('BharatBillPayNavigator', { screen: 'SelectInsuranceCat' })}
          />
          <Touchable hitSlop={8} onPress={openHome} style={styles.skip}>
            <TextComponent variant="DMSansSemiBold14" style={styles.skipText}>
              Skip to home
            </TextComponent>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, backgroundColor: PAID_BLUE },
  sheet: {
    flex: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  content: { gap: 16, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 16 },
  heading: { gap: 4 },
  title: { color: ink.text },
  text: { color: '#374257' },
  footer: { gap: 8, paddingTop: 12, paddingHorizontal: 16, borderTopWidth: 1, borderColor: ink.line },
  skip: { alignItems: 'center', justifyContent: 'center', height: 32 },
  skipText: { color: ink.brand },
});
