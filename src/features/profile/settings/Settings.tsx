import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GmailXml, sourceDisc } from '@/assets/common/pictures';
import { forwardMail } from '@/assets/icons';
import { settingsHeader } from '@/assets/profile/pictures';
import { settings } from '@/common/settings';
import { VerifyEmailModal } from '@/features/policy-intake';
import { leaveScreen, navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { dataSourceApi, getRegisteredMailApi } from '@/store';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { chevronRight } from '@/ui/icons/kit';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';
import { useStay } from '@/ui/useStayWhile';
import { LogoutDialog } from '../LogoutDialog';
import { ProfilePage } from '../ProfilePage';
import { DigiLockerSheet } from './DigiLockerSheet';
import { ForwardingSheet } from './ForwardingSheet';
import { GmailSheet } from './GmailSheet';
import { SourceCard } from './SourceCard';

interface Sheet {
  type: 'gmail' | 'digiLocker' | 'forwarding' | 'verify' | 'terms' | 'privacy' | 'logout';
  /** The address that it is about. What else it shows comes from the list, which may change beneath it. */
  email?: string;
}

/** The accounts from which policies come, the legal texts, and the way out. */
export function Settings() {
  // A visit to another screen may have linked an account.
  const sources = useFetched('dataSource', { load: dataSourceApi, anew: 'focus', mayBeNull: true });
  const forwarding = useFetched('getRegisteredMail', { load: getRegisteredMailApi, anew: 'focus', mayBeNull: true });
  const [open, setOpen] = useState<Sheet>();
  const close = () => setOpen(undefined);

  const digiLocker = useDigiLocker({
    onSynced: () => navigate('AddPolicy', { screen: 'PolicyFetchStatus' }),
    onDenied: leaveScreen,
  });
  useStay(!!digiLocker.consent);
  useEffect(() => callTrackEvent('Profile_setting', {}), []);

  if (digiLocker.consent) return <DigiLockerPage digiLocker={digiLocker} />;

  const { gmailDetails, digiLockerDetails } = sources.data?.payload ?? {};
  const addresses = forwarding.data?.data?.policyForwardEmails ?? [];
  const openGmail = open?.type === 'gmail' && gmailDetails?.find(({ gmailId }) => gmailId === open.email);
  const openAddress = open?.type === 'forwarding' && addresses.find(({ email }) => email === open.email);
  const verify = () => setOpen({ type: 'verify' });
  const verifyAnother = () => {
    callTrackEvent('Forward_policy_initiated', {});
    verify();
  };
  const readTerms = () => {
    setOpen({ type: 'terms' });
    callTrackEvent('TnC_read', {});
  };

  return (
    <ProfilePage title="Settings" picture={settingsHeader}>
      {sources.dataStatus.loading && <Skeleton height={72} radius={12} />}
      {!!gmailDetails?.length && (
        <Section title="Gmail Sync">
          {gmailDetails.map((account) => (
            <SourceCard
              key={account.gmailId}
              icon={GmailXml}
              title={account.gmailId}
              isSynced={account.status === true}
              onMore={() => setOpen({ type: 'gmail', email: account.gmailId })}
            />
          ))}
        </Section>
      )}
      {!!digiLockerDetails?.digiLockerId && (
        <Section title="DigiLocker">
          <SourceCard
            icon={sourceDisc('digilocker')}
            title="DigiLocker"
            text={String(digiLockerDetails.digiLockerId)}
            isBusy={digiLocker.loading}
            onMore={() => setOpen({ type: 'digiLocker' })}
          />
        </Section>
      )}
      {addresses.length > 0 && (
        <Section title="Email forwading">
          {addresses.map((address) => (
            <SourceCard
              key={address.id}
              icon={sourceDisc('mail')}
              title={address.email}
              sign={forwardMail(ink.brand)}
              onMore={() => setOpen({ type: 'forwarding', email: address.email })}
            />
          ))}
          <OnboardButton
            title="Verify another email"
            variant="outlined"
            showArrow={false}
            svgUrl={forwardMail(ink.brand)}
            onPress={verifyAnother}
          />
        </Section>
      )}

      <View style={styles.rows}>
        {!addresses.length && !forwarding.dataStatus.loading && <Row title="Email forwading" onPress={verify} />}
        <Row
          title="Raise BBPS Dispute"
          onPress={() => navigate('BharatBillPayNavigator', { screen: 'RaiseDispute' })}
        />
        <Row title="Terms and conditions" onPress={readTerms} />
        <Row title="Privacy policy" onPress={() => setOpen({ type: 'privacy' })} />
        <Touchable aria-label="Log out" onPress={() => setOpen({ type: 'logout' })} style={styles.row}>
          <TextComponent variant="DMSansSemiBold14" style={styles.logout}>
            Log out
          </TextComponent>
        </Touchable>
      </View>
      <TextComponent variant="DMSansRegular12" style={styles.version}>
        {`App version ${settings.appVersion}`}
      </TextComponent>

      {openGmail && <GmailSheet account={openGmail} reload={sources.retry} onClose={close} />}
      {open?.type === 'digiLocker' && digiLockerDetails && (
        <DigiLockerSheet account={digiLockerDetails} reload={sources.retry} onSync={digiLocker.start} onClose={close} />
      )}
      {openAddress && <ForwardingSheet address={openAddress} reload={forwarding.retry} onClose={close} />}
      <VerifyEmailModal modalVisible={open?.type === 'verify'} toggleModal={close} />
      {(open?.type === 'terms' || open?.type === 'privacy') && (
        <PrivacyPolicy policyType={open.type} modalVisible setModalVisible={close} />
      )}
      {open?.type === 'logout' && <LogoutDialog onClose={close} />}
    </ProfilePage>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.text}>
      {title}
    </TextComponent>
    {children}
  </View>
);

const Row = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable aria-label={title} onPress={onPress} style={[styles.row, styles.line]}>
    <TextComponent variant="DMSansSemiBold14" style={styles.text}>
      {title}
    </TextComponent>
    <SvgImage source={{ uri: chevronRight(ink.muted) }} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  text: { color: ink.text },
  rows: {
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 52 },
  line: { borderBottomWidth: 1, borderColor: ink.line },
  icon: { width: 20, height: 20 },
  logout: { color: '#C4321C' },
  version: { marginTop: 'auto', textAlign: 'center', color: ink.muted },
});
