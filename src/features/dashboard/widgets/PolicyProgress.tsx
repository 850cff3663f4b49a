import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import stageFetch from '@/assets/policies/stageFetch.json';
import stageWaiting from '@/assets/policies/stageWaiting.json';
import { Animation } from '@/platform/Animation';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { ImportCard } from '../sections/ImportCard';
import { logVerification, SyncCarousel } from '../sections/SyncCarousel';
import { type SourceCard, sourceCardButton, sourceCardsOf, sourceCardText } from './sourceCards';

/** How the imports of policies are going, by the source and its account. */
export function PolicyProgress() {
  const cards = sourceCardsOf(useAppSelector(({ dashboardData }) => dashboardData.data));
  return <SyncCarousel cards={cards} renderCard={(card) => <Card card={card} />} />;
}

function Card({ card }: { card: SourceCard }) {
  const navigation = useNavigation();
  const summary = useAppSelector(({ dashboardData }) => dashboardData.data);
  const button = sourceCardButton(card, summary);
  const isFetching = card.type === 'dataFetchInProgress';

  const steps: Record<typeof button, () => void> = {
    'check status': () => {
      const params = { cameFromDashboard: true, source: card.source };
      navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus', params });
      callTrackEvent('Check Status Clicked');
    },
    'Verify policy': () => {
      logVerification();
      navigation.navigate('DashboardNavigator', { screen: 'PolicyFetched', params: { source: card.source } });
    },
    'Upload Manually': () => navigation.navigate('AddPolicy', { screen: 'Home' }),
  };

  return (
    <ImportCard
      style={styles.card}
      button={button}
      buttonColor="#FFFFFF"
      onPress={steps[button]}
      head={
        <>
          <Animation
            source={isFetching ? stageFetch : stageWaiting}
            speed={isFetching ? 1.5 : 1}
            style={styles.animation}
          />
          <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.account}>
            {card.content}
          </TextComponent>
        </>
      }
    >
      <TextComponent variant="DMSansSemiBold12" style={styles.text}>
        {sourceCardText(card)}
      </TextComponent>
    </ImportCard>
  );
}

const styles = StyleSheet.create({
  card: { width: SIZES.width - 25, backgroundColor: '#E4EBFF' },
  animation: { width: 14, height: 14 },
  account: { flexShrink: 1, color: ink.muted },
  text: { color: ink.text },
});
