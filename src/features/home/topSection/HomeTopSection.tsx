import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/store';
import { COLORS_NEW } from '@/theme/theme';
import { Leaving } from '@/ui/Leaving';
import { Contained } from '@/ui/screenLayout';
import { useFrozen } from '@/ui/useFrozen';
import { TopFeatureSection } from '../topFeatures/TopFeatureSection';
import { HomeHeroSection } from './HomeHeroSection';

/** The blue or light block on top of the home: the profile row, the banner and the top features. */
export function HomeTopSection() {
  const { top, left, right } = useSafeAreaInsets();
  const isBannerVisible = useFrozen(useAppSelector(({ homeState }) => homeState.onboardingBannerVisible));
  const hasDefaultSection = useFrozen(
    useAppSelector(({ homeState }) => Boolean(homeState.onboardingConnectorData?.defaultSection)),
  );
  const hasSwitcher = !isBannerVisible || !hasDefaultSection;

  return (
    <View
      style={[
        styles.block,
        { paddingTop: top, paddingLeft: left, paddingRight: right },
        isBannerVisible && styles.withBanner,
        hasSwitcher && styles.rounded,
      ]}
    >
      <HomeHeroSection isOnboardingBannerVisible={isBannerVisible} />
      <Contained>
        <Leaving>
          {hasSwitcher && <TopFeatureSection key="switcher" isOnboardingBannerVisible={isBannerVisible} />}
        </Leaving>
      </Contained>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden', backgroundColor: COLORS_NEW.gray[20] },
  withBanner: { backgroundColor: COLORS_NEW.blue[6] },
  rounded: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
});
