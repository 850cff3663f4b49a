import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HealthBand } from '@/common/records/riskCalculator';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { setFamilyDetailsValue, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { logAnswers } from '../answers';
import { ConditionSlider } from '../chrome/ConditionSlider';
import { StepPage } from '../chrome/StepPage';
import { bandAt, bands, healthOf } from '../family';

/** The health of each person who was chosen. */
export function FamilyCondition({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'FamilyCondition'>) {
  const dispatch = useAppDispatch();
  const [family, setFamily] = useState(() => healthOf(route.params?.selectedFamily ?? []));

  const report = (label: string, band: HealthBand, value: number) =>
    setFamily((before) =>
      before.map((member) =>
        member.label === label ? { ...member, healthStatus: bands[band].status, value } : member,
      ),
    );

  const goOn = () => {
    const answers = { ...route.params, familyCondition: family };
    dispatch(setFamilyDetailsValue(family));
    navigation.navigate('PinCode', answers);
    logAnswers(answers);
  };

  return (
    <StepPage section="Family" title="Family health condition" onNext={goOn}>
      <View style={styles.list}>
        {family.map(({ label, value }) => (
          <View key={label} style={styles.member}>
            <TextComponent variant="DMSansExtraBold18" role="heading" style={{ color: ink.onDark }}>
              {label}
            </TextComponent>
            <ConditionSlider
              label={label}
              band={bandAt(value)}
              start={value}
              onReport={(band, reached) => report(label, band, reached)}
            />
          </View>
        ))}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: 48, paddingBottom: 24 },
  member: { gap: 16 },
});
