import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { HomeTabParamList } from '@/navigation/params/home';
import { callAFLogEvent, callFirebaseEvent, callTrackEvent } from '@/platform/analytics';
import { getPortFolioReviewDetailsApi, store, useAppDispatch } from '@/store';
import { isStale, useGetDashboardDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { Inert } from '@/ui/Inert';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { FamilyPortfolioTab } from './FamilyPortfolioTab';
import { MyPortfolioTab } from './own/MyPortfolioTab';
import { PortfolioHeader } from './PortfolioHeader';

const REVIEW_AGE = 300_000;

/** The policies of the user, or with `selected` "Family" those of the family. */
export function InsuranceDashboard({ route }: { route: { params?: HomeTabParamList['Portfolio'] } }) {
  const isFamily = route.params?.selected === 'Family';
  useWhiteStatusIcons();
  useFreshReview();
  useVisitEvents();

  const [progress] = useState(() => new Animated.Value(isFamily ? 1 : 0));
  useEffect(() => {
    Animated.timing(progress, {
      toValue: isFamily ? 1 : 0,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  }, [progress, isFamily]);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -SIZES.width] });

  return (
    <View style={styles.screen}>
      <PortfolioHeader selected={isFamily ? 'Family' : 'MyPortfolio'} />
      <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
        <Page isShown={!isFamily}>
          <MyPortfolioTab />
        </Page>
        <Page isShown={isFamily}>
          <FamilyPortfolioTab isActive={isFamily} />
        </Page>
      </Animated.View>
    </View>
  );
}

/** The hidden page keeps its state. */
const Page = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <View style={styles.page}>
    <Inert when={!isShown}>
      <View style={styles.content}>{children}</View>
    </Inert>
  </View>
);

/** Loads the adviser's call again at each visit: it may have been booked or missed since the last one. */
function useFreshReview() {
  const dispatch = useAppDispatch();
  const isFocused = useScreenFocus();
  useEffect(() => {
    if (isFocused && isStale(store.getState().getPortFolioReviewDetails.lastLoaded, REVIEW_AGE)) {
      void dispatch(getPortFolioReviewDetailsApi());
    }
  }, [dispatch, isFocused]);
}

function useVisitEvents() {
  const [{ data }] = useGetDashboardDataHook();
  const totals = data?.selfPortfolio?.aggregationSummary;
  const active = totals?.activePolicyCount ?? 0;
  const inactive = totals?.inActivePolicyCount ?? 0;

  const logVisit = useEffectEvent(() => {
    callTrackEvent('Insurance_portfolio_visited', { Active_policy_count: active, Inactive_policy_count: inactive });
    if (active > 0) void callFirebaseEvent('portfolio_created');
  });
  useEffect(() => logVisit(), []);
  useEffect(() => callAFLogEvent('af_portfoliocreated', { af_policy_numbers: active + inactive }), [active, inactive]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: ink.surface },
  pages: { flex: 1, flexDirection: 'row', width: SIZES.width * 2 },
  page: { width: SIZES.width },
  content: { flex: 1 },
});
