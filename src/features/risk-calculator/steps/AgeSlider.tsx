import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ageOf } from '@/common/rules/dates';
import { openHome } from '@/navigation/navigation';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { setAgeValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { logAnswers, typedAmounts } from '../answers';
import { DragTrack } from '../chrome/DragTrack';
import { StepPage } from '../chrome/StepPage';

const YOUNGEST = 18;
const OLDEST = 80;
const within = (age: number) => Math.min(OLDEST, Math.max(YOUNGEST, age));
/** How far the thumb goes, as a part of the track. */
const END = 0.87;

export function AgeSlider({ navigation }: NativeStackScreenProps<CalculatorParamList, 'AgeSlider'>) {
  const dispatch = useAppDispatch();
  const birth = useAppSelector(({ authState }) => authState.userDetails?.dob);
  const [age, setAge] = useState(() => ageOf(birth) ?? YOUNGEST);

  useEffect(() => typedAmounts().clear(), []);

  const goOn = () => {
    dispatch(setAgeValue(age));
    navigation.navigate('AgeWithSkills', { sliderValue: age });
    logAnswers({ sliderValue: age });
  };

  return (
    <StepPage section="Personal" title="Age" onBack={openHome} onNext={goOn}>
      <View style={styles.middle}>
        <TextComponent style={styles.age}>{age}</TextComponent>
        <DragTrack
          label="Age"
          value={age}
          min={YOUNGEST}
          max={OLDEST}
          thumb={Math.min(END, ((age - YOUNGEST) / (OLDEST - YOUNGEST)) * END)}
          onDrag={(place) => setAge(within(Math.round(place * 64) + YOUNGEST))}
          onStep={(direction) => setAge(within(age + direction))}
        />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: 30, marginHorizontal: -24 },
  age: { textAlign: 'center', fontFamily: 'DMSans-Black', fontSize: 116, lineHeight: 130, color: ink.onDark },
});
