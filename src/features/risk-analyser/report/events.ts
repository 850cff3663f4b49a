/*
 * Reports to analytics what a risk report contains and which recommendation the user continues
 * with. The figures of all covers are flattened into one event, with the kind of cover as a prefix
 * of each attribute name.
 */
import type { CalculatorReport, CoverResponse } from '@/common/records/riskCalculator';
import { callTrackEvent } from '@/platform/analytics';
import { logClick } from '@/platform/events';
import { coverAttributes } from '../questions/events';

/**
 * The keys become the prefixes of the attribute names, as in `CI_risk_grade`, so renaming one
 * renames its attributes in the analytics.
 */
const kinds = {
  Term: 'termCoverResponse',
  Health: 'healthCoverResponse',
  CI: 'criticalIllnessCoverResponse',
  Home: 'homeCoverResponse',
  Home_content: 'homeContentCoverResponse',
} as const;

/**
 * The percentage is compared with null, so a real 0 is sent as '0%' and not as '-'. The texts use
 * `||`, so an empty one becomes '-' too. A missing cover still yields all six attributes, with
 * `gen_status` false.
 */
const coverFigures = (name: string, cover: CoverResponse | null | undefined) => ({
  [`${name}_existing_coverage%`]: cover?.coveragePercent == null ? '-' : `${cover.coveragePercent}%`,
  [`${name}_gen_status`]: !!cover,
  [`${name}_existing_coverage`]: cover?.existingCoverageString || '-',
  [`${name}_Coverage_shortfall`]: cover?.extraCoverageRequiredString || '-',
  [`${name}_increase_reco`]: cover?.recommendedCoverageString || '-',
  [`${name}_risk_grade`]: cover?.riskLevel || '-',
});

export function logReport(report: CalculatorReport) {
  callTrackEvent('Nivo_Report', {
    Global_gen_status: true,
    Global_gen_grade: report.riskLevel || '-',
    ...Object.assign({}, ...Object.entries(kinds).map(([name, key]) => coverFigures(name, report[key]))),
  });
}

export const SHORT_REPORT = 'Onboarding_Nivo_coverageneededreport';

/** The recommendation that the user goes on with. */
export function logContinue(report: CalculatorReport | null | undefined) {
  // The empty object lets a missing report or term cover pass; the sentence then has dashes for
  // amount and reason.
  const { recommendedCoverageString: amount, recommendationMessage: reason } = report?.termCoverResponse ?? {};
  const term = `Term Insurance, coverage amount:  ${amount || '-'}, ${reason || '-'},`;
  logClick('Continue', SHORT_REPORT, term);
  // The order matters: `coverAttributes` comes after the dashes and replaces those it has a value
  // for, while the keys below it can't be overwritten by it. The needed amounts have no dash as a
  // fallback and stay undefined when a cover is missing.
  callTrackEvent('VariantB_Onb_Nivo_suggested', {
    Dependent_family_spread: '-',
    health_condition: '-',
    monthly_expense: '-',
    homeassetvalue: '-',
    annual_income: '-',
    ...coverAttributes,
    coveragesuggested_spread: term,
    Coverage_needed_term: amount,
    Coverage_needed_health: report?.healthCoverResponse?.recommendedCoverageString,
    Coverage_needed_CI: report?.criticalIllnessCoverResponse?.recommendedCoverageString,
    Coverage_needed_HCI: report?.homeContentCoverResponse?.recommendedCoverageString,
  });
}
