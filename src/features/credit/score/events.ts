import type { CreditReport } from '@/api/types/creditScore';

/** What is told of a report wherever one is looked at or asked for. */
export const reportAttributes = (report: Partial<CreditReport> | null | undefined) => ({
  CS_report_status: report?.creditScore,
  CS_account_count: report?.activeAccounts?.length ?? 0,
});
