import type { CreditReport, CreditScoreReport, CreditUser } from '../../src/api/types/creditScore';
import { day } from '../days';
import { Refusal } from '../http';
import type { Account } from '../state';
import { refusals, specialPans } from './refusals';
import { goodReport, mayRefresh, poorReport, refreshed } from './reports';

const nobody: CreditUser = { pan: '', mobileNumber: '', consentCreditReportFetch: false };
const noReport: CreditReport = {
  creditScore: '',
  creditScoreComment: '',
  generationDate: '',
  creditReportLink: '',
  activeAccounts: null,
  inActiveAccounts: null,
};

/** The person's report. A person without one gets an empty report: the app would show a refusal at every visit. */
export function reportOf({ creditReport }: Account): CreditScoreReport {
  const { userData, creditData } = creditReport ?? { userData: nobody, creditData: noReport };
  const enableRefreshButton = !!creditData?.creditScore && mayRefresh(creditData);
  return { userData, creditData, enableRefreshButton };
}

const keep = (account: Account, changes: Partial<CreditScoreReport>) => {
  account.creditReport = { ...reportOf(account), ...changes };
};

export function refresh(account: Account) {
  const { creditData, enableRefreshButton } = reportOf(account);
  if (creditData && enableRefreshButton) keep(account, { creditData: refreshed(creditData) });
}

/** The one-time password goes to the given number, or else to the person's own. */
export function askFor(account: Account, userData: CreditUser) {
  if (!userData.consentCreditReportFetch) throw new Refusal(400, 'The bureau needs your consent.');
  keep(account, { userData });
  return userData.mobileNumber || account.mobileNumber;
}

/** The same PAN has the same history each time. An odd number stands for a poor one. */
const historyOf = (pan: string) => (Number(pan.at(-2)) % 2 ? poorReport() : goodReport());

export function fetchReport(account: Account) {
  const { pan, mobileNumber } = reportOf(account).userData ?? nobody;
  const name = pan.toUpperCase();
  if (name === specialPans.needsNumber && !mobileNumber) throw new Refusal(400, refusals.noNumber);
  if (name === specialPans.hasNoHistory) throw new Refusal(400, refusals.noHistory);
  keep(account, { creditData: { ...historyOf(name), generationDate: day(0) } });
}
