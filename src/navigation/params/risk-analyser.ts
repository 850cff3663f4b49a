import type { CalculatorReport } from '@/common/records/riskCalculator';

export type RiskAnalyserRoutes = {
  NivoraLoader: undefined;
  LeadGenSuccess: undefined;
  NivoraScreen: { fromOB?: boolean } | undefined;
  NivoraMember: undefined;
  NivoraReportOnboard: { fromOB?: boolean } | undefined;
  LeadReport: { fromOB?: boolean; category?: string; description?: string; price?: string | number } | undefined;
};

/** The screen of this feature in the stack of the calculator. */
export type DetailReportScreen = {
  vantiroDetailReport:
    | {
        /** `calculator` of the home model. */
        CoverReportData: CalculatorReport | null;
        /** The category to begin with; the first without it. */
        insuranceType?: 'Term' | 'Health' | 'Home_content' | 'Home' | 'Motor' | 'Critical_illness';
      }
    | undefined;
};
