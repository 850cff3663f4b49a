export interface SelectOption<Value = string> {
  label: string;
  value: Value;
  /** Stands behind "Other" in lists that show the most common options first. */
  other?: boolean;
}

const same = (...labels: string[]): SelectOption[] => labels.map((label) => ({ label, value: label }));

/** "Quaterly" is how the server spells and stores it. */
export const PAYMENT_FREQUENCY_OPTION: SelectOption[] = [
  ...same('Yearly', 'Half Yearly'),
  { label: 'Quarterly', value: 'Quaterly' },
  ...same('Monthly', 'Single'),
];

export const SUM_INSURED_OPTION = same('50 L', '75 L', '1 cr', '1.5 cr', '2 cr', 'Other');

export const GENDER_OPTIONS = same('Male', 'Female');

export const MARITAL_STATUS_OPTIONS: SelectOption[] = [
  ...same('Married', 'Unmarried', 'Divorced'),
  { label: 'Widow / Widower', value: 'Widow/Widower' },
];

export const POLICY_STATUS_TYPES: SelectOption[] = [
  { label: 'Inforce', value: 'inforce' },
  { label: 'Lapsed', value: 'lapsed' },
  { label: 'Surrendered', value: 'surrendered' },
  { label: 'Paid up', value: 'paid_up' },
  { label: 'Discontinued', value: 'discontinued' },
];

export const RELATION_LIST: SelectOption[] = [
  ...same('Spouse', 'Father', 'Mother', 'Son', 'Daughter', 'Mother-in-law', 'Father-in-law'),
  ...same(
    'Brother',
    'Sister',
    'Grand Father',
    'Grand Mother',
    'Grand Son',
    'Grand Daughter',
    'Brother-in-law',
    'Sister-in-law',
    'Uncle',
    'Aunt',
    'Niece',
    'Nephew',
  ).map((option) => ({ ...option, other: true })),
];

export const RELATION_TYPE_MAPPING: Record<string, string> = {
  SPOU: 'Spouse',
  FATH: 'Father',
  MOTH: 'Mother',
  SON: 'Son',
  DAUG: 'Daughter',
};

export const POLICY_STATUS_MAPPING: Record<string, string> = {
  inforce: 'Inforce',
  lapsed: 'Lapsed',
  surrendered: 'Surrendered',
  paid_up: 'Paid up',
  discontinued: 'Discontinued',
};

export const MOTOR_TYPE_MAPPING: Record<string, string> = {
  OWN_DAMAGE: 'Own Damage',
  COMPREHENSIVE: 'Comprehensive',
  THIRD_PARTY: 'Third Party',
};

export const CREDIT_SCORE_COLOR_MAPPINGS: Record<string, string> = {
  Poor: '#CF0707',
  Fair: '#E88325',
  Good: '#C1C426',
  'Very Good': '#25B708',
  Exceptional: '#0D8020',
};

export const CATEGORY_MAPPING: Record<string, string> = {
  Bike: 'Bike Insurance',
  Car: 'Car Insurance',
  Health: 'Health Insurance',
  Investment: 'Investment Plan',
  SuperTopUp: 'Super top-up',
  Term: 'Term Plan',
};

export const STATE_LIST = [
  'ANDAMAN & NICOBAR ISLANDS',
  'ANDHRA PRADESH',
  'ARUNACHAL PRADESH',
  'ASSAM',
  'BIHAR',
  'CHANDIGARH',
  'CHHATTISGARH',
  'DADRA & NAGAR HAVELI',
  'DAMAN & DIU',
  'DELHI',
  'GOA',
  'GUJARAT',
  'HARYANA',
  'HIMACHAL PRADESH',
  'JAMMU & KASHMIR',
  'JHARKHAND',
  'KARNATAKA',
  'KERALA',
  'LAKSHADWEEP',
  'MADHYA PRADESH',
  'MAHARASHTRA',
  'MANIPUR',
  'MEGHALAYA',
  'MIZORAM',
  'NAGALAND',
  'ORISSA',
  'PONDICHERRY',
  'PUNJAB',
  'RAJASTHAN',
  'SIKKIM',
  'TAMIL NADU',
  'TELANGANA',
  'TRIPURA',
  'UTTAR PRADESH',
  'UTTARAKHAND',
  'WEST BENGAL',
].map((stateName) => ({ stateName }));

/** First labels of the domains of throw-away mail services. */
export const BANNED_EMAIL_DOMAINS = [
  'mailinator',
  '10minutemail',
  'guerrillamail',
  'guerrillamailblock',
  'throwawaymail',
  'temp',
  'getnada',
  'yopmail',
  'fakemailgenerator',
  'maildrop',
  'emailondeck',
  'mytemp',
  'moakt',
  'mailnesia',
  'deadaddress',
  'spamobox',
  'tempail',
  'mintemail',
  'meltmail',
  'mailcatch',
  'owlymail',
  'tempm',
  'emailfake',
  'dispostable',
  'getairmail',
  'mail7',
];

export const BANNED_EMAIL_USERNAMES = [
  'abc',
  'test',
  'demo',
  'info',
  'example',
  'noreply',
  'admin',
  'hello',
  'contact',
  'support',
  'asdf',
  'qwer',
  'zxcv',
  'nonsense',
  'junkmail',
  'random',
  'gibberish',
  'fakeemail',
  'notreal',
  'randomchars1',
  '1234',
  'abcde',
  'qwe123',
  'aaa',
  '111',
  'zzz',
];

/** What the SOS contact set-up asks for, step by step. */
export const screenData = [
  { header: 'Emergency contact', body: 'Your emergency contacts in case of critical situations' },
  { header: 'Family Doctor', body: 'To notify your family doctor in times of need' },
  { header: 'Insurance agent', body: "Add your agent's details to seek additional support" },
  { header: 'Mechanic', body: "Your own mechanic's details in times of need" },
];

export const GRANT_ACCESS_TEXT = 'Share all future policies including renewals';
export const HOME_HEADER_TEXT = 'Calculate risk in your insurance portfolio';
export const HOME_HEADER_TEXT1 = 'Lorem ipsum dolor sit amet consectetur.';

/** In seconds: the pause between two calls of the root API while the server names no other. */
export const DEFAULT_REFRESH_TIME = 10.1;

/** The pages of the sign-up up to the form that creates the account. */
export const PAGES_BEFORE_ACCOUNT = {
  OTPSubmitted_Success: 'Achor',
  BuildPortfolio_Page: 'Achor',
  Onboarding_3_Carsousel: 'InitialCarouselScreen',
  Q1_Type_of_Insurance: 'BuildPersonalizePortfolio',
  Q2_Number_of_policy: 'BuildPersonalizePortfolio',
  Q3_Document_Source: 'BuildPersonalizePortfolio',
  Profile_Question: 'UserDetailsSignUp',
} as const;

/** The onboarding page at which the user last stopped, as the server names it, and the route that the app opens on. */
export const INITIAL_SCREEN_MAP = {
  ...PAGES_BEFORE_ACCOUNT,
  SyncSource_Page: 'NewPolicyUpload',
  RiskAnalyser_Landing_Page: 'NivoraScreen',
  RiskAnalyser_Q1: 'NivoraScreen',
  RiskAnalyser_Q2: 'NivoraScreen',
  RiskAnalyser_Q3: 'NivoraScreen',
  RiskAnalyser_Q4: 'NivoraScreen',
  RiskAnalyser_Q5: 'NivoraScreen',
  Nivora_Report_Page: 'NivoraReportOnboard',
  HotLeads_Page: 'LeadReport',
  HomePage: 'Dashboard',
} as const;
