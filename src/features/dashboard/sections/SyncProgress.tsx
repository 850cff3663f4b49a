/*
 * Derives one card per import from the dashboard data and shows them in the shared carousel. The
 * type of a card and its counts of added and rejected policies decide both its texts and what its
 * button does. Depending on these, a press leads to the status of the import, to the rejected
 * policies, to manual entry, or to the sheet that the parent opens through openVerification.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { type Source, sourceDisc } from '@/assets/common/pictures';
import type { PendingSyncCard } from '@/common/records/policies';
import { callTrackEvent } from '@/platform/analytics';
import { action, fetchFamilyData, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { syncCardsOf } from '../rules';
import { ImportCard } from './ImportCard';
import { logVerification, SyncCarousel } from './SyncCarousel';

interface SyncProgressProps {
  /** Opens the sheet in which the found policies are confirmed. */
  openVerification: () => void;
}

/** How the imports of policies are going, one card for each. */
export function SyncProgress(props: SyncProgressProps) {
  const cards = syncCardsOf(useAppSelector(({ dashboardData }) => dashboardData.data));
  // Each card becomes a component of its own, so the hooks in SyncCard run per card and not inside
  // the render callback.
  return <SyncCarousel cards={cards} renderCard={(card) => <SyncCard card={card} {...props} />} />;
}

/**
 * The order here is the order of the icons on a card, whatever the order in its sourceList. A
 * source without an entry gets no icon. The corporate icon isn't listed, as it depends on the
 * card's type.
 */
const icons: [key: string, Source][] = [
  ['Email', 'mail'],
  ['DigiLocker', 'digilocker'],
  ['ManualUpload', 'upload'],
  ['Email_Forward', 'forward'],
];

function textsOf({ type, policyAddedToVerify, policyRejected }: PendingSyncCard) {
  // A missing count becomes NaN, and NaN > 0 is false, so it is treated like zero. That's why the
  // checks below are written as > 0 or its negation and not as <= 0, which NaN would fail too.
  const added = Number(policyAddedToVerify);
  const rejected = Number(policyRejected);
  if (type === 'InProgress') return { title: 'Sync in progress...', button: 'View status' };
  if (type === 'GroupPolicy')
    return { title: 'Corporate insurance added to your portfolio', button: 'Go to portfolio' };
  if (type === 'Verify') {
    // Counts that aren't above zero drop out before joining. With 2 added and 1 rejected the text
    // is "2 policy added & 1 rejected"; with 0 added and 1 rejected it is just "1 rejected".
    const counts = [added > 0 && `${added} policy added`, rejected > 0 && `${rejected} rejected`].filter(Boolean);
    return { title: 'Sync completed', text: counts.join(' & '), button: 'Confirm policy' };
  }
  // The button's label is more than text: SyncCard compares it with 'Add Manually' to pick the
  // press handler. If the wording changes here, it has to change there too, or the press would
  // fall through to goOn.
  const isManual = type === 'ZeroSync' && !(added > 0);
  return { title: 'Sync completed', text: '0 policy added', button: isManual ? 'Add Manually' : 'Confirm policy' };
}

function SyncCard({ card, openVerification }: SyncProgressProps & { card: PendingSyncCard }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { title, text, button } = textsOf(card);

  // The family data is requested without waiting, so the form can open before it arrives. The
  // onboarding flag is set to false ahead of the navigation, so that the entry screen doesn't
  // start with a value left from before.
  const addManually = () => {
    void dispatch(fetchFamilyData());
    callTrackEvent('Add_policy_manual_initiated', {});
    dispatch(action.authAction.stateChange({ onboarding: false }));
    navigation.navigate('AddPolicy', { screen: 'ManualEntry', params: { step: '0', familyMemberId: null } });
  };
  const goOn = () => {
    // The order of the branches matters. An import in progress goes to its status even if it
    // already has rejected policies, and the check for rejections comes before the general case.
    if (card.type === 'InProgress') {
      const params = { cameFromDashboard: true, source: card.source };
      navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus', params });
      callTrackEvent('Check Status Clicked');
    } else if (Number(card.policyRejected) > 0 && !(Number(card.policyAddedToVerify) > 0)) {
      // Reached when policies were rejected and none was added, for example 0 added and 2
      // rejected. With 1 added and 2 rejected there is still something to confirm, so the last
      // branch runs.
      navigation.navigate('DashboardNavigator', { screen: 'RejectedScreen' });
    } else {
      // The counts for logVerification come from the whole store and not from this card, so the
      // event describes everything pending at the time of the press.
      if (card.type === 'GroupPolicy') callTrackEvent('Corporate_portfolio_intent');
      else logVerification();
      openVerification();
    }
  };

  return (
    <ImportCard
      style={styles.card}
      button={button}
      buttonColor="#8BE779"
      onPress={button === 'Add Manually' ? addManually : goOn}
      head={
        <>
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
        </>
      }
    >
      {text && (
        <TextComponent variant="DMSansMedium12" style={styles.text}>
          {text}
        </TextComponent>
      )}
    </ImportCard>
  );
}

const styles = StyleSheet.create({
  card: { width: SIZES.width - 32, backgroundColor: '#0F1B57' },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, color: ink.onDark },
  text: { color: '#B7C9FF' },
});
