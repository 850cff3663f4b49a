import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { aboutInsurer, family, headset, nominee, present } from '@/assets/icons';
import { cutText } from '@/common/rules/texts';
import { TalkToUsModal } from '@/features/leads';
import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import { callTrackEvent } from '@/platform/analytics';
import { action, ownerKey, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { chevronNext } from '@/ui/icons/kit';
import { document } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { FaqFooter } from '../details/Ways';
import { PolicyGone } from '../PolicyGone';
import { GroupPolicyCard } from './GroupPolicyCard';
import { GroupSheet, type GroupSheetKind } from './GroupSheet';
import { EventDoctors, InsuredMembers } from './People';
import { useAddNominee } from './useAddNominee';
import { useGroupPolicy } from './useGroupPolicy';

type Params = NonNullable<PolicyDetailsScreens['GroupPolicyDetails']>;

type Opened = GroupSheetKind | 'help' | 'members' | 'doctors';

/** The sheets that a link can open. */
const sections: Partial<Record<string, Opened>> = {
  'talk-to-us': 'help',
  'claim-process': 'claim',
  'insured-members': 'members',
  'about-us': 'about',
  faqs: 'faqs',
};

interface Entry {
  title: string;
  icon: (color: string) => string;
  isShown: boolean;
  event?: 'benefit' | 'coi' | 'health_card' | 'insured_member' | 'claim_process' | 'about_insurer' | 'contact_us';
  onPress: () => void;
}

const logQuestions = () => callTrackEvent('Corporate_policy_about_faq_visited');

/** A policy of an employer or an event. A link may open another policy while this page is open. */
export const GroupPolicyDetails = ({ route: { params = {} } }: { route: { params?: Params } }) => (
  <GroupPolicyPage key={ownerKey(params.policyId ?? params.Policy?.policyId, params.familyMemberId)} params={params} />
);

function GroupPolicyPage({ params }: { params: Params }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { policy, stored, dataStatus, isGone, retry } = useGroupPolicy(params);
  const isMissing = isGone || dataStatus.loading || dataStatus.hasError;
  const { insuranceKey, section = '' } = params;
  const { addNominee, sheet } = useAddNominee(stored);

  const [opened, setOpened] = useState<Opened>();
  const close = () => setOpened(undefined);
  const open = (what: Opened) => {
    if (what === 'help') dispatch(action.homeAction.stateChange({ touCatSelected: 0 }));
    setOpened(what);
  };

  // Opens the sheet once for each link, also for a link that arrives while the page is open.
  const arrive = useEffectEvent(() => {
    const wanted = sections[section];
    if (wanted) open(wanted);
    if (wanted === 'faqs') logQuestions();
  });
  useEffect(() => arrive(), [params]);

  const openPdf = (uri: string | undefined) =>
    navigation.navigate('PdfViewer', { source: { uri }, fileName: policy.policyNumber });

  const menu: Entry[] = [
    {
      title: 'Policy benefits',
      icon: present,
      isShown: !!policy.brochureLink,
      event: 'benefit',
      onPress: () => openPdf(policy.brochureLink),
    },
    {
      title: 'Certificate of insurance',
      icon: document,
      isShown: !!policy.certificateLink,
      event: 'coi',
      onPress: () => openPdf(policy.certificateLink),
    },
    {
      title: 'Health card',
      icon: document,
      isShown: insuranceKey === 'GROUP_HEALTH',
      event: 'health_card',
      onPress: () => openHealthCards(),
    },
    {
      title: 'Insured members',
      icon: family,
      isShown: !!policy.insuredMemberDetails,
      event: 'insured_member',
      onPress: () => open('members'),
    },
    {
      title: 'Claim process',
      icon: document,
      isShown: !!policy.claimProcess,
      event: 'claim_process',
      onPress: () => open('claim'),
    },
    {
      title: 'About Insurer',
      icon: aboutInsurer,
      isShown: !!policy.aboutInsurer,
      event: 'about_insurer',
      onPress: () => open('about'),
    },
    { title: 'Contact us', icon: headset, isShown: true, event: 'contact_us', onPress: () => open('help') },
    // An empty list means that this policy takes no nominee.
    { title: 'Add Nominee', icon: nominee, isShown: stored.nomineeDetails === null, onPress: addNominee },
    {
      title: policy.corporateEventEmergencyTitle || 'Contact Support',
      icon: headset,
      isShown: !!policy.emergencyContactDetails?.length,
      onPress: () => open('doctors'),
    },
  ];

  const openHealthCards = () => {
    const { policyId } = policy;
    if (policyId === undefined) return;
    navigation.navigate('InsuranceNavigator', {
      screen: 'HealthScreen',
      params: { policy: { Policy: { ...policy, policyId } } },
    });
  };

  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
        <PageHeader title={cutText(policy.corporateName, 70)} numberOfLines={2} style={styles.header} />
        {isGone ? (
          <PolicyGone />
        ) : isMissing ? (
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        ) : (
          <View style={styles.content}>
            <GroupPolicyCard policy={stored} insuranceKey={insuranceKey} />
            <View style={styles.menu}>
              {menu
                .filter(({ isShown }) => isShown)
                .map(({ title, icon, event, onPress }, index) => (
                  <Touchable
                    key={title}
                    onPress={() => {
                      onPress();
                      if (event) callTrackEvent(`Corporate_policy_${event}_visited`);
                    }}
                    style={[styles.entry, index > 0 && styles.ruled]}
                  >
                    <SvgImage source={{ uri: icon(ink.brand) }} style={styles.icon} />
                    <TextComponent variant="DMSansMedium14" style={styles.title}>
                      {title}
                    </TextComponent>
                    <SvgImage source={{ uri: chevronNext(ink.muted) }} style={styles.chevron} />
                  </Touchable>
                ))}
            </View>
          </View>
        )}
      </ScrollView>
      {!isGone && (
        <FaqFooter
          isComing={!isMissing && !policy.frequentlyAskedQuestion?.length}
          isDisabled={!policy.frequentlyAskedQuestion?.length}
          onPress={() => {
            open('faqs');
            logQuestions();
          }}
        />
      )}

      {(opened === 'claim' || opened === 'about' || opened === 'faqs') && (
        <GroupSheet kind={opened} policy={policy} insuranceKey={insuranceKey} onClose={close} />
      )}
      {opened === 'members' && <InsuredMembers members={policy.insuredMemberDetails} onClose={close} />}
      {opened === 'doctors' && <EventDoctors doctors={policy.emergencyContactDetails ?? []} onClose={close} />}
      <TalkToUsModal modalVisible={opened === 'help'} toggleModal={close} navigation={navigation} />
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  scroll: { flexGrow: 1 },
  header: { borderBottomWidth: 1, borderBottomColor: ink.line, backgroundColor: ink.onDark },
  content: { gap: 16, padding: 12, paddingTop: 16, paddingBottom: 24 },
  menu: { borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, marginHorizontal: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: ink.line },
  icon: { width: 20, height: 20 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 16, height: 16 },
});
