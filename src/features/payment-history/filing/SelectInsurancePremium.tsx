import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { frequencyMapping } from '@/common/rules/formatting';
import { Choice } from '@/forms/shared/Choice';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { AmountBox } from './AnswerBox';
import { StepPage } from './StepPage';
import { useStep } from './useStep';

const frequencies = ['Monthly', 'Quaterly', 'Half Yearly', 'Yearly', 'Single'];
const motorFrequencies = frequencies.slice(-2);

/** The premium, and how often it is paid. */
export function SelectInsurancePremium() {
  const { isMotor, moveOn } = useStep();
  const paid = useAppSelector(({ policyJourney }) => policyJourney.data);
  const [premium, setPremium] = useState(String(paid?.amountPaid ?? ''));
  const [paymentFrequency, setPaymentFrequency] = useState('');

  const next = () =>
    moveOn({ premium: Number(premium) }, 'SelectInsurancePolicy', {
      data: { premium, paymentFrequency, policyNumber: paid?.policyNumber },
    });

  return (
    <StepPage title="Premium" isReady={Number(premium) > 0 && !!paymentFrequency} onNext={next}>
      <AmountBox label="Premium" value={premium} onChange={setPremium} mostDigits={7} />
      <View role="radiogroup" aria-label="Payment frequency" style={styles.chips}>
        {(isMotor ? motorFrequencies : frequencies).map((frequency) => {
          const isChosen = frequency === paymentFrequency;
          return (
            <Choice
              key={frequency}
              role="radio"
              isChosen={isChosen}
              aria-label={frequencyMapping(frequency)}
              hitSlop={4}
              onPress={() => setPaymentFrequency(frequency)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <TextComponent variant="DMSansMedium14" style={{ color: isChosen ? ink.onDark : ink.muted }}>
                {frequencyMapping(frequency)}
              </TextComponent>
            </Choice>
          );
        })}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#C4CBD9',
    borderRadius: 20,
  },
  chosen: { borderColor: ink.brand, backgroundColor: ink.brand },
});
