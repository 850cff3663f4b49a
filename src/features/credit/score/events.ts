import type { CreditReport } from '@/api/types/creditScore';

/** The attributes of all events about a credit report. */
export const reportAttributes = (report: Partial<CreditReport> | null | undefined) => ({
  CS_report_status: report?.creditScore,
  CS_account_count: report?.activeAccounts?.length ?? 0,
});
