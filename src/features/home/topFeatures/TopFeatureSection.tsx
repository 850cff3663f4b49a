import { StyleSheet, View } from 'react-native';
import { Entering, fadeIn } from '@/ui/Entering';
import { TopFeatureContent } from './TopFeatureContent';
import { TopFeatureStrip } from './TopFeatureStrip';

/** The six top features: their tiles, and the content of the one that is selected. */
export const TopFeatureSection = ({ isOnboardingBannerVisible }: { isOnboardingBannerVisible: boolean }) => (
  <Entering from={{}} to={fadeIn} style={[styles.frame, isOnboardingBannerVisible && styles.underBanner]}>
    <TopFeatureStrip source="bottom" />
    <View style={styles.content}>
      <TopFeatureContent />
    </View>
  </Entering>
);

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    paddingTop: 12,
    backgroundColor: '#E3E9FC',
  },
  underBanner: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  content: { paddingVertical: 16, backgroundColor: '#F4F7FF' },
});
