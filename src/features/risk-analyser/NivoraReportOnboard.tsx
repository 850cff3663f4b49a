import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { coveredFamily } from '@/assets/risk/report';
import type { CalculatorReport } from '@/common/records/riskCalculator';
import type { RootParamList } from '@/navigation/routes';
import { logClick, logVisit } from '@/platform/events';
import { showTryAgain, store, useAppSelector } from '@/store';
import { useGetDashboardDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SemiCircularProgressBar } from '@/ui/SemiCircularProgressBar';
import { SvgImage } from '@/ui/SvgImage';
import { useBusy } from '@/ui/useBusy';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { CategoryCards } from './report/CategoryCards';
import { logContinue, logReport, SHORT_REPORT } from './report/events';
import { Recommendations } from './report/Recommendations';
import { ReportPage } from './report/ReportPage';
import { savePage } from './signUpPage';

type Props = NativeStackScreenProps<RootParamList, 'NivoraReportOnboard'>;

/** The report at the end of the sign-up, or with `fromOB` the report that the home opens. */
export function NivoraReportOnboard(props: Props) {
  const [isFromHome] = useState(!!props.route.params?.fromOB);
  return isFromHome ? <HomeReport {...props} /> : <SignUpReport {...props} />;
}

/** The recommended covers. The sign-up doesn't know yet which policies the user has. */
function SignUpReport({ navigation }: Props) {
  const [isSaving, run] = useBusy();
  const [{ userDetails, riskCalculatorResponse }] = useState(() => store.getState().authState);
  useEffect(() => logVisit(SHORT_REPORT), []);
  useTellReport(useAppSelector(({ homeState }) => homeState.dashboardData?.calculator));

  const save = async () => {
    const isSaved = await savePage('Nivora_Report_Page');
    if (isSaved !== undefined) logContinue(riskCalculatorResponse);
    if (!isSaved) showTryAgain();
    return isSaved;
  };
  const goOn = () => run(save, { lead: (isSaved) => isSaved && navigation.navigate('LeadReport') });

  return (
    <ReportPage
      isDark={false}
      picture={<SvgImage source={{ uri: coveredFamily }} style={styles.family} />}
      buttons={<OnboardButton title="Continue" loading={isSaving} onPress={goOn} />}
    >
      <Recommendations fullName={userDetails?.fullName ?? ''} />
    </ReportPage>
  );
}

/** Logs the home's figures whenever they change. Right after a calculation the store still holds the old figures. */
function useTellReport(report: CalculatorReport | null | undefined) {
  const isCurrent = useAppSelector(({ homeState }) => homeState.lastDashboardLoaded > 0);
  useEffect(() => {
    if (report && isCurrent) logReport(report);
  }, [report, isCurrent]);
  return isCurrent;
}

const HOME_REPORT = 'HPNivoReportglobal';

/** The recommended covers beside the user's own. */
function HomeReport({ navigation }: Props) {
  useWhiteStatusIcons();
  useEffect(() => logVisit(HOME_REPORT), []);
  const [{ data, reloadStatus }, reload] = useGetDashboardDataHook();
  const report = data?.calculator ?? null;
  const isCurrent = useTellReport(report);

  const openDetails = () => {
    navigation.navigate('CalculatorNavigator', {
      screen: 'vantiroDetailReport',
      params: { CoverReportData: report, insuranceType: 'Term' },
    });
    logClick('View Detailed report', HOME_REPORT, 'NA');
  };
  const askForHelp = () => {
    navigation.navigate('LeadReport', { fromOB: true });
    logClick('Get Help from Advisor', HOME_REPORT, 'NA');
  };

  return (
    <ReportPage
      isDark
      // Without answers the risk isn't known, and nothing is shown as high.
      picture={isCurrent && report && <SemiCircularProgressBar fromOb={false} />}
      buttons={
        <>
          <OnboardButton
            title="View Detailed report"
            variant="nocover"
            width="auto"
            buttonStyle={styles.half}
            disabled={!isCurrent}
            onPress={openDetails}
          />
          <OnboardButton
            title="Get Help from Advisor"
            showArrow={false}
            width="auto"
            buttonStyle={styles.half}
            onPress={askForHelp}
          />
        </>
      }
    >
      {isCurrent ? (
        <CategoryCards report={report} />
      ) : (
        <View style={styles.coming}>
          <DataFetchingCard dataStatus={reloadStatus} retryCall={reload} loadingColor={ink.brand} />
        </View>
      )}
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  family: { width: 300, maxWidth: '100%', height: 170 },
  half: { flex: 1, gap: 4, paddingHorizontal: 0 },
  coming: { height: 120 },
});
