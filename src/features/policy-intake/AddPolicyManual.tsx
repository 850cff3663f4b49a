import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sourceSign } from '@/assets/common/pictures';
import { bgPolicyForward, hubHeading, scanDocument } from '@/assets/intake/pictures';
import { navigate } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { action, fetchDashboardData, getRegisteredMailApi, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { TextComponent } from '@/ui/TextComponent';
import { TrustBadgeFooter } from '@/ui/TrustBadgeFooter';
import { useStay } from '@/ui/useStayWhile';
import { PolicyForwardCard } from './forwarding/PolicyForwardCard';
import { BuildPortfolioCard, GmailCard, PolicyClickCard } from './hub/HubCards';
import { NewVerifyPolicyCard } from './hub/NewVerifyPolicyCard';
import { SecuritySheet } from './hub/SecuritySheet';
import { UploadDocuments } from './upload/UploadDocuments';
import { UploadDocumentsNew } from './upload/UploadDocumentsNew';
import type { UploadSheetProps } from './upload/UploadSheet';

interface AddPolicyManualProps {
  navigation: UploadSheetProps['navigation'];
  /** The home's tab has no parameters. */
  route?: { params?: AddPolicyParamList['Home'] };
}

/** The hub where the ways to add a policy start: a screen of its own, and a tab of the home. */
export function AddPolicyManual({ navigation, route }: AddPolicyManualProps) {
  const { familyMemberId = null, vehicleId, autoClickType } = route?.params ?? {};
  const dispatch = useAppDispatch();
  const [sheet, setSheet] = useState<'document' | 'photo' | 'security'>();
  const close = () => setSheet(undefined);

  const digiLocker = useDigiLocker({
    familyMemberId,
    vehicleId,
    onSynced: () => (vehicleId ? navigate('McSyncInProgress') : navigate('AddPolicy', { screen: 'PolicyFetchStatus' })),
  });
  useStay(!!digiLocker.consent);

  const linkDigiLocker = () => {
    callTrackEvent('DigiLocker_sync_initiated');
    digiLocker.start();
  };
  const uploadDocument = () => {
    callTrackEvent('Upload_policy_initiated');
    setSheet('document');
  };
  const enterManually = () => {
    callTrackEvent('Add_policy_manual_initiated');
    navigate('AddPolicy', { screen: 'ManualEntry', params: { step: '0', familyMemberId } });
  };
  const syncGmail = () => navigate('AddPolicy', { screen: 'GmailSync', params: { fromAddPolicy: true, vehicleId } });

  useEffect(() => {
    callTrackEvent('Add_policy_clicked');
    dispatch(fetchDashboardData());
    dispatch(getRegisteredMailApi());
  }, [dispatch]);

  const startAtOnce = useEffectEvent(() => {
    if (autoClickType === 'digilocker') linkDigiLocker();
    if (autoClickType === 'upload') uploadDocument();
  });
  useEffect(() => startAtOnce(), [autoClickType]);

  if (digiLocker.consent) {
    return (
      <DigiLockerPage
        digiLocker={digiLocker}
        onLoadEnd={() => dispatch(action.homeAction.stateChange({ lastCarouselPendingLoaded: 0 }))}
      />
    );
  }

  const uploadProps = { navigation, familyMemberId, setUploadDocumentModal: close };
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.top}>
          <SvgImage source={{ uri: bgPolicyForward }} style={StyleSheet.absoluteFill} />
          <PageHeader title="Add policy" style={styles.header} />
          <BuildPortfolioCard onPress={() => setSheet('security')} />
          <NewVerifyPolicyCard />
        </View>
        <View style={styles.options}>
          <View style={styles.heading}>
            <SvgImage source={{ uri: hubHeading }} style={styles.headingIcon} />
            <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
              Choose an option to upload
            </TextComponent>
          </View>
          <GmailCard onPress={syncGmail} />
          <View style={styles.tiles}>
            <PolicyClickCard title="Upload PDF File" icon={sourceSign('upload')} onPress={uploadDocument} />
            <PolicyClickCard
              title="Fetch from Digilocker"
              icon={sourceSign('digilocker')}
              loading={digiLocker.loading}
              onPress={linkDigiLocker}
            />
            <PolicyClickCard title="Scan document" icon={scanDocument} onPress={() => setSheet('photo')} />
            <PolicyClickCard title="Add manually" icon={sourceSign('manual')} onPress={enterManually} />
          </View>
          <PolicyForwardCard autoOpen={autoClickType === 'policy_forward'} />
        </View>
        <TrustBadgeFooter />
      </ScrollView>
      <UploadDocuments {...uploadProps} uploadDocumentModal={sheet === 'document'} vehicleId={vehicleId} />
      <UploadDocumentsNew {...uploadProps} uploadDocumentModal={sheet === 'photo'} onboarding />
      {sheet === 'security' && <SecuritySheet onClose={close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  top: { gap: 12, paddingHorizontal: 16, paddingBottom: 24, overflow: 'hidden' },
  header: { paddingHorizontal: 0, paddingBottom: 4 },
  options: { gap: 16, paddingTop: 24, paddingHorizontal: 16 },
  heading: { alignItems: 'center', gap: 8 },
  headingIcon: { width: 40, height: 40 },
  title: { textAlign: 'center', color: ink.text },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8, rowGap: 12 },
});
