import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { emptyList } from '@/assets/portfolio/pictures';
import { sameId } from '@/common/ids';
import { isUser } from '@/common/members';
import { policyStatusOf } from '@/common/rules/policies';
import { cutText } from '@/common/rules/texts';
import { InsurerHeaderCard } from '@/forms/InsurerHeaderCard';
import { useOwnPolicyDraft } from '@/forms/useOwnPolicyDraft';
import { navigate, openHome } from '@/navigation/navigation';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import { action, type PolicyDraft, store, useAppDispatch, useAppSelector } from '@/store';
import { savePolicyAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useStayWhile } from '@/ui/useStayWhile';
import { holderOf } from '../members';
import { amountShown, insuredToSend, rupeesOf, yearsText } from './confirmation';
import { EntryPage } from './EntryPage';

type Row = readonly [label: string, value: unknown];

function coverRow({ category, sumInsured, originalSubCategory }: PolicyDraft): Row[] {
  if (category === 'Motor') return [];
  const amount = amountShown(sumInsured);
  if (category === 'Life') return [['Sum Assured', amount]];
  return originalSubCategory === 'Hospicash' ? [['Daily cash allowance', amount]] : [['Sum Insured', amount || 'N/A']];
}

const policyRows = (policy: PolicyDraft, insurerName?: string): Row[] => [
  ['Plan Name', policy.planName],
  ['Policy Number', policy.policyNumber],
  ['Category', policy.category],
  ['Sub Category', policy.subCategory],
  ['Premium', amountShown(policy.premium)],
  ['Payment Term', yearsText(policy.paymentTerm)],
  ['Policy Term', yearsText(policy.policyTerm)],
  ['Payment Frequency', policy.paymentFrequency],
  ['Start Date', policy.startDate],
  ['Insurer', insurerName],
  ...(policy.category === 'Motor'
    ? ([
        ['IDV', amountShown(policy.motor?.insuredDeclaredValue)],
        ['Vehicle Registration Number', policy.motor?.registrationNumber],
      ] as const)
    : []),
  ...coverRow(policy),
];

function memberRows({ insuredDetails = [] }: PolicyDraft): Row[] {
  const holder = holderOf(insuredDetails);
  if (!holder) return [];
  const others = insuredDetails.filter(({ fkFamilyMemberId }) => fkFamilyMemberId !== holder.fkFamilyMemberId);
  return [
    ['Policyholder', holder.name],
    ...[holder, ...others].map(({ name }, at) => [`Insured Member ${at + 1}`, name] as const),
  ];
}

const Card = ({ title, rows }: { title: string; rows: Row[] }) => (
  <View style={styles.card}>
    <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
      {title}
    </TextComponent>
    {rows.map(([label, value]) => {
      const text = String(value ?? '').trim();
      return (
        !!text && (
          <View key={label} style={styles.row}>
            <TextComponent variant="DMSansRegular12" style={styles.label}>
              {label}
            </TextComponent>
            <TextComponent variant="DMSansSemiBold12" style={styles.value}>
              {cutText(text, 25)}
            </TextComponent>
          </View>
        )
      );
    })}
  </View>
);

const bodyOf = (policy: PolicyDraft): PolicyDraft => ({
  ...policy,
  status: policyStatusOf(policy),
  insuredDetails: insuredToSend(policy.insuredDetails ?? []),
  sumInsured: rupeesOf(policy.sumInsured) || 0,
  policyTerm: yearsText(policy.policyTerm),
  paymentTerm: yearsText(policy.paymentTerm),
});

type PolicyViewProps =
  | NativeStackScreenProps<AddPolicyParamList, 'PolicyView'>
  | NativeStackScreenProps<AddPolicyParamList, 'PolicyViewRouter'>;

/** The typed policy as it will be saved, once the user confirms it. */
export function PolicyView({ navigation, route }: PolicyViewProps) {
  const dispatch = useAppDispatch();
  useOwnPolicyDraft();
  const policy = useAppSelector(({ addPolicyState }) => addPolicyState.policyDetails);
  const insurer = useAppSelector(({ addPolicyState }) =>
    addPolicyState.insurerResponseList.find(({ id }) => sameId(id, policy.insurerId)),
  );
  const [isSaving, run] = useBusy();
  const goBack = useStayWhile(isSaving);
  const given = route.params?.familyMemberId;
  const familyMemberId = isUser(given) ? null : given;

  const save = async () => {
    const policyId = await savePolicyAsyncAction(policy, familyMemberId, bodyOf);
    const { onboardingPro } = store.getState().authState;
    // Later policies are no part of the sign-up.
    dispatch(action.authAction.stateChange({ onboarding: false, onboardingPro: false }));
    return { policyId, onboardingPro };
  };

  const leadOn = ({ policyId, onboardingPro }: Awaited<ReturnType<typeof save>>) => {
    if (onboardingPro) {
      // The success screen replaces the whole stack around this screen.
      navigation.dispatch(StackActions.replace('OnboardSuccess', { syncType: 'manual entry' }));
      return;
    }
    if (isUser(familyMemberId) && store.getState().sosHomePageState.sosRedirection === 'SOSLandingScreen') {
      // Back to the SOS offer, which had asked for a policy.
      dispatch(action.sosHomeAction.sosLandingRedirection(''));
      openHome();
      navigate('SosNavigator', { screen: 'SosLanding' });
      return;
    }
    const { categoryName, subCategoryName } = policy as { categoryName?: string; subCategoryName?: string };
    navigate('InsuranceNavigator', {
      screen: 'PolicyDetails',
      params: { familyMemberId, policyId, categoryName, subCategoryName, origin: 'addPolicyFlow' },
    });
  };

  // A link has opened this screen without a form. Every form asks for a number.
  if (!policy.policyNumber) {
    return (
      <EntryPage title="Policy details">
        <PolicyInvitation
          picture={emptyList}
          title="No policy to confirm"
          text="Enter the details of a policy first."
          addFor={{ familyMemberId }}
        />
      </EntryPage>
    );
  }
  return (
    <EntryPage title="Policy details" onBack={goBack}>
      <InsurerHeaderCard logo={insurer?.logo} name={cutText(insurer?.name, 20)}>
        {!!policy.category && (
          <TextComponent variant="DMSansSemiBold10" style={styles.chip}>
            {policy.category}
          </TextComponent>
        )}
      </InsurerHeaderCard>
      <View style={styles.content}>
        <Card title="Policy details" rows={policyRows(policy, insurer?.name)} />
        <Card title="Insured Members" rows={memberRows(policy)} />
        <OnboardButton
          title="Confirm policy details"
          showArrow={false}
          loading={isSaving}
          onPress={() => run(save, { leave: leadOn })}
        />
      </View>
    </EntryPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    color: '#0A5C3A',
    backgroundColor: '#DDF5EA',
    overflow: 'hidden',
  },
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  title: { color: ink.text },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { color: ink.muted },
  value: { flexShrink: 1, textAlign: 'right', color: ink.text },
});
