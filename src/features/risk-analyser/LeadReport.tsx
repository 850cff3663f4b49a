import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RiskLead, SavedRiskLead } from '@/api/types/leads';
import { leadFootHome, leadFootOnboarding } from '@/assets/risk/advice';
import { LeadGenModal, NewErrorModal } from '@/features/leads';
import { openHome } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { callTrackEvent } from '@/platform/analytics';
import { logClick, logVisit } from '@/platform/events';
import { action, getLeadOnBoardApi, showTryAgain, store, useAppDispatch } from '@/store';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { useBusy } from '@/ui/useBusy';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { LeadPage } from './lead/LeadPage';
import { OptionCard } from './lead/OptionCard';
import { homeOptions, type Option, optionsText, signUpOptions } from './lead/options';
import { coverAttributes } from './questions/events';
import { endSignUp } from './signUpPage';

type Props = NativeStackScreenProps<RootParamList, 'LeadReport'>;

/** Asks for an adviser's call: at the end of the sign-up, or with `fromOB` from the home and its reports. */
export function LeadReport({ navigation, route }: Props) {
  const dispatch = useAppDispatch();
  const [{ fromOB: isFromHome = false, category, description = '', price = '' }] = useState(route.params ?? {});
  const options = isFromHome ? homeOptions : signUpOptions;
  const screenName = isFromHome ? 'HPNivora_options' : 'Onboarding_Nivo_coverageselected';
  /** In the order in which they were chosen. A product that isn't on offer here can be asked for all the same. */
  const [chosen, setChosen] = useState<Omit<Option, 'label'>[]>(
    category ? [{ name: category, description, price: String(price) }] : options,
  );
  const [isSending, runSend] = useBusy();
  const [isLeaving, runLeave] = useBusy();
  const [sheet, setSheet] = useState<'slots' | 'in progress'>();
  useWhiteStatusIcons();
  useEffect(() => logVisit(screenName), [screenName]);

  const toggle = (option: Option) => {
    const others = chosen.filter(({ name }) => name !== option.name);
    setChosen(others.length < chosen.length ? others : [...chosen, option]);
  };

  const leadSource = (): RiskLead['leadSource'] => {
    if (isFromHome) return 'Nivora Leads';
    return store.getState().authState.riskCalculatorResponse?.riskLevel ? 'Onboarding RA Lead' : 'Onboarding Hot Lead';
  };

  const goOn = (saved: SavedRiskLead | undefined) => {
    if (!saved) return;
    if (!isFromHome) navigation.navigate('LeadGenSuccess');
    else if (saved.isSlotBooked === 'true') setSheet('in progress');
    // A call is booked for a request.
    else if (saved.leadId) setSheet('slots');
    else showTryAgain();
  };

  const requestCall = async () => {
    const { fullName, mobileNumber } = store.getState().authState.userDetails ?? {};
    const productList = chosen.map(({ name }) => name);
    const lead = { name: fullName, number: mobileNumber, leadSource: leadSource(), productList };
    const reply = await dispatch(getLeadOnBoardApi(lead));
    if (reply?.data) logRequest(productList);
    if (reply?.data?.status !== 1) {
      showTryAgain();
      return undefined;
    }
    const saved = reply.data.data ?? {};
    const leadResponse = saved.leadId ? { leadId: Number(saved.leadId) } : null;
    dispatch(action.hotLeadAction.stateChange({ leadResponse }));
    return saved;
  };

  const logRequest = (names: string[]) => {
    logClick('Request a call', screenName, optionsText(chosen));
    const spreads = { coveragesuggested_spread: optionsText(options), Coverage_selected_spread: optionsText(chosen) };
    if (isFromHome) return callTrackEvent('Nivo_advisor_selected', spreads);
    callTrackEvent('VariantB_Onb_Nivo_done', {
      Dependent_family_spread: '-',
      health_condition: '-',
      monthly_expense: '-',
      homeassetvalue: '-',
      annual_income: '-',
      ...coverAttributes,
      ...spreads,
      Coverage_selected_term: names.includes('Term Insurance'),
      Coverage_selected_health: names.includes('Health Insurance'),
      Coverage_selected_CI: names.includes('Critical Illness Cover'),
      Coverage_selected_HCI: names.includes('Home Content Cover'),
    });
  };

  const skip = () => {
    if (!isFromHome) return runLeave(endSignUp, { leave: (isOver) => isOver && openHome() });
    navigation.navigate('Dashboard', { screen: 'DashboardHome' });
    logClick('Skip to Homepage', screenName, optionsText(chosen));
  };

  const closeSheet = () => setSheet(undefined);
  return (
    <>
      <LeadPage
        picture={isFromHome ? leadFootHome : leadFootOnboarding}
        buttons={
          <>
            <OnboardButton
              title="Skip to Homepage"
              variant="nocover"
              width="auto"
              buttonStyle={styles.half}
              loading={isLeaving}
              loaderColor="#2B54D1"
              onPress={skip}
            />
            <OnboardButton
              title="Request a call"
              showArrow={false}
              width="auto"
              buttonStyle={styles.half}
              disabled={!chosen.length}
              loading={isSending}
              onPress={() => runSend(requestCall, { lead: goOn })}
            />
          </>
        }
      >
        <View role="group" aria-label="Available Coverage Options" style={styles.options}>
          {options.map((option) => (
            <OptionCard
              key={option.name}
              option={option}
              isChosen={chosen.some(({ name }) => name === option.name)}
              onPress={() => toggle(option)}
            />
          ))}
        </View>
      </LeadPage>
      <LeadGenModal
        isModalVisible={sheet === 'slots'}
        setModalVisible={closeSheet}
        navigation={navigation}
        selectedInsurances={chosen.map(({ name }) => name)}
      />
      <NewErrorModal modalVisible={sheet === 'in progress'} toggleModal={closeSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', gap: 4, paddingHorizontal: 0 },
  options: { gap: 12 },
});
