import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { BareInput } from '@/forms/shared/BareInput';
import { MessageText, WithMessage } from '@/forms/shared/WithMessage';
import { leaveScreen } from '@/navigation/navigation';
import { logVehicleEvent } from '@/platform/events';
import { initiateFastagRechargeDetails } from '@/store';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { FormScroll } from '@/ui/FormScroll';
import { PageFoot } from '@/ui/PageFoot';
import { usePayment } from '@/ui/payments/usePayment';
import { TextComponent } from '@/ui/TextComponent';
import { TextComponentVariant } from '@/ui/textVariants';
import { useFetched } from '@/ui/useFetched';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { PageVehicle } from '../PageVehicle';
import { RechargeButton } from '../RechargeButton';
import { IssuerLine } from '../tag/IssuerLine';
import type { Tag } from '../tag/MissingTag';
import { AmountChips } from './AmountChips';
import { isWithin, limitsOf, typedAmount } from './amount';
import { PresentBalance } from './PresentBalance';
import { RechargeModal } from './RechargeModal';

/**
 * The width of a 0, the widest figure: the field is as wide as its amount, which so stays in the middle. Its letters are
 * large already, and don't follow the phone's.
 */
const DIGIT = 29;

interface RechargeFormProps {
  vehicle: VehicleRecord;
  /** The stored terms may be from another day. */
  isFromLink: boolean;
  /** The tag's load. The store holds the tag. */
  load: Tag;
}

export function RechargeForm({ vehicle, isFromLink, load: [{ data: tag, reloadStatus }, update] }: RechargeFormProps) {
  // The terms name the tag that is paid, so another vehicle's terms must not be used.
  const {
    data: terms,
    dataStatus,
    retry,
  } = useFetched(
    'initiateFastagRecharge',
    { load: initiateFastagRechargeDetails, anew: isFromLink ? 'opening' : undefined },
    vehicle.id,
  );
  const [typed, setTyped] = useState('');
  const [chip, setChip] = useState<number>();
  const [isLeaving, setIsLeaving] = useState(false);
  const field = useRef<TextInputInstance>(null);

  const amount = typed.replace(/^0+/, '');
  const limits = limitsOf(terms ?? {});
  const isWrong = typed !== '' && !isWithin(typed, limits);
  const error = isWrong ? `You can add between ₹${limits[0]} to ₹${limits[1]}` : undefined;
  const isPayable = amount !== '' && !isWrong;

  const isFocused = useScreenFocus();
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => field.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, [isFocused]);

  const change = (text: string) => {
    setTyped(typedAmount(text, amount));
    setChip(undefined);
  };
  const choose = (offered: number) => {
    setTyped(String(offered));
    setChip(offered);
  };

  const closeSheet = () => setIsLeaving(false);
  const startPaying = () => {
    logVehicleEvent(isLeaving ? 'MC_Fastag_popup_pay_now_' : 'MC_Fastag_pay_now_', vehicle, { Amount: amount });
    closeSheet();
  };
  const [isPaying, pay, question] = usePayment({
    pays: [tag?.billerId, vehicle.id].join(),
    transactionId: terms?.bbpsTransactionId ?? null,
    amount: Number(amount),
    vehicleId: vehicle.id,
    onStart: startPaying,
    onPress: closeSheet,
  });
  const leave = () => {
    closeSheet();
    leaveScreen();
    logVehicleEvent('MC_Fastag_recharge_leave_', vehicle, { Amount: amount });
  };

  return (
    <View style={styles.page}>
      <FastagHeader title="FASTag recharge" goBack={() => (isPayable ? setIsLeaving(true) : leaveScreen())} />
      <AboveKeyboard style={styles.fill}>
        <FormScroll contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <PageVehicle vehicle={vehicle} />
            <IssuerLine vehicle={vehicle} />
          </View>
          <WithMessage message={error} style={[styles.card, styles.amount]}>
            <TextComponent variant="DMSansMedium14" style={styles.muted}>
              Enter amount
            </TextComponent>
            <View style={styles.sum}>
              <TextComponent variant="DMSansBlack40" allowFontScaling={false} style={styles.text}>
                ₹
              </TextComponent>
              <BareInput
                ref={field}
                aria-label="Amount"
                aria-invalid={isWrong}
                value={amount}
                placeholder="0.00"
                placeholderTextColor="#98A2B3"
                keyboardType="numeric"
                allowFontScaling={false}
                onChangeText={change}
                style={[styles.field, { width: DIGIT * (amount.length || 4) }]}
              />
            </View>
            {terms ? (
              <AmountChips amounts={terms.defaultRechargeAmounts ?? []} selected={chip} onChoose={choose} />
            ) : (
              <View style={styles.terms}>
                <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
              </View>
            )}
            {isWrong && (
              <View style={styles.error}>
                <MessageText variant="DMSansMedium12" role="alert" style={styles.errorText}>
                  {error}
                </MessageText>
              </View>
            )}
          </WithMessage>
          <PresentBalance vehicle={vehicle} isUpdating={reloadStatus.loading} onUpdate={update} />
        </FormScroll>
        <PageFoot style={styles.footer}>
          <RechargeButton title="Pay now" loading={isPaying} disabled={!isPayable || !terms} onPress={pay} />
        </PageFoot>
      </AboveKeyboard>
      {isLeaving && (
        <RechargeModal
          value={amount}
          canPay={Boolean(terms)}
          isPaying={isPaying}
          onPay={pay}
          onLeave={leave}
          onClose={closeSheet}
        />
      )}
      {question}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  fill: { flex: 1 },
  content: { gap: 12, padding: 16, paddingTop: 4, paddingBottom: 24 },
  card: { padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  amount: { alignItems: 'center', gap: 12 },
  muted: { color: ink.muted },
  text: { color: ink.text },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { height: 52, fontFamily: TextComponentVariant.DMSansBlack40.fontFamily, fontSize: 40, color: ink.text },
  terms: { alignSelf: 'stretch', minHeight: 80 },
  error: { alignSelf: 'stretch', padding: 8, borderRadius: 8, backgroundColor: '#FDE5E9' },
  errorText: { textAlign: 'center', color: '#B21212' },
  footer: { borderTopWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
});
