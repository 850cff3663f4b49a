import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, FlatList, type LayoutChangeEvent, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { HomeSection } from '@/api/types/home';
import { keysOf } from '@/common/keysOf';
import { DashBoardModal } from '@/features/family';
import { ReferFriendShare, SyncStatus } from '@/features/home-sections';
import { LeadGenModal, SlotBookCardHl } from '@/features/leads';
import type { HomeTabParamList } from '@/navigation/params/home';
import { platformName } from '@/platform/platformName';
import { RefreshControl } from '@/platform/RefreshControl';
import { action, authCheckApi, reloadHome, showTryAgain, store, useAppDispatch } from '@/store';
import { resetNextPage } from '@/store/actions';
import { useGetDashboardDataHook, useGetDashboardLayoutDataHook } from '@/store/hooks';
import { COLORS, SIZES } from '@/theme/theme';
import { CustomRefreshControl } from '@/ui/CustomRefreshControl';
import type { DataStatus } from '@/ui/DataFetchingCard';
import { Contained } from '@/ui/screenLayout';
import { DownTime } from '@/ui/shared/downtime';
import { useContentShown } from '@/ui/useContentShown';
import { useFrozen } from '@/ui/useFrozen';
import { SeenRow, useSeenRows } from '@/ui/useSeen';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { HomePageLoader } from './HomePageLoader';
import { drawnSections, QUIZ, Section } from './homeSections';
import { MailIdSheet } from './MailIdSheet';
import { isQuizInView } from './quizInView';
import { HomeTopSection } from './topSection/HomeTopSection';
import { useExitOnSecondPress } from './useExitOnSecondPress';
import { useLinkedSection } from './useLinkedSection';
import { useScrollSwitch } from './useScrollSwitch';

const { stateChange } = action.homeAction;

/** Pull to refresh, and the app's own look of it on iOS, which follows `scrollY`. */
function useRefresh({ loading, hasError }: DataStatus, hasPolicies: boolean) {
  const dispatch = useAppDispatch();
  const [scrollY] = useState(() => new Animated.Value(0));
  const [refreshing, setRefreshing] = useState(false);
  const isAsked = useRef(false);
  const showFailure = useEffectEvent(() => {
    // The old data stays on the screen, so nothing else would show the failure.
    if (isAsked.current && hasError) showTryAgain();
    isAsked.current = false;
  });
  useEffect(() => {
    if (!loading) showFailure();
  }, [loading]);
  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => setRefreshing(false), 2000);
    return () => clearTimeout(timer);
  }, [refreshing]);

  const refresh = () => {
    setRefreshing(true);
    isAsked.current = true;
    dispatch(reloadHome());
  };
  const control = { refreshing, onRefresh: refresh };
  const refreshControl =
    platformName() === 'ios' ? (
      <CustomRefreshControl {...control} home={{ scrollY, topDataType: hasPolicies ? 'normal' : undefined }} />
    ) : (
      <RefreshControl {...control} colors={['#1136A6']} progressViewOffset={30} />
    );
  return { refreshControl, scrollY };
}

/** The screen that the app opens with: who the user is, what they hold, and the way to everything else. */
export function Home({ navigation: tab, route: { params } }: BottomTabScreenProps<HomeTabParamList, 'DashboardHome'>) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [layout, reloadLayout] = useGetDashboardLayoutDataHook();
  const [model, reloadModel] = useGetDashboardDataHook();
  // Until the server's layout has come, there is a usual one.
  const isShown = useContentShown(!model.loading && !model.hasError);
  const reloadStatus = {
    loading: layout.reloadStatus.loading || model.reloadStatus.loading,
    hasError: layout.reloadStatus.hasError || model.reloadStatus.hasError,
  };
  const sections = drawnSections(useFrozen(layout.data.layout));
  const keys = keysOf(sections.map(({ sectionName, feature = '' }) => `${sectionName} ${feature}`));

  const [isFamilySheetOpen, setIsFamilySheetOpen] = useState(false);
  const [isSlotSheetOpen, setIsSlotSheetOpen] = useState(false);
  const [isSharing, setIsSharing] = useState(false);
  const [isOutageOpen, setIsOutageOpen] = useState(false);
  const [outageTitle, setDowntimeTitle] = useState('');
  const [outageContent, setDowntimeContent] = useState('');
  const [isQuizSeen, setIsQuizSeen] = useState(false);
  const [isScrollOn, toggleScroll] = useScrollSwitch();
  const seen = useSeenRows();
  const hasPolicies = model.data?.selfPortfolio?.showNoPolicy === false;
  const { refreshControl, scrollY } = useRefresh(reloadStatus, hasPolicies);
  const sectionForGoogleAuth = useLinkedSection(params, reloadStatus.loading);
  useExitOnSecondPress();
  // The block at the top is blue while the user has no policies.
  useWhiteStatusIcons(!hasPolicies);

  const list = useRef<FlatList<HomeSection>>(null);
  useEffect(
    () => tab.addListener('tabPress', () => list.current?.scrollToOffset({ offset: 0, animated: true })),
    [tab],
  );

  useEffect(() => {
    const { authToken, userDetails } = store.getState().authState;
    void dispatch(authCheckApi({ authToken, userToken: userDetails?.userToken }));
  }, [dispatch]);

  const followLink = useEffectEvent((section?: string, selectedFeature?: string) => {
    if (section === 'talk-to-us') {
      const touCatSelected = Number.parseInt(selectedFeature ?? '', 10) || 0;
      dispatch(stateChange({ touModalVisible: true, touCatSelected }));
    }
    if (section === 'add-family-member') setIsFamilySheetOpen(true);
    if (section === 'refer-a-friend') setIsSharing(true);
    dispatch(resetNextPage('Home'));
    if (section === 'topFeature-select') dispatch(stateChange({ selectedFeature }));
  });
  useEffect(() => followLink(params?.section, params?.selectedFeature), [params]);

  const retryFetch = () => {
    if (layout.reloadStatus.hasError) void reloadLayout();
    if (model.hasError) void reloadModel();
  };

  // By the place in the list: first the block above the sections, then each section.
  const heights = useRef(new Map<number, number>());
  const measure = (block: number) => (event: LayoutChangeEvent) => {
    heights.current.set(block, event.nativeEvent.layout.height);
  };
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const block = sections.findIndex(({ sectionName }) => sectionName === QUIZ) + 1;
    const offset = nativeEvent.contentOffset.y;
    scrollY.setValue(offset);
    setIsQuizSeen(block > 0 && isQuizInView({ heights: heights.current, block, offset, windowHeight: SIZES.height }));
  };

  const inputs = {
    toggleScroll,
    toggleDownTimeModal: () => setIsOutageOpen((isOpen) => !isOpen),
    setDowntimeContent,
    setDowntimeTitle,
    sectionForGoogleAuth,
  };

  return (
    <View role="main" aria-label="Home" style={styles.screen}>
      <FlatList
        // A list that began empty adds its rows only when nothing in the app moves.
        key={isShown ? 'content' : 'loader'}
        ref={list}
        data={isShown ? sections : []}
        keyExtractor={(_, index) => keys[index] ?? ''}
        renderItem={({ item: { sectionName }, index }) => (
          <View onLayout={measure(index + 1)} style={index < sections.length - 1 && styles.section}>
            <SeenRow rows={seen.rows} name={keys[index] ?? ''}>
              <Section name={sectionName} {...inputs} gamificationFocused={sectionName === QUIZ && isQuizSeen} />
            </SeenRow>
          </View>
        )}
        {...seen.list}
        ListHeaderComponent={
          isShown ? (
            <View onLayout={measure(0)}>
              <View style={styles.top}>
                <Contained>
                  <HomeTopSection />
                </Contained>
              </View>
              <Contained>
                <SlotBookCardHl
                  fromHome
                  navigation={navigation}
                  isModalVisible={isSlotSheetOpen}
                  setModalVisible={setIsSlotSheetOpen}
                />
              </Contained>
              <Contained>
                <SyncStatus />
              </Contained>
            </View>
          ) : undefined
        }
        ListEmptyComponent={isShown ? undefined : <HomePageLoader dataStatus={model} retryCall={retryFetch} />}
        initialNumToRender={4}
        scrollEnabled={isScrollOn || platformName() === 'ios'}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, isShown && styles.shown]}
      />
      {isSharing && <ReferFriendShare shareCompleted onDone={() => setIsSharing(false)} />}
      <LeadGenModal
        isModalVisible={isSlotSheetOpen}
        setModalVisible={setIsSlotSheetOpen}
        navigation={navigation}
        selectedInsurances={['']}
        reScheduleCall
      />
      {isFamilySheetOpen && <DashBoardModal modalVisible toggleModal={() => setIsFamilySheetOpen(false)} />}
      <MailIdSheet />
      <DownTime
        modalVisible={isOutageOpen}
        title={outageTitle}
        content={outageContent}
        toggleModal={() => setIsOutageOpen(false)}
        navigation={navigation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.whiteColor },
  content: { flexGrow: 1 },
  shown: { paddingBottom: 24 },
  top: { marginBottom: 16 },
  section: { marginBottom: 32 },
});
