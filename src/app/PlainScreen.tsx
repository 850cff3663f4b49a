import { type Route, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { replaceStack } from '@/navigation/navigation';
import { analyticsService, attribution } from '@/platform/services';
import { useAppDispatch, useAppSelector } from '@/store';
import { authenticateOtpValue, getOtpValue, resetStore, setUserMobileNumber } from '@/store/actions';
import { firstRoute } from './firstRoute';

const Button = ({ title, onPress, isBusy }: { title: string; onPress: () => void; isBusy?: boolean }) => (
  <Pressable role="button" aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{title}</Text>
  </Pressable>
);

/** Signs in with a number and the one-time password that the back-end sends to it. */
function SignInForm() {
  const dispatch = useAppDispatch();
  const [mobileNumber, setMobileNumber] = useState('');
  const [otp, setOtp] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState('');

  const run = async (step: () => Promise<unknown>) => {
    setIsBusy(true);
    setFailure('');
    try {
      await step();
    } catch {
      setFailure('Invalid code');
    } finally {
      setIsBusy(false);
    }
  };

  const sendCode = () => run(() => dispatch(getOtpValue(mobileNumber)));
  const signIn = () =>
    run(async () => {
      await dispatch(setUserMobileNumber(mobileNumber));
      const [appsFlyerId, googleAppInstanceId] = await Promise.all([
        attribution.getId(),
        analyticsService.getAppInstanceId(),
      ]);
      await dispatch(authenticateOtpValue({ mobileNumber, otp, appsFlyerId, googleAppInstanceId }));
      replaceStack(firstRoute());
    });

  return (
    <>
      <TextInput
        aria-label="Mobile number"
        placeholder="Mobile number"
        inputMode="numeric"
        maxLength={10}
        value={mobileNumber}
        onChangeText={setMobileNumber}
        style={styles.input}
      />
      <Button title="Send code" onPress={sendCode} isBusy={isBusy} />
      <TextInput
        aria-label="Code"
        placeholder="Code"
        inputMode="numeric"
        maxLength={6}
        value={otp}
        onChangeText={setOtp}
        style={styles.input}
      />
      <Button title="Sign in" onPress={signIn} isBusy={isBusy} />
      <Text role="alert">{failure}</Text>
    </>
  );
}

/** What a route shows until its feature draws it: its name, and the ways on. */
export function PlainScreen({ route }: { route: Route<string> }) {
  const navigation = useNavigation();
  const isSignedIn = useAppSelector(({ authState }) => Boolean(authState.authToken));

  const logOut = () => {
    replaceStack('InitialCarouselScreen');
    resetStore();
  };

  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {route.name}
      </Text>
      {isSignedIn ? (
        <>
          <Button title="Home" onPress={() => navigation.navigate('Dashboard')} />
          <Button title="Log out" onPress={logOut} />
        </>
      ) : (
        <>
          {route.name === 'UserSignUp' && <SignInForm />}
          {route.name === 'InitialCarouselScreen' ? (
            <Button title="Continue" onPress={() => navigation.navigate('UserSignUp')} />
          ) : (
            <Button title="Intro" onPress={() => navigation.navigate('InitialCarouselScreen')} />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: '#FFFFFF' },
  title: { fontSize: 24, textAlign: 'center', color: '#010918' },
  input: { height: 48, paddingHorizontal: 16, borderWidth: 1, borderColor: '#8D9AB2', borderRadius: 8, fontSize: 16 },
  button: { alignItems: 'center', padding: 14, borderRadius: 24, backgroundColor: '#010918' },
  label: { fontSize: 16, color: '#FFFFFF' },
});
