import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { edgedPointer } from '@/assets/common/pictures';
import type { HealthBand } from '@/common/records/riskCalculator';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { setFamilyDetailsValue, setSelfDetailsValue, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { logAnswers } from '../answers';
import { ConditionSlider } from '../chrome/ConditionSlider';
import { StepPage } from '../chrome/StepPage';

const explanations = {
  0: {
    title: 'What is good health condition?',
    text: 'When we say good, we mean being healthy without any major health conditions. It could be something as minor as a common cold or flu.',
    pointer: 20,
  },
  1: {
    title: 'What is average health condition?',
    text: 'Average health means having medical conditions like diabetes, asthma, etc., but still being able to manage daily activities.',
    pointer: SIZES.width / 2 - 39,
  },
  2: {
    title: 'What is poor health condition?',
    text: 'Poor health means experiencing critical illnesses like cancer, heart conditions, kidney issues, or having undergone major surgeries in the past.',
    pointer: SIZES.width - 98,
  },
};

/** The user's own health. */
export function HealthCondition({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'HealthCondition'>) {
  const dispatch = useAppDispatch();
  const [band, setBand] = useState<HealthBand>(0);
  const { title, text, pointer } = explanations[band];

  const goOn = () => {
    const answers = { ...route.params, selectedCondition: band };
    dispatch(setSelfDetailsValue(band));
    if (answers.selectedFamily?.some(({ selected }) => selected)) navigation.navigate('FamilyCondition', answers);
    else {
      // The store may still hold a family from before: of an earlier run, or of this run before a step back.
      dispatch(setFamilyDetailsValue(null));
      navigation.navigate('PinCode', answers);
    }
    logAnswers(answers);
  };

  return (
    <StepPage section="Family" title="Health condition" onNext={goOn}>
      <View style={styles.content}>
        <ConditionSlider label="Your health" band={band} onReport={setBand} />
        <View style={styles.box}>
          <SvgImage source={{ uri: edgedPointer() }} style={[styles.pointer, { left: pointer }]} />
          <TextComponent variant="DMSansBold14" style={styles.title}>
            {title}
          </TextComponent>
          <TextComponent variant="DMSansSemiBold14" style={{ color: ink.onDark }}>
            {text}
          </TextComponent>
        </View>
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 40, paddingTop: 48 },
  box: {
    gap: 16,
    minHeight: 155,
    marginHorizontal: -12,
    padding: 20,
    borderWidth: 1,
    borderColor: '#45518C',
    borderRadius: 20,
    backgroundColor: '#191E34',
  },
  pointer: { position: 'absolute', top: -24, width: 30, height: 30 },
  title: { color: '#D5F065' },
});
