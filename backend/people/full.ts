import { day } from '../days';
import { riskReportOf } from '../rules/risk';
import type { Account, HeldPolicy } from '../state';

const rohan = 301;
const meera = 302;
const suresh = 303;

type Start = Omit<HeldPolicy, 'state' | 'status' | 'startDate' | 'endDate'> & {
  status?: string;
  /** Days from today until the cover ends. */
  endsIn: number;
};

const policy = ({ endsIn, policyTerm = 1, ...rest }: Start): HeldPolicy => ({
  status: 'active',
  paymentFrequency: 'Yearly',
  source: 'Email',
  ...rest,
  policyTerm,
  state: 'Verified',
  startDate: day(endsIn - Number(policyTerm) * 365 + 1),
  endDate: day(endsIn),
});

/** Somebody with policies of her own and of her family, vehicles, payments and cards. */
export function withFullPortfolio(account: Account): Account {
  const ananya = { name: 'Ananya Iyer', dob: '22/06/1988', relationWithProposer: 'Self' };
  const nominee = { name: 'Rohan Iyer', dob: '03/02/1986', relationWithProposer: 'Spouse' };
  const person: Account = {
    ...account,
    userToken: `user-${account.clientId}`,
    profile: {
      mobileNumber: account.mobileNumber,
      fullName: ananya.name,
      emailAddress: 'ananya.iyer@mail.example',
      dob: ananya.dob,
      gender: 'Female',
      maritalStatus: 'Married',
      annualIncome: '10 - 15 Lakhs',
      pincode: '560038',
      city: 'Bengaluru',
      state: 'Karnataka',
      profileImageUrl: '/files/avatars/2.svg',
    },
    onboarding: {
      resumePage: 'HomePage',
      coachGuideFlowSync: true,
      gmailSkipped: false,
      insuranceCategories: ['Life/Term', 'Health', 'Motor'],
      policyCount: [6],
      policySources: ['Gmail', 'PDF'],
    },
    members: [
      {
        familyMemberId: rohan,
        name: 'Rohan Iyer',
        relation: 'Spouse',
        dob: '03/02/1986',
        photoLink: '/files/avatars/3.svg',
      },
      {
        familyMemberId: meera,
        name: 'Meera Iyer',
        relation: 'Daughter',
        dob: '17/09/2016',
        photoLink: '/files/avatars/6.svg',
      },
      {
        familyMemberId: suresh,
        name: 'Suresh Raman',
        relation: 'Father',
        dob: '30/01/1957',
        photoLink: '/files/avatars/7.svg',
      },
    ].map((member) => ({
      ...member,
      id: member.familyMemberId,
      insuredStatus: 'true',
      familyMemberLabel: `${member.relation}1`,
    })),
    policies: [
      policy({
        policyId: 401,
        policyNumber: 'NL-7745120',
        subCategoryId: 1,
        insurerId: 101,
        planName: 'Jeevan Kavach Plus',
        premium: 18_400,
        sumInsured: 15_000_000,
        policyTerm: 30,
        endsIn: 9_120,
        status: 'inforce',
        insuredDetails: [ananya],
        nomineeDetails: [nominee],
      }),
      policy({
        policyId: 402,
        policyNumber: 'AH-2209813',
        subCategoryId: 9,
        insurerId: 103,
        planName: 'Arogya Family Floater',
        premium: 27_650,
        sumInsured: 1_000_000,
        endsIn: 74,
        insuredDetails: [ananya, nominee],
        nomineeDetails: [nominee],
      }),
      policy({
        policyId: 403,
        policyNumber: 'DS-CAR-661204',
        subCategoryId: 11,
        insurerId: 104,
        planName: 'Car Comprehensive',
        premium: 15_900,
        endsIn: 19,
        vehicleRegistrationNumber: 'KA03MW7712',
        insuredDetails: [ananya],
        motor: {
          make: 'Tarka',
          model: 'Nexa Z',
          registrationNumber: 'KA03MW7712',
          planType: 'Comprehensive',
          insuredDeclaredValue: 785_000,
        },
      }),
      policy({
        policyId: 404,
        policyNumber: 'KG-BIKE-90351',
        subCategoryId: 12,
        insurerId: 105,
        planName: 'Drive Smart Bike',
        premium: 1_980,
        endsIn: -12,
        vehicleRegistrationNumber: 'KA03JE2046',
        insuredDetails: [ananya],
        motor: {
          make: 'Vayu',
          model: 'Breeze 125',
          registrationNumber: 'KA03JE2046',
          planType: 'Third Party',
          insuredDeclaredValue: 61_000,
        },
      }),
      policy({
        policyId: 405,
        policyNumber: 'DS-HOME-4410',
        subCategoryId: 14,
        insurerId: 104,
        planName: 'Griha Suraksha',
        premium: 4_250,
        sumInsured: 4_000_000,
        endsIn: 201,
        insuredDetails: [ananya],
      }),
      policy({
        policyId: 406,
        policyNumber: 'SL-3381907',
        subCategoryId: 1,
        insurerId: 102,
        planName: 'Parivar Term Shield',
        premium: 1_720,
        paymentFrequency: 'Monthly',
        sumInsured: 20_000_000,
        policyTerm: 25,
        endsIn: 7_300,
        familyMemberId: rohan,
        insuredDetails: [nominee],
      }),
      policy({
        policyId: 407,
        policyNumber: 'DS-HLT-118820',
        subCategoryId: 9,
        insurerId: 104,
        planName: 'Health Guard Gold',
        premium: 41_300,
        sumInsured: 500_000,
        endsIn: 33,
        familyMemberId: suresh,
      }),
    ],
    sources: {
      gmailDetails: [{ gmailId: 'ananya.iyer@mail.example', status: true }],
      digiLockerDetails: null,
      forwarding: [],
      whatsApp: true,
    },
    isMotorClubAccessed: true,
    vehicles: [
      {
        id: 501,
        rcNumber: 'KA03MW7712',
        make: 'Tarka',
        model: 'Nexa Z',
        vehicleType: 'FOUR_WHEELER',
        ownerName: ananya.name,
        isOwnerAssigned: true,
        isRcActive: true,
        rcRTO: 'Bengaluru East',
        pucDetails: { puccNumber: 'KA0030211190', puccExpiryDate: day(41), isPuccActive: true },
      },
      {
        id: 502,
        rcNumber: 'KA03JE2046',
        make: 'Vayu',
        model: 'Breeze 125',
        vehicleType: 'TWO_WHEELER',
        ownerName: ananya.name,
        isOwnerAssigned: true,
        isRcActive: true,
        rcRTO: 'Bengaluru East',
        pucDetails: { puccNumber: 'KA0030187342', puccExpiryDate: day(-6), isPuccActive: false },
      },
    ],
    payments: [
      {
        transactionId: 'PAY-601',
        paymentStatus: 'Success',
        amount: 1_284,
        paymentDateTime: day(-9),
        categoryName: 'Electricity',
        billerName: 'Namma Power',
        consumerNumber: '4471120981',
      },
      {
        transactionId: 'PAY-602',
        paymentStatus: 'Success',
        amount: 27_650,
        paymentDateTime: day(-291),
        categoryName: 'Insurance',
        billerName: 'Ashvattha Health',
        isInsurance: true,
        billNumber: 'AH-2209813',
      },
    ],
    cards: [
      {
        cardId: 701,
        cardName: 'Voyager Select',
        bankName: 'Kaveri Bank',
        cardType: 'Credit',
        cardColor: '#1D4E89',
        insuranceAdded: true,
        totalCoverageAmount: 5_000_000,
      },
    ],
    accessKeys: [
      {
        familyId: rohan,
        name: 'Rohan Iyer',
        relation: 'Spouse',
        status: 'Enabled',
        email: 'rohan.iyer@mail.example',
        notificationFrequency: 'Quarterly',
        notifyEmail: true,
        isGrantAccessToPolicy: true,
        familyPolicyDetailsList: [401, 402].map((policyId) => ({ policyId, status: 'Assigned' })),
      },
    ],
    sos: {
      paymentDone: true,
      sosIsSkip: false,
      emergencyContactDetails: [
        { name: 'Rohan Iyer', mobileNumber: '9845012376', primaryContact: true, status: 'Active' },
      ],
    },
  };
  person.riskReport = riskReportOf(person, {
    personalDetails: { age: 38, annualIncome: 1_400_000, monthlyEmi: 28_000, monthlyExpenditure: 60_000 },
    familyDetails: {
      self: { healthStatus: 'GOOD' },
      spouse: { healthStatus: 'GOOD' },
      daughter: [{ healthStatus: 'GOOD' }],
    },
    houseDetails: { houseType: 'OWNED', houseValue: 7_500_000, assetValue: 1_500_000 },
  });
  return person;
}
