import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GmailXml } from '@/assets/common/pictures';
import gmailSource from '@/assets/onboarding/gmailSource.json';
import { navigate, replaceStack } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { action, fetchFamilyData, useAppDispatch } from '@/store';
import { asyncUpdateSkipsAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { logGmail } from '@/ui/gmail/connectGmail';
import { useGmailConnect } from '@/ui/gmail/useGmailConnect';
import { shieldCheck } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SectionHead } from '@/ui/SectionHead';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { TextComponent } from '@/ui/TextComponent';
import { TrustBadgeFooter } from '@/ui/TrustBadgeFooter';
import { useBusy } from '@/ui/useBusy';
import { useStay } from '@/ui/useStayWhile';
import { UploadDocuments } from '../upload/UploadDocuments';
import { GmailDisclosure } from './GmailDisclosure';
import { GmailModal } from './GmailModal';

const promises = ['Your data is 100% safe & secure', 'Trusted by over 3 lakh+ users', 'Unlink Gmail whenever you want'];

/** Connects a mailbox from anywhere in the app. */
export function GmailSync({ navigation, route }: NativeStackScreenProps<AddPolicyParamList, 'GmailSync'>) {
  const { fromAddPolicy, vehicleId, familyMemberId = null } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [sheet, setSheet] = useState<'others' | 'document'>();
  const [isConnected, setIsConnected] = useState(false);
  const [, runSkip] = useBusy();
  const close = () => setSheet(undefined);

  const leadOn = () => {
    if (fromAddPolicy && vehicleId) navigate('McSyncInProgress');
    else navigation.navigate('PolicyFetchStatus');
  };
  const gmail = useGmailConnect({
    eventPrefix: 'Onboarding_',
    motorVehicleId: vehicleId,
    onConnected: () => {
      setIsConnected(true);
      leadOn();
    },
    onFailed: () => setSheet('others'),
  });
  const digiLocker = useDigiLocker({ familyMemberId, onSynced: leadOn });
  useStay(!!digiLocker.consent);

  // Each visit connects one mailbox.
  const signIn = () => (isConnected ? logGmail('Onboarding_', 'Gmail_sync_initiated') : gmail.connect());

  const others = {
    onClose: close,
    onDigiLocker: () => {
      close();
      callTrackEvent('DigiLocker_sync_initiated', {});
      digiLocker.start();
    },
    onManual: () => {
      close();
      dispatch(fetchFamilyData());
      callTrackEvent('Add_policy_manual_initiated', {});
      dispatch(action.authAction.stateChange({ onboarding: true }));
      navigation.navigate('ManualEntry', { step: '0', familyMemberId });
    },
    onUpload: () => {
      callTrackEvent('Upload_policy_initiated', {});
      setSheet('document');
    },
    onSkip: () => {
      close();
      if (fromAddPolicy) return;
      runSkip(() => asyncUpdateSkipsAction({ gmailSkipped: true }), { lead: () => replaceStack('Dashboard') });
    },
  };

  if (digiLocker.consent || digiLocker.loading) return <DigiLockerPage digiLocker={digiLocker} />;
  return (
    <View style={styles.page}>
      <PageHeader title="Gmail sync" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
          Let's fetch your policies from Gmail
        </TextComponent>
        <SeenAnimation source={gmailSource} style={styles.animation} />
        <View style={styles.promise}>
          <SectionHead>
            <TextComponent variant="DMSansSemiBold16" style={styles.title}>
              Vantiro's Promise
            </TextComponent>
          </SectionHead>
          {promises.map((text) => (
            <View key={text} style={styles.line}>
              <SvgImage source={{ uri: shieldCheck(ink.good) }} style={styles.icon} />
              <TextComponent variant="DMSansMedium14" style={styles.text}>
                {text}
              </TextComponent>
            </View>
          ))}
        </View>
        <OnboardButton title="Sign in with Gmail" svgUrl={GmailXml} loading={gmail.isConnecting} onPress={signIn} />
        <View style={styles.wide}>
          <TrustBadgeFooter />
        </View>
        <GmailDisclosure googleEvent="Onboarding_Gmail_privacy_read" />
      </ScrollView>
      {sheet === 'others' && <GmailModal {...others} />}
      <UploadDocuments
        navigation={navigation}
        familyMemberId={familyMemberId}
        onboarding
        uploadDocumentModal={sheet === 'document'}
        setUploadDocumentModal={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { gap: 16, paddingHorizontal: 16 },
  title: { textAlign: 'center', color: ink.text },
  animation: { width: SIZES.width, height: (SIZES.width * 206) / 500, marginHorizontal: -16 },
  promise: { alignItems: 'center', gap: 12, padding: 16, borderRadius: 12, backgroundColor: ink.surface },
  /** To the edges of the page. */
  wide: { marginHorizontal: -16 },
  line: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16 },
  text: { flex: 1, color: '#374257' },
});
