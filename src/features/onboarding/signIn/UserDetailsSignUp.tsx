import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { DatePickerModal } from '@/forms/DatePickerModal';
import { OnBoardInput } from '@/forms/OnBoardInput';
import { logVisit } from '@/platform/events';
import { store, useAppSelector } from '@/store';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import type { FormHandle } from '@/ui/FormScroll';
import { calendar, mail, user } from '@/ui/icons/line';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { TextComponent } from '@/ui/TextComponent';
import { useGivenAnswers } from '../givenAnswers';
import { countOf } from '../questions/answers';
import { CardComponent } from '../questions/CardComponent';
import { SafeLine } from '../SafeLine';
import { cleanEmail, cleanName, type Details, detailsOf, errorsOf, keepDetails } from './detailsForm';
import { SignUpPage } from './SignUpPage';
import { useSignUp } from './useSignUp';

/** The user's name, birthday and email address: the last page before the account is created. */
export function UserDetailsSignUp() {
  const navigation = useNavigation();
  const answers = useGivenAnswers();
  const { loading, signUp } = useSignUp();
  const mobileNumber = useAppSelector(({ authState }) => authState.mobileNumber);
  const [details, setDetails] = useState(() => detailsOf(store.getState().authState));
  const [isChecked, setIsChecked] = useState(false);
  const form = useRef<FormHandle>(null);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [retainDate, setRetainDate] = useState({ day: '1', month: 'Jul', year: 1985 });

  useEffect(() => {
    logVisit('onboarding_signup');
  }, []);

  const change = (changed: Partial<Details>) => {
    const next = { ...details, ...changed };
    keepDetails(mobileNumber, next);
    setDetails(next);
  };
  const { name, email, dob } = details;
  const errors = errorsOf(details);
  const shownErrors = isChecked ? errors : {};

  const proceed = () => {
    setIsChecked(true);
    if (Object.keys(errors).length > 0) return form.current?.showFirstError();
    signUp(details);
  };

  const openPicker = () => {
    Keyboard.dismiss();
    setIsPickerOpen(true);
  };

  const { insuranceCategories } = answers;
  return (
    <SignUpPage form={form}>
      <OnboardHeader progressValue={100} handleBack={() => navigation.navigate('BuildPersonalizePortfolio')} />
      <View style={styles.card}>
        <CardComponent
          zoomType="personalDetails"
          selectedOptions={Array.isArray(insuranceCategories) ? insuranceCategories : []}
          policyNumber={countOf(answers)}
          userName={name}
          userDob={dob}
        />
      </View>
      <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
        Enter details to match your insurance documents
      </TextComponent>
      <OnBoardInput
        value={name}
        placeHolderName="Full legal name"
        inputTypeIcon={user()}
        autoComplete="name"
        autoCapitalize="words"
        error={shownErrors.name}
        onChangeText={(text) => change({ name: cleanName(text, name) })}
      />
      <OnBoardInput
        value={dob}
        placeHolderName="Date of birth in DD/MM/YYYY"
        inputTypeIcon={calendar()}
        dobStatus
        error={shownErrors.dob}
        handleBlur={openPicker}
      />
      <OnBoardInput
        value={email}
        placeHolderName="Email address"
        inputTypeIcon={mail()}
        autoComplete="email"
        autoCapitalize="none"
        inputMode="email"
        error={shownErrors.email}
        onChangeText={(text) => change({ email: cleanEmail(text, email) })}
      />
      {isPickerOpen && (
        <DatePickerModal
          show
          setShow={setIsPickerOpen}
          setDatedata={() => undefined}
          onChange={(value) => change({ dob: String(value) })}
          retainDate={retainDate}
          setRetainDate={setRetainDate}
          isBlackTheme={false}
          calendarHeader="Date of birth"
        />
      )}
      <View style={styles.safe}>
        <SafeLine />
      </View>
      <OnboardButton title="Continue" disabled={!name || !email || !dob} loading={loading} onPress={proceed} />
    </SignUpPage>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16 },
  title: { marginTop: 20, marginBottom: 16, color: COLORS.primaryText },
  safe: { marginBottom: 16 },
});
