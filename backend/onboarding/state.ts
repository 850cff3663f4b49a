import type { OnboardingAnswers } from '../../src/api/types/onboarding';
import type { CalculatorReport } from '../../src/api/types/riskCalculator';

export interface OnboardingState {
  onboarding: OnboardingAnswers & {
    resumePage: string;
    coachGuideFlowSync: boolean;
    gmailSkipped: boolean;
    riskReport?: CalculatorReport;
  };
}

export const onboarding = (): OnboardingState => ({
  onboarding: { resumePage: 'OTPSubmitted_Success', coachGuideFlowSync: false, gmailSkipped: false },
});
