import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BillerAccountHistory } from '@/api/types/payments';
import { bills } from '@/assets/icons';
import { sameId } from '@/common/ids';
import { leaveScreen } from '@/navigation/navigation';
import type { PaymentHistoryScreens } from '@/navigation/params/payment-history';
import { deleteAccountUserApi, isGone, paymentHistoryApi, store, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SecondaryHeader } from '@/ui/payments/SecondaryHeader';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { useFrozen } from '@/ui/useFrozen';
import { AccountPaymentCard } from './AccountPaymentCard';
import { AccountsSheet } from './AccountsSheet';
import { DueBillCard } from './DueBillCard';

type Params = Partial<PaymentHistoryScreens['PaymentHistory']>;

/** The user's accounts at one biller. */
export function PaymentHistory({ route: { params = {} } }: { route: { params?: Params } }) {
  const { billerId: biller, insurerName, customerParameters, plan, insurance, catNameWE } = params;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { data, dataStatus, retry } = useFetched('paymentHistory', paymentHistoryApi, biller?.id ?? '');
  const history = useFrozen(data);
  const [shownId, setShownId] = useState<BillerAccountHistory['accountId']>();
  const [isListing, setIsListing] = useState(false);
  const [isDeleting, run] = useBusy();
  /** Deleted accounts can't be paid any more, even if the list fails to reload. */
  const [deletedIds, setDeletedIds] = useState<BillerAccountHistory['accountId'][]>([]);
  const isDeleted = ({ accountId }: BillerAccountHistory) => deletedIds.some((id) => sameId(id, accountId));
  const accounts = history?.accountPaymentHistoryList?.filter((each) => !isDeleted(each)) ?? [];
  const account = accounts.find(({ accountId }) => sameId(accountId, shownId)) ?? accounts[0];

  /** A new account is added with its first bill. */
  const fetchAnotherBill = () => {
    setIsListing(false);
    navigation.navigate('BharatBillPayNavigator', {
      screen: 'PolicyDetailUser',
      params: {
        billerId: biller ?? {},
        insurerName,
        customerParameters,
        plan,
        insurance: !!insurance,
        catNameWE,
      },
    });
  };

  const rename = ({ accountId, accountName, ...fields }: BillerAccountHistory) => {
    setIsListing(false);
    navigation.navigate('BharatBillPayNavigator', {
      screen: 'PolicyDetailUser',
      params: {
        billerId: { id: history?.billerId, iconUrl: history?.billerImageUrl },
        insurerName: history?.billerName,
        customerParameters: fields.customerParameters,
        plan: fields.plans,
        accountName,
        accountId,
        disableEdit: true,
      },
    });
  };

  /** Gives true if the account is gone. */
  const deleteAccount = async ({ accountId }: BillerAccountHistory) => {
    const isLeftOut = async () => {
      const isReloaded = await retry();
      const held = store.getState().paymentHistory.data?.accountPaymentHistoryList;
      return isReloaded && isGone(held, (each) => sameId(each.accountId, accountId));
    };
    const isDeleted = await dispatch(deleteAccountUserApi({ accountId: accountId! }, isLeftOut));
    if (isDeleted) setDeletedIds((before) => [...before, accountId]);
    return isDeleted;
  };
  const remove = (deleted: BillerAccountHistory) =>
    run(() => deleteAccount(deleted), {
      show: (isDeleted) => isDeleted && setIsListing(false),
      // Without an account the page has nothing to show.
      leave: (isDeleted) => isDeleted && accounts.length === 1 && leaveScreen(),
    });

  return (
    <View style={styles.page}>
      <SecondaryHeader
        title={history?.billerName ?? insurerName}
        iconUrl={history?.billerImageUrl ?? biller?.iconUrl}
        goBack={leaveScreen}
      />
      {history ? (
        <ScrollView contentContainerStyle={styles.content}>
          {account ? (
            <Account count={accounts.length} account={account} onViewAll={() => setIsListing(true)} />
          ) : (
            <TextComponent variant="DMSansMedium14" style={styles.none}>
              You have no account here yet.
            </TextComponent>
          )}
          {(!account || accounts[0]?.continueFetchJourney) && (
            <View style={styles.more}>
              <Touchable
                aria-label="Upcoming payments"
                onPress={() => navigation.navigate('BharatBillPayNavigator', { screen: 'upcomingPayment' })}
                style={styles.upcoming}
              >
                <SvgImage source={{ uri: bills(ink.brand) }} style={styles.icon} />
              </Touchable>
              <ThemeButton title="Pay now" size="m" variant="blue-outline-new" onPress={fetchAnotherBill} />
            </View>
          )}
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
      {isListing && (
        <AccountsSheet
          accounts={accounts}
          shownId={account?.accountId}
          onShow={({ accountId }) => {
            setShownId(accountId);
            setIsListing(false);
          }}
          onRename={rename}
          isDeleting={isDeleting}
          onDelete={remove}
          onAdd={fetchAnotherBill}
          onClose={() => setIsListing(false)}
        />
      )}
    </View>
  );
}

interface AccountProps {
  /** Of all accounts at the biller. */
  count: number;
  account: BillerAccountHistory;
  onViewAll: () => void;
}

function Account({ count, account, onViewAll }: AccountProps) {
  const { accountName, customerBillPrimaryId, upcomingPaymentBill, transactionPaymentHistoryList: payments } = account;
  return (
    <>
      <View style={styles.card}>
        <View style={styles.row}>
          <TextComponent variant="DMSansSemiBold14" style={styles.link}>
            {`${count} ${count > 1 ? 'Accounts' : 'Account'}`}
          </TextComponent>
          <Touchable hitSlop={12} onPress={onViewAll}>
            <TextComponent variant="DMSansSemiBold14" style={styles.link}>
              View All
            </TextComponent>
          </Touchable>
        </View>
        <View style={styles.divider} />
        <View>
          <TextComponent variant="DMSansSemiBold16" style={styles.text}>
            {accountName}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={styles.muted}>
            {customerBillPrimaryId}
          </TextComponent>
        </View>
      </View>
      {upcomingPaymentBill && <DueBillCard item={upcomingPaymentBill} />}
      <View style={styles.caption}>
        <SectionHead>
          <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.muted}>
            Transaction History
          </TextComponent>
        </SectionHead>
      </View>
      {payments?.length ? (
        payments.map((payment) => <AccountPaymentCard key={payment.transactionId} payment={payment} />)
      ) : (
        <TextComponent variant="DMSansMedium14" style={styles.none}>
          N/A
        </TextComponent>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 12, padding: 16, paddingBottom: 32 },
  card: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  link: { color: ink.brand },
  divider: { height: 1, backgroundColor: ink.line },
  text: { color: ink.text },
  muted: { color: ink.muted },
  caption: { marginTop: 12 },
  none: { paddingVertical: 24, textAlign: 'center', color: ink.muted },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 },
  upcoming: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#E6EEFE',
  },
  icon: { width: 20, height: 20 },
});
