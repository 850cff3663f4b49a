import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { RenewalStatusRecord } from '@/api/types/payments';
import { cornerDecoration } from '@/assets/common/pictures';
import { coin } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { useOutage } from '@/ui/payments/useOutage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { type PolicyView, premiumText } from '../rules';
import { useRenewal } from './useRenewal';

/** The premium, its due date and the button to pay it. */
export function PremiumPanel({ view }: { view: PolicyView }) {
  const renewal = useRenewal(view);
  const due = renewal?.renewalPending ? renewal : undefined;
  // Some premiums aren't known until the insurer's form has been filled in.
  const bill = due?.manualFetchBillRequired ? undefined : due;
  const when = bill ? 'Renews on' : renewal && !due && 'Next renewal';

  return (
    <View style={styles.panel}>
      <SvgImage source={{ uri: cornerDecoration() }} style={styles.corner} />
      <View style={styles.title}>
        <SvgImage source={{ uri: coin(ink.onDark) }} style={styles.icon} />
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Premium
        </TextComponent>
      </View>
      <View style={styles.line}>
        <View style={styles.amount}>
          {when && renewal?.dueDate && (
            <TextComponent variant="DMSansRegular12" style={styles.when}>
              {`${when} ${renewal.dueDate}`}
            </TextComponent>
          )}
          <TextComponent variant="DMSansSemiBold20" style={styles.text}>
            {premiumText(bill ? bill.amount : view.policy.premium)}
          </TextComponent>
        </View>
        {bill ? <PayButton renewal={bill} /> : due && <CheckButton renewal={due} />}
      </View>
    </View>
  );
}

interface RenewalButtonProps {
  renewal: RenewalStatusRecord;
}

function CheckButton({ renewal }: RenewalButtonProps) {
  const navigation = useNavigation();
  const { partialCustomerParameters, heading, plans, billerId, billerLogoUrl, accountName, accountId } = renewal;
  const check = () =>
    navigation.navigate('BharatBillPayNavigator', {
      screen: 'PolicyDetailUser',
      params: {
        customerParameters: partialCustomerParameters,
        insurerName: heading,
        plan: plans,
        billerId: { id: billerId, iconUrl: billerLogoUrl },
        ...{ accountName, accountId, disableEdit: false },
      },
    });
  return <Pill title="Check renewal status" isDisabled={renewal.isPaymentDisabled} onPress={check} />;
}

function PayButton({ renewal }: RenewalButtonProps) {
  const { whenUp, outage } = useOutage();
  const { open, sheet } = useBillSheet([renewal]);
  return (
    <>
      <Pill
        title="Pay now"
        isDisabled={renewal.isPaymentDisabled}
        hasArrow
        onPress={() => whenUp(() => open(renewal))}
      />
      {sheet}
      {outage}
    </>
  );
}

interface PillProps {
  title: string;
  isDisabled?: boolean;
  hasArrow?: boolean;
  onPress: () => void;
}

const Pill = ({ title, isDisabled, hasArrow, onPress }: PillProps) => (
  <Touchable disabled={isDisabled} hitSlop={8} onPress={onPress} style={[styles.pill, isDisabled && styles.faded]}>
    <TextComponent variant="DMSansSemiBold12" style={styles.text}>
      {title}
    </TextComponent>
    {hasArrow && <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />}
  </Touchable>
);

const styles = StyleSheet.create({
  panel: {
    justifyContent: 'space-between',
    height: 106,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#0D246B',
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, right: 0, width: 64, height: 64 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  text: { color: ink.onDark },
  when: { color: '#C9D6FF' },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  amount: { flexShrink: 1, gap: 4 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: ink.brand,
  },
  faded: { opacity: 0.5 },
  arrow: { width: 14, height: 14 },
});
