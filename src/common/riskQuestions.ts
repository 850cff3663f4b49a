/** The explanation of a question. A single point is shown as a text, several as a list. */
export interface Explanation {
  heading: string;
  points: string[];
}

export type RiskAmount = 'annualIncome' | 'monthlyEmi' | 'monthlyExpenditure' | 'houseValue' | 'assetValue';

export interface AmountQuestion {
  /** In the message about an amount that is too small or too large. */
  label: string;
  /** In rupees, like `max`. */
  min?: number;
  max: number;
  explanation: Explanation;
}

/** The amounts that a risk report is worked out from, whichever way the user is asked for them. */
export const riskAmounts: Record<RiskAmount, AmountQuestion> = {
  annualIncome: {
    label: 'annual income',
    min: 100_000,
    max: 50_000_000,
    explanation: {
      heading: 'What does annual income mean?',
      points: [
        'This is the total income earned by an individual or a household in a year including salaries, wages, bonuses, investment returns, rental income, and other sources of income.',
      ],
    },
  },
  monthlyEmi: {
    label: 'monthly EMI',
    max: 500_000,
    explanation: {
      heading: 'What’s monthly EMI?',
      points: [
        'This is the fixed amount of money that you may be paying towards a loan each month. It includes home loan, car loan, personal loan, etc.',
      ],
    },
  },
  monthlyExpenditure: {
    label: 'monthly expenses',
    min: 1000,
    max: 500_000,
    explanation: {
      heading: 'How to calculate monthly expenses?',
      points: [
        'This is the total amount of money you would be spending in a month. It includes expenses such as housing, utility bills, groceries, etc.',
      ],
    },
  },
  houseValue: {
    label: 'value of the house',
    min: 100_000,
    max: 500_000_000,
    explanation: {
      heading: 'Value of house is determined basis the below',
      points: [
        'Several factors such as its condition, location, etc',
        'Total Property Value is calculated by multiplying super build up area to sq/ft rate of your area.',
      ],
    },
  },
  assetValue: {
    label: 'value of the home assets',
    min: 100_000,
    max: 200_000_000,
    explanation: {
      heading: 'Value of home assets is determined basis the below',
      points: [
        'Electrical & Audio Visual Equipments',
        'Jewellery & Valuables in Safe Deposit Box (Excluding Cash)',
        'Furniture & Fixtures etc.',
      ],
    },
  },
};

export const houseTypes: Record<'OWNED' | 'RENTED', Explanation> = {
  OWNED: {
    heading: 'Owned house',
    points: ['Owned house refers to the property that is fully owned by you or your family member.'],
  },
  RENTED: {
    heading: 'Rented house',
    points: ['Your rented house is the property you live in and pay a fixed amount for every month.'],
  },
};
