import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { DueBill } from '@/api/types/payments';
import { billName, daysLeft } from '@/common/rules/bills';
import { BillInput } from '@/forms/BillInput';
import { ErrorText } from '@/forms/ErrorText';
import { leaveScreen } from '@/navigation/navigation';
import type { BillPayParamList } from '@/navigation/params/bill-payments';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { PageFoot } from '@/ui/PageFoot';
import { NewpaymentModal } from '@/ui/payments/NewpaymentModal';
import { SecondaryHeader } from '@/ui/payments/SecondaryHeader';
import { useOutage } from '@/ui/payments/useOutage';
import { TextComponent } from '@/ui/TextComponent';
import { useToday } from '@/ui/useToday';
import { fieldError, firstValues, sentValues } from './fields';
import { PlansSheet } from './PlansSheet';
import { SelectField } from './SelectField';
import { RetryButton, WaitButton } from './StatusBars';
import { useAccountName } from './useAccountName';
import { useBillFetch } from './useBillFetch';

type Params = BillPayParamList['PolicyDetailUser'];

/** The biller's id where the route names none. */
const USUAL_BILLER = '4';

/** The form of one biller, account or policy. */
export function PolicyDetailUser({ route }: { route: { params?: Partial<Params> } }) {
  const { billerId, insurerName, plan, insurance, catNameWE, accountId, ...params } = route.params ?? {};
  const fields = params.customerParameters?.filter(({ fieldName }) => fieldName) ?? [];
  const { whenUp, outage } = useOutage();
  const [values, setValues] = useState(() => firstValues(fields));
  const request = useBillFetch(JSON.stringify(values));
  /** The fields whose errors may show. */
  const [touched, setTouched] = useState<string[]>([]);
  const [bill, setBill] = useState<DueBill>();
  const today = useToday();
  const form = useRef<FormHandle>(null);
  const [isChoosingPlan, setIsChoosingPlan] = useState(false);
  const isRenaming = !!accountId && !!params.disableEdit;
  const account = useAccountName(params.accountName, { billerId: billerId?.id, accountId, isRenaming });

  const errorOf = (index: number) => fieldError(fields[index]!, values[fields[index]!.fieldName] ?? '');
  const change = (fieldName: string) => (text: string) => {
    setValues((before) => ({ ...before, [fieldName]: text }));
    setTouched((before) => [...before, fieldName]);
  };

  const fetchBill = () => {
    const customerParameters = sentValues(fields, values);
    const asked = {
      accountName: account.name,
      billerId: billerId?.id ?? USUAL_BILLER,
      planId: null,
      customerParameters,
      accountId: accountId ?? null,
    };
    return request.fetch(asked, (found) => {
      callTrackEvent('Biller_selected', {
        Biller_name: insurerName,
        Biller_category: catNameWE,
        Biller_ID: customerParameters[0]?.fieldValue,
        ...(found && { Biller_amount: found.amount, Biller_due_date: found.dueInDays }),
        Biller_fetch_status: found ? 'Success' : 'Failed',
      });
      if (!found) return;
      setValues(firstValues(fields));
      setTouched([]);
      account.clear();
      const number = customerParameters[0]?.fieldValue;
      setBill({ ...found, heading: found.heading || insurerName, subHeading: found.subHeading || number });
      appNotification('success', 'Bill fetched successfully', 'success');
    });
  };

  const submit = () => {
    setTouched(fields.map(({ fieldName }) => fieldName));
    if (fields.some((_, index) => errorOf(index))) return form.current?.showFirstError();
    whenUp(() => {
      if (plan?.length) setIsChoosingPlan(true);
      else void fetchBill();
    });
  };

  const button = () => {
    if (isRenaming) {
      const { name, isSaving, save } = account;
      return <ThemeButton title="Save" disabled={!name} loading={isSaving} onPress={save} />;
    }
    if (request.isSlow) return <WaitButton />;
    if (request.hasFailed) return <RetryButton onPress={submit} />;
    return <PrimaryAltButton title="Fetch details" loading={request.isBusy} onPress={submit} />;
  };

  return (
    <AboveKeyboard style={styles.screen}>
      <SecondaryHeader title={insurerName} iconUrl={billerId?.iconUrl} goBack={leaveScreen} />
      <FormScroll ref={form} contentContainerStyle={styles.content}>
        {fields.map(({ fieldName, dataType, allowedValues }, index) => {
          const value = values[fieldName] ?? '';
          const error = touched.includes(fieldName) ? errorOf(index) : undefined;
          if (allowedValues?.length) {
            const field = { value, error, options: allowedValues, onChange: change(fieldName) };
            return <SelectField key={fieldName} label={fieldName} {...field} />;
          }
          return (
            <BillInput
              key={fieldName}
              fieldName={fieldName}
              placeHolderName={fieldName}
              value={value}
              error={error}
              editable={!params.disableEdit}
              {...(dataType === 'NUMERIC' && { inputType: 'number', keyboardType: 'numeric' })}
              maxLength={fieldName === 'Mobile Number' ? 10 : 100}
              onChangeText={change(fieldName)}
            />
          );
        })}
        <BillInput
          fieldName="Give account name"
          placeHolderName="account name ( eg. Home, Office)"
          value={account.typed}
          error={account.isTaken ? 'Account name already exists!' : undefined}
          onChangeText={account.change}
        />
      </FormScroll>
      <PageFoot style={styles.footer}>
        {!isRenaming && (
          <TextComponent variant="DMSansRegular12" style={styles.note}>
            This will allow Vantiro to fetch your current and future bills so that you can view and pay them
          </TextComponent>
        )}
        <ErrorText hasError message={request.reason} />
        {button()}
      </PageFoot>
      {!!plan?.length && (
        <PlansSheet
          isOpen={isChoosingPlan}
          biller={{
            id: billerId?.id ?? USUAL_BILLER,
            name: insurerName ?? '',
            iconUrl: billerId?.iconUrl,
            plans: plan,
          }}
          accountName={account.name}
          customerParameters={sentValues(fields, values)}
          onClose={() => setIsChoosingPlan(false)}
        />
      )}
      {bill && (
        <NewpaymentModal
          isModalVisible
          setModalVisible={() => setBill(undefined)}
          pays={billName(bill)}
          title={insurerName}
          subTitle="Bharat Billpay"
          url={billerId?.iconUrl}
          amount={bill.amount}
          transactionId={bill.transactionId}
          additionalInfo={bill.additionalInfo}
          dueDate={daysLeft(bill, today)}
          paymentFrequency={bill.paymentFrequency}
          isPaymentDisabled={bill.isPaymentDisabled}
          Billersjourney
          catInsurance={insurance}
        />
      )}
      {outage}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ink.onDark },
  content: { gap: 16, padding: 16 },
  footer: { gap: 12, borderTopWidth: 1, borderColor: ink.line },
  note: { color: ink.muted },
});
