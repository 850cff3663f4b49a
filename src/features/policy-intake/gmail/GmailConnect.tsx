import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { googleSign } from '@/assets/common/pictures';
import { creditXml, familyXml, kypXml, nivoraXml } from '@/assets/home/explore';
import { insurancePolicy } from '@/assets/intake/pictures';
import { useBackPress } from '@/navigation/back';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { logGmail } from '@/ui/gmail/connectGmail';
import { useGmailConnect } from '@/ui/gmail/useGmailConnect';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useStay } from '@/ui/useStayWhile';
import { UploadDocuments } from '../upload/UploadDocuments';
import { AddInsurancePolicy } from './AddInsurancePolicy';
import { GmailDisclosure } from './GmailDisclosure';

const benefits = [
  { picture: insurancePolicy, text: 'Keep your insurance policies in a single place' },
  { picture: kypXml, text: 'Discover the hidden truth behind your insurance policy' },
  { picture: familyXml, text: 'Keep your family informed about your insurance' },
  { picture: creditXml, text: "Uncover your Credit Card's insurance" },
  { picture: nivoraXml, text: 'Find your ideal insurance coverage' },
];

const promises = [
  'We only read emails from insurance companies.',
  'Our systems will automatically read your emails, no humans involved.',
  'Your data is 100% secured.',
  'Unlink Gmail whenever you want.',
];

/** Asks for access to a mailbox, and explains what it is used for. */
export function GmailConnect({ navigation, route }: NativeStackScreenProps<AddPolicyParamList, 'Email'>) {
  const { fromSignUp } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  const [sheet, setSheet] = useState<'options' | 'document'>();
  const [isConnected, setIsConnected] = useState(false);
  // Stays when the sheet closes.
  const [showsUploads, setShowsUploads] = useState(false);
  const close = () => setSheet(undefined);

  const gmail = useGmailConnect({
    eventPrefix: '',
    onConnected: () => {
      setIsConnected(true);
      navigation.navigate('PolicyFetchStatus');
    },
  });
  const digiLocker = useDigiLocker({
    onSynced: () => navigation.navigate('PolicyFetchStatus'),
    onDenied: leaveScreen,
  });

  // Each visit connects one mailbox.
  const signIn = () => (isConnected ? logGmail('', 'Gmail_sync_initiated') : gmail.connect());
  const leave = () => {
    if (fromSignUp) navigate('Dashboard', { screen: 'DashboardHome' });
    else leaveScreen();
  };
  useBackPress(() => {
    leave();
    return true;
  });
  // As the later of the two, it is asked first.
  useStay(!!digiLocker.consent);

  const linkDigiLocker = () => {
    callTrackEvent('DigiLocker_sync_initiated', {});
    digiLocker.start();
  };
  const enterManually = () => {
    callTrackEvent('Add_policy_manual_initiated');
    navigation.navigate('ManualEntry', { step: '0' });
  };

  if (digiLocker.consent || digiLocker.loading) return <DigiLockerPage digiLocker={digiLocker} isPrivate={false} />;
  return (
    <View style={styles.page}>
      <PageHeader title="Connect Gmail" numberOfLines={2} onBack={leave}>
        <Touchable hitSlop={8} onPress={() => setSheet('options')} style={styles.more}>
          <TextComponent variant="DMSansSemiBold12" style={styles.moreText}>
            More options
          </TextComponent>
        </Touchable>
      </PageHeader>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
          Sync your Gmail accounts to track your insurance coverage
        </TextComponent>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.benefits}
        >
          {benefits.map(({ picture, text }) => (
            <View key={text} style={styles.benefit}>
              <SvgImage source={{ uri: picture }} style={styles.picture} />
              <TextComponent variant="DMSansMedium12" style={styles.title}>
                {text}
              </TextComponent>
            </View>
          ))}
        </ScrollView>
        <View style={styles.promises}>
          <TextComponent variant="DMSansSemiBold16" style={styles.title}>
            Vantiro promise
          </TextComponent>
          {promises.map((text) => (
            <View key={text} style={styles.promise}>
              <View style={styles.dot} />
              <TextComponent variant="DMSansMedium14" style={styles.text}>
                {text}
              </TextComponent>
            </View>
          ))}
        </View>
        <OnboardButton
          title="Sign in with Google"
          svgUrl={googleSign}
          variant="outlined"
          showArrow={false}
          loading={gmail.isConnecting}
          loaderColor={ink.brand}
          onPress={signIn}
        />
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 12 }]}>
        <GmailDisclosure googleEvent="Gmail_privacy_read" privacyEvent="Privacy_read" />
      </View>
      {sheet === 'options' && (
        <AddInsurancePolicy
          isOpen={showsUploads}
          setIsOpen={setShowsUploads}
          onClose={close}
          onDigiLocker={linkDigiLocker}
          onManual={enterManually}
          onUpload={() => setSheet('document')}
        />
      )}
      <UploadDocuments
        navigation={navigation}
        uploadDocumentModal={sheet === 'document'}
        setUploadDocumentModal={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  more: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 16,
    backgroundColor: ink.onDark,
  },
  moreText: { color: ink.brand },
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  title: { color: ink.text },
  strip: { flexGrow: 0, marginHorizontal: -16 },
  benefits: { gap: 12, paddingHorizontal: 16 },
  benefit: {
    gap: 8,
    width: 148,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picture: { width: 60, height: 60 },
  promises: { gap: 12 },
  promise: { flexDirection: 'row', gap: 12 },
  dot: { width: 6, height: 6, marginTop: 6, borderRadius: 3, backgroundColor: ink.brand },
  text: { flex: 1, color: '#374257' },
  foot: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: ink.line,
    backgroundColor: ink.onDark,
  },
});
