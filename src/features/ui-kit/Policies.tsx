import { useState } from 'react';
import type { Policy } from '@/api/types/policies';
import { Analysis, ButtonContainer, PolicyProgress } from '@/features/dashboard';
import { KnowPolicy } from '@/features/policy-details';
import { Card } from '@/features/portfolio';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Sample } from './Sample';

const policy: Policy = {
  policyId: 401,
  categoryName: 'Health',
  subCategoryName: 'Family floater',
  planName: 'Arogya Family Floater',
  status: 'inforce',
  paymentFrequency: 'Quaterly',
  sumInsuredFormatted: '10,00,000',
  premiumFormatted: '24,600',
  policyTerm: '1 year',
  insuredDetails: [{ name: 'Meera Iyer', relation: 'Daughter' }],
  insurerDetails: {
    name: 'Ashvattha Health',
    knowYourPolicy: '<h3>Covered</h3><p>Hospital stays of more than a day, for the whole family.</p>',
  },
};

const bare = { categoryWiseData: [], policyPending: { sourceWiseData: [] } };
const started = { categoryWiseData: [], policyPending: { sourceWiseData: [{ source: 'Email' }] } };

/** Parts around policies that no screen draws. */
export function Policies() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Sample of="Card" isWide>
        <Card policy={policy} owner={{}} />
      </Sample>
      <Sample of="KnowPolicy">
        <ThemeButton title="Know your policy" onPress={() => setIsOpen(true)} />
        {isOpen && <KnowPolicy view={{ policy, categoryName: policy.categoryName }} onClose={() => setIsOpen(false)} />}
      </Sample>
      <Sample of="ButtonContainer, without a policy and with one on its way" isWide>
        <ButtonContainer summary={bare} />
        <ButtonContainer summary={started} />
      </Sample>
      <Sample of="PolicyProgress, for who has imports" isWide>
        <PolicyProgress />
      </Sample>
      <Sample of="Analysis" isWide>
        <Analysis />
      </Sample>
    </>
  );
}
