import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { VectorUpcoming } from '@/assets/common/pictures';
import { archive, family } from '@/assets/icons';
import { hasEnded, isActive, reviewCounts, withPending } from '@/common/rules/review';
import { AddMemberModal } from '@/features/family';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { usePDMSFullDataHook, usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { CountBadge } from '@/ui/CountBadge';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { arrowRight } from '@/ui/icons/kit';
import { checkCircle } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { Tabs } from '@/ui/Tabs';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { useTopSpace } from '@/ui/useTopSpace';
import { AddedDialog } from '../AddedDialog';
import { isUpcoming, listedPolicies } from '../listedPolicies';
import { NothingToVerify } from './AllFetched';
import { CardLoader } from './CardLoader';
import { NeedsReviewSheet } from './NeedsReviewSheet';
import { VerifyCard } from './VerifyCard';

const states = [
  { key: 'active', label: 'Active', icon: checkCircle },
  { key: 'inactive', label: 'Inactive', icon: archive },
] as const;

/** The height of the header's row and the space beneath it. */
const TITLE = 40;

export interface PolicyScreenProps {
  /** The route of the screen that holds the tabs. */
  route: { params?: { navigationKey?: string; routeKey?: string } };
}

/** In milliseconds, so that the user sees the list first. */
const PAUSE = 1000;

/** The title of a long list collapses while the list scrolls. */
function useCollapsingTitle() {
  const top = useTopSpace();
  const [offset] = useState(() => new Animated.Value(0));
  const [isLong, setIsLong] = useState(false);
  return {
    style: {
      height: offset.interpolate({ inputRange: [0, 50], outputRange: [top + TITLE, top], extrapolate: 'clamp' }),
    },
    show: () => offset.setValue(0),
    list: {
      scrollEventThrottle: 16,
      onContentSizeChange: (_: number, height: number) => setIsLong(height > SIZES.height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        isLong && offset.setValue(nativeEvent.contentOffset.y),
    },
  };
}

/** All found policies that the user has to verify, filtered by state and category. */
export function PolicyScreen({ route }: PolicyScreenProps) {
  const navigation = useNavigation();
  const { navigationKey, routeKey } = route.params ?? {};
  const [{ data: summary, loading, hasError, isFirstTime, reloadStatus }, retry] = usePDMSFullDataHook();
  const [{ data: review }] = usePolicyReviewPendingDataHook();
  const suggested = useAppSelector(({ familyData }) => familyData.data?.suggestedFamilyMemberList?.length ?? 0);
  const [chosenState, setChosenState] = useState<'active' | 'inactive'>();
  const [chosenCategory, setChosenCategory] = useState('All');
  const [sheet, setSheet] = useState<'review' | 'suggested'>();
  const title = useCollapsingTitle();

  const pending = summary?.policyPending;
  const policies = listedPolicies(pending);
  const active = policies.filter((item) => isActive(item.policy) || isUpcoming(item));
  const inactive = policies.filter((item) => hasEnded(item.policy));
  const state = chosenState ?? (!active.length && inactive.length ? 'inactive' : 'active');

  const categories = (pending?.categoryWiseData ?? [])
    .filter(({ activePolicyCount = 0 }) => routeKey !== 'Profile' || activePolicyCount > 0)
    .map(({ categoryName = '' }) => categoryName);
  const category = categories.includes(chosenCategory) ? chosenCategory : 'All';
  const shown = (state === 'active' ? active : inactive).filter(
    ({ categoryName }) => category === 'All' || categoryName === category,
  );
  const upcoming = shown.filter(isUpcoming);

  const people = withPending(review.familyReviewData);
  const reviewCount = people.reduce((sum, { policyCount = 0 }) => sum + policyCount, 0);
  const rejectedCount = pending?.rejectedData?.details?.length ?? 0;
  const openRejected = () => navigation.navigate('DashboardNavigator', { screen: 'RejectedScreen' });

  // If there are only rejected documents, their page opens by itself, once the summary is fresh. When the user comes back
  // from there, this screen stays.
  const canPlace = useScreenFocus() && !reloadStatus.loading && !isFirstTime;
  const isPlaced = useRef(false);
  const place = useEffectEvent(() => {
    if (isPlaced.current) return;
    isPlaced.current = true;
    if (!active.length && !inactive.length && rejectedCount > 0 && navigationKey !== 'needsReview') openRejected();
  });
  useEffect(() => {
    if (canPlace) place();
  }, [canPlace]);

  /** The policies assigned just now were the last ones. */
  const isLast = navigationKey === 'goToFamilyDashboard';
  const asksForReview = navigationKey === 'needsReview' || navigationKey === 'needsReviewBack';
  useEffect(() => {
    if (!asksForReview) return;
    const timer = setTimeout(() => setSheet('review'), PAUSE);
    return () => clearTimeout(timer);
  }, [asksForReview]);

  const openReview = () => {
    setSheet('review');
    callTrackEvent('Policy_verification_initiated', {
      ...reviewCounts(pending, review.familyReviewData),
      Active_policy_count: active.length,
    });
  };
  const close = () => setSheet(undefined);

  if (!summary) {
    return (
      <View style={styles.page}>
        <PageHeader title="Verify policy" />
        {hasError ? <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={retry} /> : <CardLoader />}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Animated.View style={[styles.top, title.style]}>
        <PageHeader title="Verify policy">
          {suggested > 0 && (
            <Touchable aria-label={`${suggested} people found`} hitSlop={8} onPress={() => setSheet('suggested')}>
              <SvgImage source={{ uri: family(ink.brand) }} style={styles.icon} />
              <View style={styles.badge}>
                <CountBadge count={suggested} />
              </View>
            </Touchable>
          )}
        </PageHeader>
      </Animated.View>
      <View style={styles.states}>
        <View style={styles.tabs}>
          {policies.length > 0 && (
            <Tabs
              isEqual
              tabs={states.map(({ icon, ...tab }) => ({
                ...tab,
                icon: (
                  <SvgImage
                    source={{ uri: icon(tab.key === state ? ink.onDark : ink.brand) }}
                    style={styles.stateIcon}
                  />
                ),
              }))}
              selected={state}
              onSelect={(key) => {
                setChosenState(key);
                title.show();
              }}
            />
          )}
        </View>
        {people.length > 0 && (
          <Touchable hitSlop={8} onPress={openReview} style={styles.review}>
            <TextComponent variant="DMSansSemiBold12" style={{ color: ink.dangerText }}>
              Needs review
            </TextComponent>
            <CountBadge count={reviewCount} />
          </Touchable>
        )}
      </View>
      {policies.length ? (
        <>
          <View>
            <Tabs
              tabs={['All', ...categories].map((key) => ({ key, label: key }))}
              selected={category}
              onSelect={setChosenCategory}
            />
          </View>
          <ScrollView
            key={state}
            {...title.list}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.cards}
          >
            {shown
              .filter((item) => !isUpcoming(item))
              .map((item) => (
                <VerifyCard key={item.policy.policyId} item={item} isOver={state === 'inactive'} />
              ))}
            {upcoming.length > 0 && (
              <SectionHead marks={[VectorUpcoming()]}>
                <TextComponent variant="DMSansBold14" role="heading" style={{ color: '#151E30' }}>
                  Upcoming
                </TextComponent>
              </SectionHead>
            )}
            {upcoming.map((item) => (
              <VerifyCard key={item.policy.policyId} item={item} isOver={false} />
            ))}
          </ScrollView>
        </>
      ) : (
        <NothingToVerify mayOffer={!sheet && navigationKey !== 'needsReview'} />
      )}
      {rejectedCount > 0 && (
        <Touchable onPress={openRejected} style={styles.rejected}>
          <TextComponent variant="DMSansSemiBold14" style={styles.rejectedText}>
            {rejectedCount} rejected policies
          </TextComponent>
          <SvgImage source={{ uri: arrowRight(ink.danger) }} style={styles.icon} />
        </Touchable>
      )}
      {sheet === 'review' && (
        <NeedsReviewSheet
          people={people}
          count={reviewCount}
          onClose={close}
          onLeave={() => {
            close();
            if (navigationKey === 'needsReview') leaveScreen();
          }}
        />
      )}
      {sheet === 'suggested' && <AddMemberModal isSuggestedFM toggleModal={close} />}
      <AddedDialog
        params={route.params}
        isAsked={navigationKey === 'successModal' || isLast}
        onDone={() => {
          if (isLast) navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
          else setSheet('review');
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  icon: { width: 24, height: 24 },
  stateIcon: { width: 16, height: 16 },
  badge: { position: 'absolute', top: -8, right: -8 },
  review: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 16,
    backgroundColor: '#FDE5E2',
  },
  top: { overflow: 'hidden' },
  states: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  // On a narrow phone the button beside them takes a row of its own.
  tabs: { flexGrow: 1, flexBasis: 180 },
  cards: { gap: 12, padding: 16, paddingBottom: 24 },
  rejected: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: '#FDE5E2' },
  rejectedText: { flex: 1, color: ink.dangerText },
});
