import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DisputeRecord } from '@/api/types/payments';
import { formatDate } from '@/common/rules/dates';
import { BillInput } from '@/forms/BillInput';
import {
  getQueryTransactionByReferenceActions,
  RaiseDisputeComplaintHistory,
  raiseDisputeByDateRange,
  raiseDisputeByReference,
  useAppDispatch,
  useAppSelector,
} from '@/store';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { DateQuestion } from './DateQuestion';
import { DisputeForm } from './DisputeForm';
import { type Query, queryErrors } from './queryErrors';
import { RecordList } from './RecordList';
import { RecordSheet } from './RecordSheet';

/** Looks up payments by number or by period, or complaints by period. */
export function QueryFields({ kind }: { kind: 'Transaction' | 'Complaint' }) {
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ RaiseDisputeQueryByRef }) => RaiseDisputeQueryByRef.data);
  const transactions = useAppSelector(({ RaiseDisputeQueryByDate }) => RaiseDisputeQueryByDate.data);
  const complaints = useAppSelector((state) => state.RaiseDisputeComplaintHistory.data);
  const [query, setQuery] = useState<Query>({ mobileNumber: '', reference: '' });
  const [hasTried, setHasTried] = useState(false);
  const [isListing, setIsListing] = useState(false);
  const [isShowing, setIsShowing] = useState(false);
  const [isAsking, run] = useBusy();
  const isOfPayments = kind === 'Transaction';
  const errors = queryErrors(query);
  const shownErrors = hasTried ? errors : {};
  const change = (changes: Partial<Query>) => setQuery((before) => ({ ...before, ...changes }));

  const submit = () => {
    setHasTried(true);
    const { mobileNumber, fromDate, toDate, reference } = query;
    if (Object.keys(errors).length > 0) return;
    if (reference) {
      void run(() => dispatch(raiseDisputeByReference({ transactionByReferenceId: reference })), {
        show: (reply) => setIsShowing(reply?.status === 200),
      });
    } else if (fromDate && toDate) {
      const range = { mobileNumber, fromDate: formatDate(fromDate), toDate: formatDate(toDate) };
      const ask = isOfPayments ? raiseDisputeByDateRange : RaiseDisputeComplaintHistory;
      void run(() => dispatch(ask(range)), { show: (reply) => setIsListing(reply?.status === 200) });
    }
  };

  const open = (found: DisputeRecord) => {
    dispatch(getQueryTransactionByReferenceActions.getQueryTransactionByReferenceSuccess(found));
    setIsShowing(true);
  };

  return (
    <DisputeForm isBusy={isAsking} onSubmit={submit}>
      <BillInput
        fieldName="Mobile number"
        placeHolderName="mobile number"
        keyboardType="numeric"
        inputType="number"
        maxLength={10}
        value={query.mobileNumber}
        error={shownErrors.mobileNumber}
        onChangeText={(mobileNumber) => change({ mobileNumber })}
      />
      <DateQuestion
        title="Select from date"
        value={query.fromDate}
        error={shownErrors.fromDate}
        onChange={(fromDate) => change({ fromDate })}
      />
      <DateQuestion
        title="Select to date"
        value={query.toDate}
        error={shownErrors.toDate}
        onChange={(toDate) => change({ toDate })}
      />
      {isOfPayments && (
        <>
          <View style={styles.or}>
            <TextComponent variant="DMSansSemiBold12" style={styles.orText}>
              or
            </TextComponent>
          </View>
          <BillInput
            placeHolderName="transaction reference id"
            value={query.reference}
            error={shownErrors.reference}
            onChangeText={(reference) => change({ reference })}
          />
        </>
      )}
      {isListing && (
        <RecordList
          list={isOfPayments ? transactions : complaints}
          records={isOfPayments ? transactions?.transactions : complaints?.complaints}
          isCovered={isShowing}
          onOpen={open}
          onClose={() => setIsListing(false)}
        />
      )}
      {isShowing && <RecordSheet kind={kind} record={record} onClose={() => setIsShowing(false)} />}
    </DisputeForm>
  );
}

const styles = StyleSheet.create({
  or: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#E6EEFE',
  },
  orText: { color: '#0D246B' },
});
