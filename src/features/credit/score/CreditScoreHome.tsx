import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from '@/navigation/back';
import { navigate, openHome } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { getCreditScoreMainAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { Accounts } from './Accounts';
import { CreditErrorScreenContent } from './CreditErrorScreenContent';
import { reportAttributes } from './events';
import { Factors } from './Factors';
import { Questions } from './Questions';
import { ScoreBox } from './ScoreBox';
import { ScorePage } from './ScorePage';

/** The report of the credit bureau that is held. Only its refresh asks the server. */
export function CreditScoreHome() {
  const { creditData, enableRefreshButton } = useAppSelector(({ creditScoreState }) => creditScoreState);
  const [isRefreshing, run] = useBusy();
  const [isScrolled, setIsScrolled] = useState(false);
  const { bottom } = useSafeAreaInsets();
  useBackPress(openHome);

  const creditScore = creditData?.creditScore;
  const logScore = useEffectEvent(() => callTrackEvent('CS_report_details', reportAttributes(creditData)));
  useEffect(() => logScore(), [creditScore]);

  const refresh = () => void run(() => getCreditScoreMainAsyncAction(true));

  const report = creditData && (
    <>
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        Check your latest credit score to see if you're in a good financial shape.
      </TextComponent>
      <ScoreBox report={creditData} isRefreshing={isRefreshing} onRefresh={enableRefreshButton ? refresh : undefined} />
      <Accounts title="Active by accounts" accounts={creditData.activeAccounts} />
      <Accounts title="Inactive" accounts={creditData.inActiveAccounts} isFaded />
      <View style={styles.section}>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          Factors affecting the credit score
        </TextComponent>
        <Factors />
      </View>
      <View>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          FAQ’s
        </TextComponent>
        <Questions />
      </View>
    </>
  );

  return (
    <ScorePage title="Credit score" goBack={openHome} alertIcon={!!creditScore} isBorderVisible={isScrolled}>
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 10)}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {creditScore ? report : <CreditErrorScreenContent type="notFound" retry={() => navigate('Pan')} />}
      </ScrollView>
    </ScorePage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 16 },
  section: { gap: 12 },
  text: { color: '#374257' },
  title: { color: ink.text },
});
