import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { reviewCounts } from '@/common/rules/review';
import { callTrackEvent } from '@/platform/analytics';
import { store, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DotCarousel } from '@/ui/DotCarousel';
import { Skeleton } from '@/ui/Skeleton';
import { useCouchStep } from '@/ui/useCouchStep';

export function tellVerification() {
  const { dashboardData, familyReview } = store.getState();
  const counts = reviewCounts(dashboardData.data?.policyPending, familyReview.data);
  callTrackEvent('Policy_verification_initiated', counts);
}

interface SyncCarouselProps<Card> {
  cards: Card[];
  renderCard: (card: Card) => ReactElement;
}

/** The cards of the imports, in turn. The tour stops here. */
export function SyncCarousel<Card>({ cards, renderCard }: SyncCarouselProps<Card>) {
  const carousel = (
    <DotCarousel
      data={cards}
      slideWidth={SIZES.width}
      inset={16}
      pause={3000}
      activeDotStyle={styles.activeDot}
      dotStyle={styles.dot}
      renderItem={renderCard}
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

const styles = StyleSheet.create({
  loading: { height: 55, marginHorizontal: 16 },
  activeDot: { width: 16, height: 6 },
  dot: { backgroundColor: ink.text },
});
