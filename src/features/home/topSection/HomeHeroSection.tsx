import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { backCircleXml, grain } from '@/assets/home/pictures';
import { Entering, fadeIn } from '@/ui/Entering';
import { Leaving } from '@/ui/Leaving';
import { SvgImage } from '@/ui/SvgImage';
import { Contained } from '@/ui/screenLayout';
import { OnboardingConnectorCard } from './OnboardingConnectorCard';
import { ProfileHeader } from './ProfileHeader';

/** The profile row, and under it the banner that leads to a filled portfolio. */
export function HomeHeroSection({ isOnboardingBannerVisible }: { isOnboardingBannerVisible: boolean }) {
  const [height, setHeight] = useState(0);
  return (
    <Entering from={{ ...fadeIn, translateY: -24 }}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Leaving>{isOnboardingBannerVisible && <Background key="ground" height={height} />}</Leaving>
        <View style={isOnboardingBannerVisible ? styles.profileOnBanner : styles.profile}>
          <ProfileHeader theme={isOnboardingBannerVisible ? 'dark' : 'light'} />
        </View>
        <Contained>
          <Leaving>{isOnboardingBannerVisible && <OnboardingConnectorCard key="card" />}</Leaving>
        </Contained>
      </View>
    </Entering>
  );
}

function Background({ height }: { height: number }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.background, { top: -(top || 40) }]}>
      <Entering from={{ ...fadeIn, translateY: 24 }} to={fadeIn} style={StyleSheet.absoluteFill}>
        <SvgImage source={{ uri: grain }} style={styles.grain} />
      </Entering>
      <SvgImage
        source={{ uri: backCircleXml }}
        style={[styles.circle, { height, width: (height * 229) / 300, bottom: height * -0.3 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { paddingTop: 18, paddingHorizontal: 12 },
  profileOnBanner: { paddingTop: 20, paddingHorizontal: 12 },
  background: { position: 'absolute', left: 0, right: 0, bottom: -10, opacity: 0.95, pointerEvents: 'none' },
  grain: { width: '100%', height: '100%' },
  circle: { position: 'absolute', left: 0 },
});
