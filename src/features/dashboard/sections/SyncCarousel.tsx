/*
 * Puts a list of import cards into a carousel that is also a step of the guided tour. It is
 * generic in the card type: the caller supplies the cards and the function that draws one. While
 * the dashboard data loads, the slides show a loader in place of their content.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { reviewCounts } from '@/common/rules/review';
import { callTrackEvent } from '@/platform/analytics';
import { store, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DotCarousel } from '@/ui/DotCarousel';
import { useCouchStep } from '@/ui/useCouchStep';
import { PolicyContainerLoader } from './PolicyContainerLoader';

/**
 * Reads the store directly and not through a hook, so it can be called from a press handler and
 * takes the counts as they stand at that moment, without subscribing a component to them.
 */
export function logVerification() {
  const { dashboardData, familyReview } = store.getState();
  const counts = reviewCounts(dashboardData.data?.policyPending, familyReview.data);
  callTrackEvent('Policy_verification_initiated', counts);
}

const renderLoader = () => (
  <View style={styles.loading}>
    <PolicyContainerLoader />
  </View>
);

interface SyncCarouselProps<Card> {
  cards: Card[];
  renderCard: (card: Card) => ReactElement;
}

/** The cards of the imports, in turn. The tour stops here. */
export function SyncCarousel<Card>({ cards, renderCard }: SyncCarouselProps<Card>) {
  const isLoading = useAppSelector(({ dashboardData }) => dashboardData.isLoading);
  // Only the drawing function changes during loading, not the data. With three cards there are
  // still three slides, so the number of slides stays as it was.
  const carousel = (
    <DotCarousel
      data={cards}
      slideWidth={SIZES.width}
      inset={16}
      pause={3000}
      activeDotStyle={styles.activeDot}
      dotStyle={styles.dot}
      renderItem={isLoading ? renderLoader : renderCard}
    />
  );
  const place = useCouchStep('verify_policy_carousel', {
    title: 'Verify policy',
    content: "Once your policies are verified, they'll be added to your insurance portfolio",
    copy: carousel,
  });
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, and the list can go from empty to filled.
  if (!cards.length) return null;
  return (
    <View ref={place} collapsable={false}>
      {carousel}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as a card, so that nothing below moves.
  loading: { justifyContent: 'center', width: SIZES.width - 32, minHeight: 72 },
  activeDot: { width: 16, height: 6 },
  dot: { backgroundColor: ink.text },
});
