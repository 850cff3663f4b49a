export type RiskAnalyserRoutes = {
  NivoraLoader: undefined;
  LeadGenSuccess: undefined;
  NivoraScreen: { fromOB?: boolean } | undefined;
  NivoraMember: undefined;
  NivoraReportOnboard: { fromOB?: boolean } | undefined;
  LeadReport: { fromOB?: boolean; category?: string; description?: string; price?: string | number } | undefined;
};
