import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { CalculatorReport } from '@/common/records/riskCalculator';
import { openHome } from '@/navigation/navigation';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { callFirebaseEvent, callTrackEvent } from '@/platform/analytics';
import { useGetDashboardDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { type CoverType, coversOf } from '@/ui/covers';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { ProgressBar } from '@/ui/ProgressBar';
import { Ground } from '../chrome/Ground';
import { CoverRow } from './CoverRow';

const loggedCovers = {
  term: 'termCoverResponse',
  health: 'healthCoverResponse',
  home: 'homeCoverResponse',
  home_content: 'homeContentCoverResponse',
  critical_illness: 'criticalIllnessCoverResponse',
} as const;

function logReport(report: CalculatorReport | null | undefined) {
  const figures = Object.fromEntries(
    Object.entries(loggedCovers).flatMap(([name, key]) => [
      [`RA_${name}_report_recommended`, report?.[key]?.recommendedCoverage],
      [`RA_${name}_report_existing`, report?.[key]?.existingCoverage],
      [`RA_${name}_report_increase`, report?.[key]?.extraCoverageRequired],
    ]),
  );
  callTrackEvent('RA_report', figures);
  void callFirebaseEvent('nivora_explored', figures);
}

/** The result of the calculator. */
export function VantiroReport({ navigation }: NativeStackScreenProps<CalculatorParamList, 'vantiroReport'>) {
  const [{ data, lastLoaded, reloadStatus }, retry] = useGetDashboardDataHook();
  const [openType, setOpenType] = useState<CoverType>();
  const page = useRef<ScrollViewInstance>(null);
  const report = data?.calculator;
  // Right after a calculation the store still holds the old figures.
  const isCurrent = lastLoaded > 0;

  useEffect(() => {
    if (isCurrent) logReport(report);
  }, [isCurrent, report]);
  useFocusEffect(useCallback(() => page.current?.scrollTo({ y: 0, animated: true }), []));

  const openDetails = (insuranceType?: CoverType) =>
    navigation.navigate('vantiroDetailReport', { CoverReportData: report, insuranceType });

  return (
    <Ground isLit>
      <PageHeader title="Nivora Report" color={ink.onDark} onBack={openHome} />
      {isCurrent ? (
        <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.ring}>
            <ProgressBar percentage={report?.overallCoveragePercent} />
          </View>
          <View style={styles.rows}>
            {coversOf(report).map(({ kind, cover }) => (
              <CoverRow
                key={kind.type}
                kind={kind}
                cover={cover}
                isOpen={kind.type === openType}
                onToggle={() => setOpenType(kind.type === openType ? undefined : kind.type)}
                onDetails={() => openDetails(kind.type)}
              />
            ))}
          </View>
          <ThemeButton title="Check detailed report" size="l" onPress={() => openDetails()} />
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={reloadStatus} retryCall={retry} textColor={ink.onDark} />
      )}
    </Ground>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  ring: { alignItems: 'center' },
  rows: { borderRadius: 16, backgroundColor: 'rgba(255, 255, 255, 0.06)' },
});
