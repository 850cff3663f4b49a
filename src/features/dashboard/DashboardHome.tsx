import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { billsIn } from '@/common/rules/bills';
import { CreditCardHomeCard, CreditScoreHomePageCard } from '@/features/credit';
import { TalkToUsModal } from '@/features/leads';
import type { DashboardStackParamList } from '@/navigation/params/policy-review';
import { callTrackEvent } from '@/platform/analytics';
import { platformName } from '@/platform/platformName';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS, SIZES } from '@/theme/theme';
import { BillPaymentScroll } from '@/ui/payments/BillPaymentScroll';
import { PaymentCarousel } from '@/ui/payments/PaymentCarousel';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { DownTime } from '@/ui/shared/downtime';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useModelPriorityCheck } from '@/ui/useModelPriorityCheck';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { DashboardHeader } from './header/DashboardHeader';
import { measuresOf, offsetFor } from './header/measures';
import { hasBareMailbox, stateOf, syncCardsOf } from './rules';
import { FamilyCovers } from './sections/FamilyCovers';
import { Promotions } from './sections/Promotions';
import { Refer } from './sections/Refer';
import { ReviewCall } from './sections/ReviewCall';
import { RiskCard } from './sections/RiskCard';
import { SyncProgress } from './sections/SyncProgress';
import { KnowYourPolicy, RenewInsurance } from './sections/Teasers';
import { AutoVerifySheet } from './sheets/AutoVerifySheet';
import { ForwardedDialog } from './sheets/ForwardedDialog';
import { useOpensOnce } from './sheets/useOpensOnce';
import { isUnderPill, TalkToUsPill } from './TalkToUsPill';
import { useDashboardLoads } from './useDashboardLoads';
import { useLeaveAlert } from './useLeaveAlert';
import { useTour } from './useTour';

const isIos = platformName() === 'ios';

/** Between the space that the scrolling takes away and the cards. */
const TOP = 150;
const EMPTY_TOP = 160;

/** The user's policies, and all that can be done around them, on one page. */
export function DashboardHome({ route: { params } }: NativeStackScreenProps<DashboardStackParamList, 'DashboardHome'>) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  const { top } = useSafeAreaInsets();
  useDashboardLoads();
  const { data: summary, dataStatus, retry } = usePolicySummary(null);
  const isSummaryLoading = useAppSelector(({ dashboardData }) => dashboardData.isLoading);
  const payments = useAppSelector(({ upcomingPayments }) => upcomingPayments);
  const review = useAppSelector(({ getPortFolioReviewDetails }) => getPortFolioReviewDetails.data);
  const hasReview = useAppSelector(({ familyReview }) => !!familyReview.data);
  const isReviewLoading = useAppSelector(({ familyReview }) => familyReview.isLoading);
  const savedMember = useAppSelector(({ addOrUpdateFamily }) => addOrUpdateFamily.data);

  const premiums = payments.data?.data?.payments?.filter(({ insuranceCategory }) => insuranceCategory === true) ?? [];
  const bills = billsIn(premiums);
  const hasBills = bills.length > 0;
  const isEmpty = stateOf(summary) === 'empty';
  const measures = measuresOf({ isEmpty, hasBills });
  const pending = summary?.policyPending;

  const page = useRef<ScrollViewInstance>(null);
  const [scrollY] = useState(() => new Animated.Value(0));
  const offset = useRef(0);
  const onScroll = (y: number) => {
    offset.current = y;
    scrollY.setValue(y);
  };

  // The card with a button of its own, in the body.
  const [offer, setOffer] = useState({ y: 0, height: 0 });
  const bodyTop = measures.padding + (isEmpty ? EMPTY_TOP : TOP);
  const isOfferCovered = isUnderPill({ ...offer, y: bodyTop + offer.y }, SIZES.height - (isIos ? 0 : top || 20));

  const billSheet = useBillSheet(bills);
  const [isTalkOpen, setIsTalkOpen] = useState(false);
  const [outage, setOutage] = useState<{ title?: string; content?: string }>();
  const toggleTalk = (isOpen: boolean) => {
    callTrackEvent('Talktous_homepage_intent');
    // Nothing is chosen in advance.
    if (isOpen) dispatch(action.homeAction.stateChange({ touCatSelected: 0 }));
    setIsTalkOpen(isOpen);
  };

  const digiLocker = useDigiLocker({
    familyMemberId: savedMember?.familyMemberId,
    onSynced: () => navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus' }),
  });
  const isLinking = !!digiLocker.consent;
  // The page begins at its top again after the consent.
  useEffect(() => {
    if (isLinking) scrollY.setValue(0);
  }, [isLinking, scrollY]);

  const isSheetOpen = isTalkOpen || !!outage || !!billSheet.sheet || isLinking;
  const hasVerifyStep =
    syncCardsOf(summary).length > 0 &&
    !!pending?.sourceWiseData?.some(
      ({ policyAddedToVerify }) => policyAddedToVerify !== null && policyAddedToVerify !== 0,
    );
  const isTourDue = useTour({
    steps: [
      isEmpty ? 'add_first_policy' : 'add_more_policy',
      ...(hasVerifyStep ? ['verify_policy_carousel'] : []),
      'add_family_member',
      'risk_analyzer',
      ...(hasBills ? [] : ['renew_insurance']),
      'credit_card_insurance',
      'credit_score',
      'bill_payment',
    ],
    mayStart: isFocused && !isSummaryLoading && !payments.isLoading && !isSheetOpen,
    scroll: (y, target) =>
      page.current?.scrollTo({ y: offsetFor(y, target, offset.current, measures), animated: true }),
  });

  const forwarded = pending?.sourceWiseData?.find(
    ({ source, policyAddedToVerify }) => source === 'Email_Forward' && policyAddedToVerify !== 0,
  );
  const hasFound = !!pending?.carouselData?.some(
    ({ type, policyAddedToVerify }) => type === 'Verify' && Number(policyAddedToVerify) > 0,
  );
  // The user may have confirmed these policies since they were loaded.
  const isFresh = !isSummaryLoading && !isReviewLoading;
  const [isForwardOpen, setIsForwardOpen] = useOpensOnce(isFresh && !!forwarded);
  const [isVerifyOpen, setIsVerifyOpen] = useOpensOnce(
    isFresh && hasFound && hasReview && params?.section !== 'talk-to-us',
  );
  const mayVerify = useModelPriorityCheck('POLICY_VERIFICATION') && !isTourDue && !isSheetOpen;

  const toEnd = useRef(false);
  const followLink = useEffectEvent((section?: string) => {
    if (section === 'talk-to-us') toggleTalk(!isTalkOpen);
    if (section === 'Refer') {
      toEnd.current = true;
      page.current?.scrollToEnd();
    }
  });
  useEffect(() => {
    followLink(params?.section);
    // The sections above the end load one by one and push it down.
    const timer = setTimeout(() => {
      toEnd.current = false;
    }, 2000);
    return () => clearTimeout(timer);
  }, [params]);
  const leaveAlert = useLeaveAlert();

  if (digiLocker.consent) {
    return (
      <View style={styles.screen}>
        <DigiLockerPage digiLocker={digiLocker} />
        <TalkToUsPill scrollY={scrollY} onPress={() => toggleTalk(true)} />
      </View>
    );
  }

  const paddingTop = scrollY.interpolate({
    inputRange: [0, measures.paddingEnd],
    outputRange: [measures.padding, 0],
    extrapolate: 'clamp',
  });
  const hasProgress =
    summary?.categoryWiseData?.length !== 0 || pending?.carouselData?.length !== 0 || hasBareMailbox(summary);

  return (
    <View style={[styles.screen, !isIos && { paddingTop: top || 20 }]}>
      <View style={styles.layers}>
        <ScrollView
          ref={page}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
          onContentSizeChange={() => toEnd.current && page.current?.scrollToEnd({ animated: false })}
        >
          <Animated.View style={{ paddingTop }}>
            <View style={[styles.body, isEmpty && styles.emptyBody]}>
              {hasProgress && <SyncProgress openVerification={() => setIsVerifyOpen(true)} />}
              <View onLayout={({ nativeEvent }) => setOffer(nativeEvent.layout)}>
                {review?.clientEligible ? <ReviewCall review={review} /> : <Promotions />}
              </View>
              <FamilyCovers handleDigiLocker={digiLocker.start} />
              <KnowYourPolicy />
              <RiskCard />
              {hasBills ? (
                <View style={styles.premiums}>
                  <View style={styles.row}>
                    <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
                      Insurance payments
                    </TextComponent>
                    <Touchable
                      role="link"
                      hitSlop={14}
                      onPress={() => navigation.navigate('BharatBillPayNavigator', { screen: 'InsurancePayments' })}
                    >
                      <TextComponent variant="DMSansSemiBold12" style={styles.link}>
                        View all
                      </TextComponent>
                    </Touchable>
                  </View>
                  <PaymentCarousel insuranceBills={premiums} scrollType="horizontal" toggleModal={billSheet.open} />
                </View>
              ) : (
                <RenewInsurance />
              )}
              <View style={styles.pair}>
                <View style={styles.half}>
                  <CreditCardHomeCard />
                </View>
                <View style={styles.half}>
                  <CreditScoreHomePageCard
                    setDowntimeContent={(content) => setOutage({ content })}
                    toggleDownTimeModal={() => setOutage((known) => known ?? {})}
                  />
                </View>
              </View>
              <BillPaymentScroll toggleDowntimeModal={() => setOutage({ title: 'bbps' })} />
              <Refer />
            </View>
          </Animated.View>
        </ScrollView>
        <DashboardHeader
          scrollY={scrollY}
          measures={measures}
          premiums={premiums}
          onPay={billSheet.open}
          dataStatus={dataStatus}
          retry={retry}
        />
        <TalkToUsPill scrollY={scrollY} isDrawnBack={isOfferCovered} onPress={() => toggleTalk(true)} />
      </View>
      {billSheet.sheet}
      {isTalkOpen && <TalkToUsModal modalVisible toggleModal={() => toggleTalk(false)} navigation={navigation} />}
      {outage && <DownTime modalVisible {...outage} toggleModal={() => setOutage(undefined)} navigation={navigation} />}
      {mayVerify && isVerifyOpen && <AutoVerifySheet onClose={() => setIsVerifyOpen(false)} />}
      {mayVerify && !isVerifyOpen && isForwardOpen && forwarded && (
        <ForwardedDialog source={forwarded} onClose={() => setIsForwardOpen(false)} />
      )}
      {leaveAlert}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.whiteColor },
  layers: { flex: 1 },
  body: { gap: 24, marginTop: TOP, paddingTop: 32, paddingBottom: 24 },
  emptyBody: { marginTop: EMPTY_TOP },
  premiums: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  title: { color: ink.text },
  link: { color: ink.brand },
  pair: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  half: { flex: 1, maxWidth: 200 },
});
