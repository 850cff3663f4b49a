import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { isUser, sameMember } from '@/common/members';
import { billAmount, daysLeft, dueLine } from '@/common/rules/bills';
import { frequencyMapping } from '@/common/rules/formatting';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { rightArrow } from '@/ui/icons/pictures';
import { ProfileImageWithNameNRelation } from '@/ui/ProfileImage';
import { BillerIcon } from '@/ui/payments/BillerIcon';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useToday } from '@/ui/useToday';

/** A premium that is due. Only its button reacts: it opens the pay sheet. */
export function PremiumCard({ bill, onPay }: { bill: DueBill; onPay: () => void }) {
  const { heading, subHeading, billerLogoUrl, amount, paymentFrequency, isPaymentDisabled } = bill;
  const today = useToday();
  return (
    <View style={styles.card}>
      <View style={styles.frequency}>
        <TextComponent variant="PoppinSemiBold10" style={styles.white}>
          {`${frequencyMapping(paymentFrequency)} Renewal`.trim()}
        </TextComponent>
      </View>
      <TextComponent variant="DMSansSemiBold12_1" style={styles.due}>
        {dueLine(daysLeft(bill, today), today) || ' '}
      </TextComponent>
      <View style={styles.biller}>
        <BillerIcon uri={billerLogoUrl} size={40} style={styles.logo} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansBold14_1" numberOfLines={1} style={styles.text}>
            {heading}
          </TextComponent>
          <TextComponent variant="DMSansRegular12_3" numberOfLines={2} style={styles.muted}>
            {subHeading}
          </TextComponent>
        </View>
        <Touchable
          aria-label={`Pay ${billAmount(amount)}`}
          disabled={isPaymentDisabled}
          hitSlop={8}
          onPress={onPay}
          style={[styles.pay, isPaymentDisabled && styles.resting]}
        >
          <TextComponent variant="DMSansSemiBold14_1" style={styles.white}>
            {billAmount(amount)}
          </TextComponent>
          <SvgImage source={{ uri: rightArrow() }} style={styles.chevron} />
        </Touchable>
      </View>
      <Owner familyMemberId={bill.familyMemberId} />
    </View>
  );
}

/** The policy's owner. Nothing is shown for a member that the home's data doesn't contain. */
function Owner({ familyMemberId }: Pick<DueBill, 'familyMemberId'>) {
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const member = useAppSelector(({ homeState }) =>
    homeState.dashboardData?.familyPortfolio?.policyData?.find((each) =>
      sameMember(each.familyMemberId, familyMemberId),
    ),
  );
  const isOwn = isUser(familyMemberId);
  if (!isOwn && !member) return null;
  const [name, photo] = isOwn ? [user?.fullName, user?.profileImageUrl] : [member?.name, member?.profileUrl];
  return (
    <ProfileImageWithNameNRelation
      uri={photo}
      size={20}
      gap={4}
      name={`${name || 'Self'}'s policy`}
      nameTextVariant="DMSansSemiBold12_1"
      color="#070C1A"
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFF',
    overflow: 'hidden',
  },
  frequency: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 50,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderBottomLeftRadius: 8,
    backgroundColor: '#0EB26E',
  },
  white: { color: '#FFF' },
  due: { marginRight: 96, color: '#F15139' },
  biller: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  logo: { padding: 5, borderRadius: 6 },
  texts: { flex: 1 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  pay: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minWidth: 50,
    height: 36,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 18,
    backgroundColor: ink.brand,
  },
  resting: { backgroundColor: '#8D9AB2' },
  chevron: { width: 16, height: 16 },
});
