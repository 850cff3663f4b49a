import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { UserDetails } from '@/api/types/signIn';
import { toggleOff, toggleOn } from '@/assets/onboarding/pictures';
import type { RootParamList } from '@/navigation/routes';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { OnboardHeader } from '@/ui/onboardHeader/OnboardHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { installIds } from './installIds';
import { SignUpPage } from './SignUpPage';
import { useCreateAccount } from './useCreateAccount';

type ConsentProps = {
  title: string;
  text: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
};

const Consent = ({ title, text, isOn, onChange }: ConsentProps) => (
  <Touchable
    role="switch"
    aria-checked={isOn}
    activeOpacity={0.8}
    onPress={() => onChange(!isOn)}
    style={styles.consent}
  >
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold16">{title}</TextComponent>
      <TextComponent variant="DMSansRegular14" style={styles.text}>
        {text}
      </TextComponent>
    </View>
    <SvgImage source={{ uri: isOn ? toggleOn : toggleOff }} style={styles.toggle} />
  </Touchable>
);

/** Creates the account with what the user allows. Only a link from outside still opens it. */
export function Permissions({ navigation, route }: NativeStackScreenProps<RootParamList, 'Permissions'>) {
  const createAccount = useCreateAccount();
  const [syncGmail, setSyncGmail] = useState(true);
  const [appAuthentication, setAppAuthentication] = useState(true);
  const [loading, run] = useBusy();

  const save = async () => {
    const { appsFlyerId } = await installIds();
    return createAccount({
      fullName: route.params?.name ?? '',
      email: route.params?.email,
      dob: route.params?.dob,
      consentDetails: { syncGmail, appAuthentication },
      appsFlyerId,
    });
  };
  const goOn = (account: UserDetails | undefined) => {
    if (!account) return;
    if (!account.isWhitelisted) {
      appNotification('success', 'You are on the waitlist', 'We will let you know when your account is ready.');
    } else if (syncGmail) navigation.navigate('AddPolicy', { screen: 'Email' });
    else navigation.navigate('Dashboard', { screen: 'DashboardHome' });
  };

  return (
    <SignUpPage>
      <OnboardHeader showProgress={false} />
      <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
        Your consent matters
      </TextComponent>
      <TextComponent variant="DMSansMedium16" style={styles.text}>
        We request you to provide us with the following permissions to move ahead
      </TextComponent>
      <View style={styles.consents}>
        <Consent
          title="Sync from your Gmail"
          text="Automatically fetch your insurance policies"
          isOn={syncGmail}
          onChange={setSyncGmail}
        />
        <Consent
          title="App authentication"
          text="Enable Touch ID to securely login to your Vantiro account"
          isOn={appAuthentication}
          onChange={setAppAuthentication}
        />
      </View>
      <OnboardButton
        title="Save and continue"
        showArrow={false}
        disabled={!appAuthentication}
        loading={loading}
        onPress={() => run(save, { lead: goOn })}
      />
    </SignUpPage>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, marginBottom: 8, color: COLORS.primaryText },
  text: { color: COLORS.greyText },
  consents: { flex: 1, marginVertical: 32, gap: 24 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  toggle: { width: 44, height: 24 },
});
