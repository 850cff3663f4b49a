import { dayStart } from '@/common/clock';
import {
  GENDER_OPTIONS,
  MARITAL_STATUS_OPTIONS,
  PAYMENT_FREQUENCY_OPTION,
  POLICY_STATUS_TYPES,
  RELATION_LIST,
} from '@/common/constants';
import { today } from '@/common/rules/dates';
import { choices, years } from './options';
import type { PolicyQuestion } from './question';

type Entry = Partial<PolicyQuestion> & Pick<PolicyQuestion, 'label' | 'valueType'>;

const text = { valueType: 'string', inputType: 'string' };
const anyText = { valueType: 'string', inputType: 'address' };
const fullName = { valueType: 'fullName', inputType: 'string' };
const number = { valueType: 'number', inputType: 'number' };
const amount = { ...number, displayFormatType: 'LOCAL_NUMBER' };
const date = { valueType: 'date', inputType: 'option', componentType: 'DateInputComponent' };
const choice = { valueType: 'option', inputType: 'option', componentType: 'SelectInputComponent' };
const chips = { valueType: 'select', inputType: 'select', componentType: 'SelectNewSumInsuredField' };

const insured = { nestedArray: 'insuredDetails', arrayItemIndex: 0 };
const nominee = (name: string) => ({
  nestedArray: 'nomineeDetails',
  arrayItemIndex: 0,
  errorKeyName: `nomineeDetails.${name}`,
});
const motor = { nestedObject: 'motor' };

const MOST_COVER = 999999999;
const MOST_PREMIUM = 9999999;

const complete = <Key extends string>(entries: Record<Key, Entry>) =>
  Object.fromEntries(
    Object.entries<Entry>(entries).map(([key, entry]) => [
      key,
      { name: key, errorLabel: entry.label, componentType: 'TextInputComponet', validations: {}, ...entry },
    ]),
  ) as Record<Key, PolicyQuestion>;

function buildDictionary() {
  const policyNumber = {
    ...anyText,
    name: 'policyNumber',
    errorLabel: 'Policy Number',
    validations: { minLength: 5, maxLength: 35, textTransform: 'uppercase', allowedSpace: false },
    eventKey: 'Policy_number',
    fieldName: 'Policy number',
  };
  const cover = { maxNumber: MOST_COVER, allowedDecimal: false };
  const premium = { maxNumber: MOST_PREMIUM, allowedDecimal: true };
  const frequency = {
    name: 'paymentFrequency',
    validations: { option: PAYMENT_FREQUENCY_OPTION },
    eventKey: 'Policy_payment_frequency',
    selectValueMapperType: 'PAYMENT_FREQUENCY',
  };

  return complete({
    policyNumber: { ...policyNumber, label: 'Policy Number' },
    newpolicyNumber: { ...policyNumber, label: 'Enter policy number' },
    planName: {
      ...choice,
      label: 'plan name',
      errorLabel: 'Plan name',
      validations: { option: [] },
      eventKey: 'Policy_plan_name',
      fieldName: 'Plan name',
      hasSearch: true,
    },
    status: {
      ...choice,
      label: 'Policy status',
      validations: { option: POLICY_STATUS_TYPES },
      eventKey: 'Policy_status',
      selectValueMapperType: 'POLICY_STATUS_MAPPING',
    },
    insuredDeclaredValueNew: {
      ...chips,
      name: 'coverType',
      label: 'Policy type',
      eventKey: 'Policy_SI',
      fieldName: 'Policy type',
      displayFormatType: 'LOCAL_NUMBER',
    },

    startDate: { ...date, label: 'Policy Start Date', eventKey: 'Policy_start_date' },
    startDateNew: {
      ...date,
      name: 'startDate',
      label: 'Choose Date',
      errorLabel: 'Policy Start Date',
      componentType: 'DateNewInputComponent',
      eventKey: 'Policy_start_date',
      fieldName: 'Policy start date',
    },
    endDate: { ...date, label: 'Policy End Date' },
    maturityDate: { ...date, label: 'Policy Maturity Date' },

    policyTerm: {
      ...choice,
      label: 'Policy Term',
      validations: { option: years(40) },
      eventKey: 'Policy_term',
      displayFormatType: 'LOCAL_NUMBER',
    },
    policyNewTerm: {
      ...number,
      name: 'policyTerm',
      label: 'Enter policy term',
      errorLabel: 'Policy Term',
      validations: { minNumber: 1, maxNumber: 99 },
      eventKey: 'Policy_term',
      fieldName: 'Policy term (years)',
    },
    policyNewTermMotor: {
      ...chips,
      name: 'policyTerm',
      label: 'Policy term',
      errorLabel: 'Policy Term',
      validations: { minNumber: 1, maxNumber: 30 },
      eventKey: 'Policy_term',
      fieldName: 'Policy term',
    },
    paymentTerm: {
      ...choice,
      label: 'Payment Term',
      validations: { option: years(40) },
      eventKey: 'Policy_payment_term',
    },
    paymentNewTerm: {
      ...number,
      name: 'paymentTerm',
      label: 'Enter premium payment term',
      errorLabel: 'Payment Term',
      validations: { minNumber: 1, maxNumber: 99 },
      eventKey: 'Policy_payment_term',
      fieldName: 'Premium paying term (years)',
    },
    minPaymentTerm: {
      ...choice,
      name: 'paymentTerm',
      label: 'Minimum Premium Paying Term',
      validations: { option: years(99) },
    },

    sumInsured: {
      ...amount,
      label: 'Sum Assured (₹)',
      errorLabel: 'Sum Assured',
      validations: cover,
      eventKey: 'Policy_SI',
    },
    sumInsuredNew: {
      ...chips,
      name: 'sumInsured',
      label: 'Sum Assured (₹)',
      errorLabel: 'Sum Insured',
      validations: cover,
      eventKey: 'Policy_SI',
      fieldName: 'Sum insured (₹)',
      displayFormatType: 'LOCAL_NUMBER',
    },
    sumAssuredNew: {
      ...chips,
      name: 'sumInsured',
      label: 'Sum Assured (₹)',
      errorLabel: 'Sum Assured',
      validations: cover,
      eventKey: 'Policy_SI',
      fieldName: 'Sum Assured (₹)',
      displayFormatType: 'LOCAL_NUMBER',
    },
    topUpSumAssured: {
      ...amount,
      label: 'Top Up Sum Assured (₹)',
      errorLabel: 'Top Up Sum Assured',
      validations: cover,
    },
    addonOpted: { ...amount, label: 'Add ons Cover' },
    guaranteedIncomeInstallment: { ...amount, label: 'Guaranteed Income Installment' },
    guaranteedIncomeMaturity: { ...amount, label: 'Guaranteed Income Maturity' },
    bonus: { ...amount, label: 'Bonus' },

    premium: {
      ...amount,
      label: 'Premium Amount (₹)',
      errorLabel: 'Premium Amount',
      validations: premium,
      eventKey: 'Policy_premium_amount',
      fieldName: 'Premium (₹)',
    },
    premiumNew: {
      ...amount,
      name: 'premium',
      label: 'Enter premium',
      errorLabel: 'Premium Amount',
      validations: premium,
      eventKey: 'Policy_premium_amount',
      fieldName: 'Premium (₹)',
    },
    totalPremium: {
      ...amount,
      name: 'premium',
      label: 'Net Premium payable (₹)',
      errorLabel: 'Net Premium payable',
      validations: { allowedDecimal: true },
    },
    grossPremium: { ...amount, label: 'Gross Premium', validations: premium },
    addonPremium: { ...amount, label: 'Add ons Premium', validations: premium },
    tax: { ...amount, label: 'GST (₹)', errorLabel: 'GST', validations: premium },

    paymentFrequency: { ...choice, ...frequency, label: 'Payment Frequency' },
    paymentNewFrequency: {
      ...chips,
      ...frequency,
      componentType: 'paymentNewFrequency',
      label: 'Premium payment frequency',
      fieldName: 'Premium payment frequency',
    },
    paymentMode: {
      ...choice,
      label: 'Payment Mode',
      validations: { option: choices('Net Banking', 'EMI', 'Card', 'UPI', 'NEFT', 'Wallet', 'Cash') },
    },

    mobile: {
      label: 'Mobile Number',
      valueType: 'mobileNumber',
      inputType: 'number',
      validations: { minLength: 10, maxLength: 10, allowedDecimal: false },
    },
    emailId: {
      label: 'Email Address',
      valueType: 'email',
      inputType: 'email',
      validations: { minLength: 6, maxLength: 55 },
    },
    addressLine1: { ...anyText, label: 'Primary Address' },
    pinCode: {
      label: 'Pincode',
      valueType: 'pincode',
      inputType: 'number',
      validations: { minLength: 6, maxLength: 6, allowedDecimal: false },
    },
    city: { ...text, label: 'City' },
    state: { ...text, label: 'State' },

    insuredName: { ...fullName, ...insured, name: 'name', label: 'Full Name', eventKey: 'Policyholder_name' },
    insuredDob: { ...date, ...insured, name: 'dob', label: 'Date of Birth', eventKey: 'Policyholder_DOB' },
    insuredGender: {
      ...choice,
      ...insured,
      name: 'gender',
      label: 'Gender',
      validations: { option: GENDER_OPTIONS },
      selectValueMapperType: 'GENDER_MAPPING',
    },
    insuredOccupation: {
      ...text,
      ...insured,
      name: 'occupation',
      label: 'Occupation',
      validations: { minLength: 3, maxLength: 60 },
    },
    insuredMaritalStatus: {
      ...choice,
      ...insured,
      name: 'maritalStatus',
      label: 'Marital Status',
      validations: { option: MARITAL_STATUS_OPTIONS },
    },
    hasInsuredMember: {
      label: 'Insured Member',
      valueType: 'option',
      componentType: 'SelectInputComponent',
      validations: { option: [{ label: 'Has', value: 1 }] },
    },
    policyHolder: { ...text, label: 'Policyholder', readonly: true },
    insuredMembers: { ...text, label: 'Insured member', readonly: true },
    insuredMembersNew: {
      ...text,
      name: 'insuredMembers',
      label: 'Insured member',
      componentType: 'SelectPolicyHolderField',
      readonly: false,
    },

    nomineeName: { ...fullName, ...nominee('name'), name: 'name', label: 'Nominee Name' },
    nomineeRelation: {
      ...choice,
      ...nominee('relation'),
      name: 'relationWithProposer',
      label: 'Relationship with Insured',
      errorLabel: 'Relationship',
      validations: { option: RELATION_LIST },
      selectValueMapperType: 'RELATION_MAPPING',
    },
    nomineeDob: { ...date, ...nominee('dob'), name: 'dob', label: 'Nominee DOB', validations: { maxDate: today() } },
    nomineeShare: {
      ...number,
      ...nominee('share'),
      name: 'share',
      label: 'Nominee Share %',
      validations: { minNumber: 0, maxNumber: 100 },
    },
    addButton: {
      ...choice,
      label: 'Add',
      errorLabel: 'addButton',
      componentType: 'ADD_ELEMENT_COMPONENT',
      validations: { isNotMandatory: true },
    },

    registrationNumber: {
      ...motor,
      label: 'Vehicle Number',
      valueType: 'registrationNumber',
      inputType: 'alphaNumeric',
      validations: { minLength: 3, maxLength: 10, textTransform: 'uppercase', allowedSpace: false },
      eventKey: 'Policy_vehicle_no',
      fieldName: 'Vehicle number',
    },
    make: { ...anyText, ...motor, label: 'Make' },
    model: { ...anyText, ...motor, label: 'Model' },
    typeOfBody: { ...anyText, ...motor, label: 'Type of Body' },
    engineNumber: { ...anyText, ...motor, label: 'Engine Number', validations: { allowedSpace: false } },
    chassisNumber: { ...anyText, ...motor, label: 'Chasis Number', validations: { allowedSpace: false } },
    yearOfManufacturing: {
      ...number,
      ...motor,
      label: 'Year of Manufacturing',
      validations: { minLength: 4, maxLength: 4, allowedDecimal: false },
    },
    dateOfRegistration: { ...date, ...motor, label: 'Date of Registration', validations: { maxDate: today() } },
    fuelType: { ...text, ...motor, label: 'Fuel Type' },
    insuredDeclaredValue: {
      ...amount,
      ...motor,
      label: 'Insured Declared Value (IDV)',
      validations: { maxNumber: 30000000, allowedDecimal: false },
      eventKey: 'Policy_IDV',
      fieldName: 'IDV - Insured declared value  (₹)',
    },
    ncbDiscount: {
      ...choice,
      ...motor,
      label: 'No Claim Bonus Discount',
      validations: { option: ['0', '20', '25', '35', '45', '50'].map((value) => ({ label: `${value}%`, value })) },
      selectValueMapperType: 'LABEL_SELECTOR',
    },
    ncbValue: { ...amount, ...motor, label: 'No Claim Bonus' },

    name: {
      ...fullName,
      label: 'Policyholder Name',
      validations: { minLength: 3, maxLength: 50 },
      eventKey: 'Policyholder_name',
      selectValueMapperType: 'LABEL_SELECTOR',
    },
    dob: { ...date, label: 'Date of Birth', eventKey: 'Policyholder_DOB' },
    gender: {
      ...choice,
      label: 'Gender',
      validations: { option: GENDER_OPTIONS },
      selectValueMapperType: 'GENDER_MAPPING',
    },
    occupation: { ...text, label: 'Occupation', validations: { minLength: 3, maxLength: 60 } },
    panNumber: {
      label: 'PAN No',
      valueType: 'panNumber',
      inputType: 'alphaNumeric',
      validations: { textTransform: 'uppercase', minLength: 10, maxLength: 10, allowedSpace: false },
    },
    aadhaar: {
      ...number,
      label: 'AADHAAR No',
      validations: { textTransform: 'uppercase', minLength: 12, maxLength: 12, allowedDecimal: false },
    },
    salary: { ...number, label: 'Salary', validations: { allowedDecimal: false } },
    eiaNumber: { ...number, label: 'eIA Number' },
    fatherName: { ...fullName, label: "Father's Name" },
    motherName: { ...fullName, label: "Mother's Name" },
    typeOfPolicy: { ...text, label: 'Type of Policy' },
    productName: { ...anyText, label: 'Product Name' },
    uin: { ...text, label: 'Plan UIN' },
    coverType: { ...text, label: 'Cover Type' },
    gracePeriod: { ...choice, label: 'Grace Period', validations: { option: [] } },
    basicCover: { ...amount, label: 'Basic Cover (₹)', errorLabel: 'Basic Cover', validations: cover },
    riderName: { ...anyText, label: 'Rider Name' },
    riderUin: { ...text, label: 'Rider UIN' },
    cess: { ...amount, label: 'Cess (₹)', errorLabel: 'Cess', validations: { allowedDecimal: true } },
    modelPremium: { ...amount, label: 'Model Premium', validations: premium },
    premiumDueDate: { ...date, label: 'Premium Due Date', validations: { minDate: today() } },
    commenceDate: { ...date, name: 'startDate', label: 'Commencement Date', eventKey: 'Policy_start_date' },
    paymentType: { ...text, label: 'Payment Type' },
    paymentDate: { ...date, label: 'Payment Date' },
    paymentReceiptNo: {
      label: 'Receipt Number',
      valueType: 'string',
      inputType: 'alphaNumeric',
      validations: { allowedSpace: false },
    },
    nomineeAge: {
      ...choice,
      ...nominee('age'),
      name: 'age',
      label: 'Nominee Age',
      valueType: 'number',
      validations: { option: [] },
    },
  });
}

export type QuestionKey = keyof ReturnType<typeof buildDictionary>;

let dictionary: Record<QuestionKey, PolicyQuestion> | undefined;
/** Some answers may not lie after today, or before. */
let builtOn = 0;

/** All forms share these records. Change only the copies that `copyQuestion` gives. */
export function policyQuestionFields() {
  const day = dayStart();
  if (!dictionary || builtOn !== day) {
    dictionary = buildDictionary();
    builtOn = day;
  }
  return dictionary;
}

/** A copy of a question for one form. `validations` among the changes are added to those of the record. */
export function copyQuestion(key: QuestionKey, changes: Partial<PolicyQuestion> = {}): PolicyQuestion {
  const entry = policyQuestionFields()[key];
  return { ...entry, ...changes, validations: { ...entry.validations, ...changes.validations } };
}
