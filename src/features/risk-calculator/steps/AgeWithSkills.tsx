import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selected } from '@/assets/common/pictures';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { haptics } from '@/platform/haptics';
import { setOccupationIdValue, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useOccupations } from '@/ui/useOccupations';
import { logAnswers } from '../answers';
import { AnswerFrame } from '../chrome/AnswerFrame';
import { StepPage } from '../chrome/StepPage';

export function AgeWithSkills({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'AgeWithSkills'>) {
  const dispatch = useAppDispatch();
  const { data, dataStatus, retry } = useOccupations();
  const [chosenId, setChosenId] = useState(0);
  const [error, setError] = useState('');
  const chosen = data?.find(({ id }) => id === chosenId);

  const choose = (id: number) => {
    if (id !== chosenId) haptics.light();
    setChosenId(id);
    setError('');
  };

  const goOn = () => {
    const answers = { ...route.params, selectedSkills: chosenId };
    if (chosenId) {
      dispatch(setOccupationIdValue(chosenId));
      navigation.navigate('AnnualIncome', answers);
    } else setError('Please select at least one option to continue');
    logAnswers(answers);
  };

  return (
    <StepPage
      section="Personal"
      title="Occupation"
      error={error}
      onCloseError={() => setError('')}
      explanation={chosen && { heading: chosen.occupationType, points: chosen.description ?? [] }}
      onNext={goOn}
    >
      {data ? (
        <View role="radiogroup" aria-label="Occupation">
          {data.map(({ id, occupationType }) => {
            const isChosen = id === chosenId;
            return (
              <Touchable
                key={id}
                role="radio"
                aria-label={occupationType}
                aria-checked={isChosen}
                onPress={() => choose(id)}
                style={!isChosen && styles.ruled}
              >
                <AnswerFrame isChosen={isChosen} style={[styles.row, isChosen && styles.high]}>
                  <TextComponent variant="DMSansBold14" style={{ color: isChosen ? '#7197F7' : ink.onDark }}>
                    {occupationType}
                  </TextComponent>
                  {isChosen && <SvgImage source={{ uri: selected }} style={styles.mark} />}
                </AnswerFrame>
              </Touchable>
            );
          })}
        </View>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} textColor={ink.onDark} />
      )}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderColor: '#26292E' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 55,
    paddingLeft: 10,
    paddingRight: 15,
  },
  high: { minHeight: 65 },
  mark: { width: 22, height: 22 },
});
