/*
 * Asks whether the home is owned or rented, and picks the next question by the answer. A tap
 * changes local state; the store and the next screen learn of the choice when the user goes on. An
 * owned home leads to the question about its value, a rented one skips that and leads to the
 * assets. The answers of the earlier steps arrive in the route params, and this step passes them
 * on with its own added.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selected } from '@/assets/common/pictures';
import { houseOwned, houseRented } from '@/assets/risk/pictures';
import { houseTypes } from '@/common/riskQuestions';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { haptics } from '@/platform/haptics';
import { setHouseTypeValue, setHouseValueData, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logAnswers } from '../answers';
import { AnswerFrame } from '../chrome/AnswerFrame';
import { StepPage } from '../chrome/StepPage';

/**
 * The order here is the order of the cards. Each name is also the card's label, its React key and
 * the value put in the store, so a renamed entry changes all of them.
 */
const types = ['Owned', 'Rented'] as const;
type HouseTypeName = (typeof types)[number];

/**
 * Until a card is chosen, the page shows the explanation for a rented home.
 */
const details = {
  Owned: { picture: houseOwned, explanation: houseTypes.OWNED },
  Rented: { picture: houseRented, explanation: houseTypes.RENTED },
};

export function HouseType({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'HouseType'>) {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<HouseTypeName>();
  const [error, setError] = useState('');

  // A second tap on the chosen card gives no haptics, but it still clears the error.
  const choose = (type: HouseTypeName) => {
    if (type !== chosen) haptics.light();
    setChosen(type);
    setError('');
  };

  const goOn = () => {
    // The params may be undefined, hence the fallback. The code comes in as `pincode` and leaves
    // as `pinCode`: `{ pincode: '123456' }` becomes `{ pinCode: '123456', selectHouse: 'Owned' }`,
    // without the old key.
    const { pincode: pinCode, ...before } = route.params ?? {};
    const answers = { ...before, pinCode, selectHouse: chosen };
    // Without a choice neither the store nor the navigation is touched. The answers are still
    // logged, with `selectHouse` undefined.
    if (!chosen) setError('Please select at least one option to continue');
    else {
      dispatch(setHouseTypeValue(chosen));
      // The value of a house that was owned in an earlier run, or before the user came back.
      if (chosen === 'Rented') dispatch(setHouseValueData(0));
      navigation.navigate(chosen === 'Owned' ? 'ValueYourHouse' : 'ValueYourAssets', answers);
    }
    logAnswers(answers);
  };

  return (
    <StepPage
      section="House"
      title="Current residence type"
      error={error}
      onCloseError={() => setError('')}
      explanation={details[chosen ?? 'Rented'].explanation}
      onNext={goOn}
    >
      <View role="radiogroup" aria-label="Current residence type" style={styles.cards}>
        {types.map((type) => {
          const isChosen = type === chosen;
          return (
            <Touchable key={type} role="radio" aria-label={type} aria-checked={isChosen} onPress={() => choose(type)}>
              <AnswerFrame isChosen={isChosen} ground={['#252A30', '#151A20']} style={styles.card}>
                <SvgImage source={{ uri: details[type].picture }} style={styles.picture} />
                {isChosen && <SvgImage source={{ uri: selected }} style={styles.mark} />}
                <TextComponent variant="DMSansExtraBold18" style={{ color: isChosen ? ink.onDark : '#B3BFD8' }}>
                  {type}
                </TextComponent>
              </AnswerFrame>
            </Touchable>
          );
        })}
      </View>
    </StepPage>
  );
}

/**
 * On a screen 360 wide a card gets 360 / 2.4 - 5 = 145, so two cards take 290 before their frames,
 * and `space-between` leaves the rest of the row between them.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -4 },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    // Within the frame.
    width: SIZES.width / 2.4 - 5,
    height: 233,
  },
  picture: { width: 130, maxWidth: '92%', aspectRatio: 156 / 120, borderRadius: 12, overflow: 'hidden' },
  mark: { position: 'absolute', top: 16, right: 16, width: 22, height: 22 },
});
