/*
 * Asks for a pin code of six digits, looks up its city and goes on to the house type once the
 * look-up has succeeded. The last digit stores the code and starts the look-up, whose result comes
 * back through the `getAddrees` slice. `dataFor` takes from that slice what belongs to the code in
 * the field. Error, city and loading text are not stored but worked out on each render from the
 * field, the slice and whether the user has tried to go on.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { BareInput } from '@/forms/shared/BareInput';
import { MessageText, WithMessage } from '@/forms/shared/WithMessage';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { haptics } from '@/platform/haptics';
import {
  dataFor,
  geAddressSliceActions,
  getUserAddressDetails,
  setPincodeValue,
  useAppDispatch,
  useAppSelector,
} from '@/store';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { pin, warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { logAnswers } from '../answers';
import { AnswerFrame } from '../chrome/AnswerFrame';
import { StepPage } from '../chrome/StepPage';

const LENGTH = 6;
const RED = '#FF8080';
const BLUE = '#7197F7';

/**
 * A text that runs from "#FDA8A8" through "#FF8080" to "#FF4040". Phones can't fill letters with a gradient, so each has
 * a shade of its own.
 */
const reddened = (text = '') =>
  [...text].map((letter, index) => {
    // For four letters the places are 0, 0.25, 0.5 and 0.75, and the shades 168, 148, 128 and 96.
    // Both formulas give 128 at 0.5, so there is no jump in the middle. An empty text has no
    // letters, so nothing is divided by zero.
    const place = index / text.length;
    const shade = Math.round(place < 0.5 ? 168 - 80 * place : 192 - 128 * place);
    return (
      <Text key={index} style={{ color: `rgb(255, ${shade}, ${shade})` }}>
        {letter}
      </Text>
    );
  });

export function PinCode({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'PinCode'>) {
  const dispatch = useAppDispatch();
  const [pincode, setPincode] = useState('');
  // Set by the first attempt to go on and not taken back, so a field that is emptied later shows
  // the message for a missing code at once.
  const [isAsked, setIsAsked] = useState(false);
  // The initializer runs once, so one value lasts as long as the screen. A new value on each
  // render would cut off a running shake.
  const [shift] = useState(() => new Animated.Value(0));
  const isWhole = pincode.length === LENGTH;
  const lookUp = useAppSelector(({ getAddrees }) => getAddrees);
  // With fewer than six digits there is no place, so deleting one digit also removes the city.
  const place = isWhole ? dataFor(lookUp, pincode) : null;
  const city = place?.data?.city;

  // Runs when the screen mounts, so that the result of an earlier visit does not show up here.
  useEffect(() => {
    dispatch(geAddressSliceActions.restToInitialState());
  }, [dispatch]);

  const change = (text: string) => {
    // Other characters go before the cut, so a pasted '12 34-567' gives '123456'. The other way
    // round, separators would use up places of the six.
    const typed = text.replace(/\D/g, '').slice(0, LENGTH);
    setPincode(typed);
    // A seventh digit is cut off and leaves the same code. The second condition keeps that from
    // starting another look-up.
    if (typed.length < LENGTH || typed === pincode) return;
    dispatch(setPincodeValue(typed));
    void dispatch(getUserAddressDetails(typed));
  };

  // Shakes the field in four moves of 50 ms, 200 ms in all, and ends at 0 so that the field rests
  // in its place. While a look-up is running there is just the shake, since a second request for
  // the same code would be of no use.
  const refuse = () => {
    haptics.warning();
    Animated.sequence(
      [20, -20, 20, 0].map((toValue) => Animated.timing(shift, { toValue, duration: 50, useNativeDriver: true })),
    ).start();
    // A look-up that has failed is tried again.
    if (isWhole && !place && !lookUp.isLoading) void dispatch(getUserAddressDetails(pincode));
  };

  // The message of the look-up decides, not the presence of a city. While the look-up is still
  // running there is no success yet, so the tap is refused.
  const goOn = () => {
    setIsAsked(true);
    const answers = { ...route.params, pincode };
    if (place?.message === 'Success') navigation.navigate('HouseType', answers);
    else refuse();
    // Independent of the branch above: the answers are logged when the slice holds data, whether
    // or not the screen has gone on.
    if (lookUp.data?.data) logAnswers(answers);
  };

  // An untouched field is no error. A partial code such as '12' counts as wrong because it has no
  // city, while a whole code is spared as long as its look-up is running.
  const isMissing = isAsked && !pincode;
  const isComing = isWhole && lookUp.isLoading;
  const isWrong = isMissing || (!!pincode && !city && !isComing);
  // A missing code also sets `isWrong`, so `isMissing` has to be tested first to get its own
  // message.
  const error = isMissing ? 'Please enter the pin code' : isWrong ? 'Please check the entered pin code' : undefined;
  return (
    <StepPage section="House" title="Pincode" onNext={goOn}>
      <WithMessage message={error} style={styles.content}>
        <Animated.View style={[styles.box, { transform: [{ translateX: shift }] }]}>
          <AnswerFrame isChosen isWrong={isWrong} style={styles.face}>
            <BareInput
              autoFocus
              aria-label="Pincode"
              aria-invalid={isWrong}
              inputMode="numeric"
              value={pincode}
              onChangeText={change}
              cursorColor={ink.onDark}
              selectionColor={ink.onDark}
              style={styles.input}
            />
          </AnswerFrame>
        </Animated.View>
        {isMissing && (
          <MessageText variant="DMSansBold14" role="alert" style={{ color: RED }}>
            {reddened(error)}
          </MessageText>
        )}
        {!isMissing && isWrong && (
          <View style={styles.message}>
            <Line icon={warning(RED)} text={reddened('No city found!')} color={RED} />
            <MessageText variant="DMSansMedium14" role="status" style={{ color: RED }}>
              {reddened(error)}
            </MessageText>
          </View>
        )}
        {(city || isComing) && <Line icon={pin(BLUE)} text={city ?? 'Looking for the city…'} color={BLUE} />}
      </WithMessage>
    </StepPage>
  );
}

/**
 * Takes nodes as well as plain text, so that the letters from `reddened` fit in. `PinCode` stands
 * above this constant but reads it when it renders, after the module has loaded.
 */
const Line = ({ icon, text, color }: { icon: string; text: ReactNode; color: string }) => (
  <View style={styles.line}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
    <TextComponent variant="DMSansBold16" role="status" style={{ color }}>
      {text}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingTop: 64 },
  box: { alignSelf: 'stretch' },
  face: { height: 80 },
  input: {
    flex: 1,
    textAlign: 'center',
    fontFamily: FONTS.plusJakartaSansBold,
    fontSize: 36,
    letterSpacing: 6,
    color: ink.onDark,
  },
  message: { alignItems: 'center', gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 25, height: 25 },
});
