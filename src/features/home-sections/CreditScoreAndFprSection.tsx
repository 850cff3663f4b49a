import { StyleSheet, View } from 'react-native';
import { getPortFolioReviewDetailsApi, store, useAppDispatch, useAppSelector } from '@/store';
import { awaitCreditScore } from '@/store/actions';
import { COLORS_NEW } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { layoutEntry } from './layoutEntry';
import { ReviewCallCard } from './ReviewCallCard';
import { useHomeLoads } from './useHomeLoads';

/** The free call about the user's policies. The credit score that loads with it is for its own screens. */
export function CreditScoreAndFprSection() {
  const dispatch = useAppDispatch();
  const review = useAppSelector(({ getPortFolioReviewDetails }) => getPortFolioReviewDetails.data);

  const load = async () => {
    const state = store.getState();
    const features = layoutEntry('credit_score_and_fpr')(state)?.featureList;
    const needsScore = features?.includes('credit_score') && !state.creditScoreState.creditData?.creditScore;
    if (needsScore) await awaitCreditScore();
    if (features?.includes('fpr')) await dispatch(getPortFolioReviewDetailsApi());
  };
  // Without a score the review isn't loaded either. The stored one stays on the screen.
  useHomeLoads(() => void load().catch(() => undefined));

  if (!review?.clientEligible) return null;
  return (
    <View style={styles.section}>
      <TextComponent variant="PoppinExtraBold14" role="heading" numberOfLines={2} style={styles.title}>
        Portfolio review
      </TextComponent>
      <ReviewCallCard review={review} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 16 },
  title: { color: COLORS_NEW.black[1] },
});
