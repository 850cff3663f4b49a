import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { type Source, sourceDisc } from '@/assets/common/pictures';
import type { PendingSyncCard } from '@/common/records/policies';
import { reviewCounts } from '@/common/rules/review';
import { callTrackEvent } from '@/platform/analytics';
import { action, fetchFamilyData, store, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DotCarousel } from '@/ui/DotCarousel';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCouchStep } from '@/ui/useCouchStep';
import { syncCardsOf } from '../rules';

interface SyncProgressProps {
  /** Opens the sheet in which the found policies are confirmed. */
  openVerification: () => void;
}

/** How the imports of policies are going, one card for each. */
export function SyncProgress(props: SyncProgressProps) {
  const summary = useAppSelector(({ dashboardData }) => dashboardData.data);
  const cards = syncCardsOf(summary);
  const carousel = (
    <DotCarousel
      data={cards}
      slideWidth={SIZES.width}
      inset={16}
      autoPlay
      activeDotStyle={styles.activeDot}
      dotStyle={styles.dot}
      renderItem={(card) => <SyncCard card={card} {...props} />}
    />
  );
  const place = useCouchStep('verify_policy_carousel', {
    title: 'Verify policy',
    content: "Once your policies are verified, they'll be added to your insurance portfolio",
    copy: carousel,
  });
  const isLoading = useAppSelector(({ dashboardData }) => dashboardData.isLoading);
  if (!cards.length) return null;
  return (
    <View ref={place} collapsable={false}>
      {isLoading ? (
        <View style={styles.loading}>
          <Skeleton color="#E4EBFF" shine="#FFF" radius={12} />
        </View>
      ) : (
        carousel
      )}
    </View>
  );
}

const icons: [key: string, Source][] = [
  ['Email', 'mail'],
  ['DigiLocker', 'digilocker'],
  ['ManualUpload', 'upload'],
  ['Email_Forward', 'forward'],
];

function textsOf({ type, policyAddedToVerify, policyRejected }: PendingSyncCard) {
  const added = Number(policyAddedToVerify);
  const rejected = Number(policyRejected);
  if (type === 'InProgress') return { title: 'Sync in progress...', button: 'View status' };
  if (type === 'GroupPolicy')
    return { title: 'Corporate insurance added to your portfolio', button: 'Go to portfolio' };
  if (type === 'Verify') {
    const counts = [added > 0 && `${added} policy added`, rejected > 0 && `${rejected} rejected`].filter(Boolean);
    return { title: 'Sync completed', text: counts.join(' & '), button: 'Confirm policy' };
  }
  const isManual = type === 'ZeroSync' && !(added > 0);
  return { title: 'Sync completed', text: '0 policy added', button: isManual ? 'Add Manually' : 'Confirm policy' };
}

function SyncCard({ card, openVerification }: SyncProgressProps & { card: PendingSyncCard }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { title, text, button } = textsOf(card);

  const addManually = () => {
    void dispatch(fetchFamilyData());
    callTrackEvent('Add_policy_manual_initiated', {});
    dispatch(action.authAction.stateChange({ onboarding: false }));
    navigation.navigate('AddPolicy', { screen: 'ManualEntry', params: { step: '0', familyMemberId: null } });
  };
  const goOn = () => {
    if (card.type === 'InProgress') {
      const params = { cameFromDashboard: true, source: card.source };
      navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus', params });
      callTrackEvent('Check Status Clicked');
    } else if (Number(card.policyRejected) > 0 && !(Number(card.policyAddedToVerify) > 0)) {
      navigation.navigate('DashboardNavigator', { screen: 'RejectedScreen' });
    } else {
      const { dashboardData, familyReview } = store.getState();
      if (card.type === 'GroupPolicy') callTrackEvent('Corporate_portfolio_intent');
      else {
        const counts = reviewCounts(dashboardData.data?.policyPending, familyReview.data);
        callTrackEvent('Policy_verification_initiated', counts);
      }
      openVerification();
    }
  };

  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <View style={styles.row}>
          {icons.map(
            ([key, source]) =>
              card.sourceList?.includes(key) && (
                <SvgImage key={key} source={{ uri: sourceDisc(source, 20) }} style={styles.icon} />
              ),
          )}
          {card.type === 'GroupPolicy' && (
            <SvgImage source={{ uri: sourceDisc('corporate', 20) }} style={styles.icon} />
          )}
          <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.title}>
            {title}
          </TextComponent>
        </View>
        {text && (
          <TextComponent variant="DMSansMedium12" style={styles.text}>
            {text}
          </TextComponent>
        )}
      </View>
      <Touchable hitSlop={8} onPress={button === 'Add Manually' ? addManually : goOn} style={styles.button}>
        <TextComponent variant="DMSansSemiBold12" style={styles.label}>
          {button}
        </TextComponent>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: 55, marginHorizontal: 16 },
  activeDot: { width: 16, height: 6 },
  dot: { backgroundColor: ink.text },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: SIZES.width - 32,
    minHeight: 72,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#0F1B57',
  },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, color: ink.onDark },
  text: { color: '#B7C9FF' },
  button: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 16, backgroundColor: '#8BE779' },
  label: { color: ink.text },
});
