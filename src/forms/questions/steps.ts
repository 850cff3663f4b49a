interface PolicyStep {
  id: string;
  title: string;
  continueButton?: boolean;
  /** The chosen insurer's card stands above the form. */
  hasInsurerDetail: boolean;
}

/** The steps of entering a policy by hand, whatever its category. */
export const getStep = (): PolicyStep[] => [
  { id: 'category', title: 'Choose category', hasInsurerDetail: false },
  { id: 'insurer', title: 'Select insurer', hasInsurerDetail: false },
  { id: 'basic_policy_details', title: 'Enter policy details', continueButton: true, hasInsurerDetail: true },
  { id: 'more_policy_details', title: 'Enter policy details', continueButton: true, hasInsurerDetail: true },
];
