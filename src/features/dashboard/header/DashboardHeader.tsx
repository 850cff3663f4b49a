import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import type { DueBill, UpcomingPayments } from '@/api/types/payments';
import { headerDecoration } from '@/assets/common/pictures';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { arrowRight } from '@/ui/icons/kit';
import { InsuranceCarouselDb } from '@/ui/payments/InsuranceCarouselDb';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { isNew, stateOf } from '../rules';
import type { Measures } from './measures';
import { NoPolicy } from './NoPolicy';
import { PolicyTicker, ROW } from './PolicyTicker';
import { ProfileRow } from './ProfileRow';
import { ShimmerText } from './ShimmerText';

interface DashboardHeaderProps {
  scrollY: Animated.Value;
  measures: Measures;
  premiums: UpcomingPayments['payments'];
  onPay: (bill: DueBill) => void;
  /** The status of the policy summary, until one has loaded. */
  dataStatus: DataStatus;
  retry: () => void;
}

/** Who the user is and what they hold. It stays at the top, and shrinks to the first row while the page scrolls. */
export function DashboardHeader({ scrollY, measures, premiums, onPay, dataStatus, retry }: DashboardHeaderProps) {
  const summary = useAppSelector(({ dashboardData }) => dashboardData.data);
  const isLoading = useAppSelector(({ dashboardData }) => dashboardData.isLoading);
  const content = useAppSelector((state) => state.DashboardContent.data?.content);
  const state = stateOf(summary);
  const height = scrollY.interpolate({
    inputRange: [0, measures.slimAt],
    outputRange: [measures.header, measures.slim],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View style={[styles.header, { height }]}>
      <LinearGradient colors={['#D6E2FF', '#F4F8FF']} style={styles.ground} />
      <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
      {/* Keeps taps on the shrunken header from reaching the page beneath. */}
      <View style={[styles.cover, { height: measures.slim }]} />
      <ProfileRow isEmpty={state === 'empty'} />
      {state === 'empty' ? (
        <NoPolicy isNew={isNew(summary)} isLoading={isLoading} />
      ) : (
        <>
          <View style={styles.titles}>
            <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
              Know your insurance
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.subtitle}>
              Get Empowered, Stay Truly Insured
            </TextComponent>
          </View>
          {dataStatus.hasError ? (
            <View style={styles.failure}>
              <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
            </View>
          ) : (
            <>
              <View style={styles.pill}>
                {state === 'building' ? (
                  <TextComponent variant="DMSansBold14" style={styles.building}>
                    We’re building your portfolio...
                  </TextComponent>
                ) : (
                  <Portfolio />
                )}
              </View>
              <ShimmerText>
                {state === 'building'
                  ? "We're making sure everything is right. Hang on Our AI is busy building your portfolio"
                  : content || 'It’s a good day to create your insurance portfolio'}
              </ShimmerText>
            </>
          )}
          <View style={styles.bills}>
            <InsuranceCarouselDb insuranceBills={premiums} toggleModal={onPay} />
          </View>
        </>
      )}
      <View style={styles.edge}>
        <View style={styles.grip} />
      </View>
    </Animated.View>
  );
}

function Portfolio() {
  const navigation = useNavigation();
  const open = () => navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
  return (
    <>
      <PolicyTicker />
      <Touchable hitSlop={8} onPress={open} style={styles.portfolio}>
        <TextComponent variant="DMSansBold12" style={styles.link}>
          Portfolio
        </TextComponent>
        <View style={styles.badge}>
          <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
        </View>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  // The header fills half the screen, so a finger that scrolls on it has to move the page beneath.
  header: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  cover: { position: 'absolute', top: 0, left: 0, right: 0 },
  decoration: { position: 'absolute', top: 0, right: 0, width: 140, height: 100, pointerEvents: 'none' },
  // Out of sight once the header has shrunk.
  titles: { alignItems: 'center', gap: 2, marginTop: 13, marginBottom: 8, pointerEvents: 'none' },
  title: { color: ink.text },
  subtitle: { color: ink.muted },
  failure: { height: 90 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: ROW + 2,
    marginHorizontal: 13,
    paddingLeft: 16,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: ink.onDark,
    borderRadius: 24,
    backgroundColor: '#E4ECFF',
    overflow: 'hidden',
  },
  building: { flex: 1, textAlign: 'center', color: ink.text },
  portfolio: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  link: { color: ink.brand },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: ink.onDark,
  },
  arrow: { width: 16, height: 16 },
  bills: { marginTop: 4 },
  edge: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ink.onDark,
    pointerEvents: 'none',
  },
  grip: { width: 40, height: 4, borderRadius: 2, backgroundColor: ink.text },
});
