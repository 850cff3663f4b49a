import { useNavigation } from '@react-navigation/native';
import type { Policy } from '@/api/types/policies';
import { policyFigures } from '@/common/rules/figures';
import { useAppSelector } from '@/store';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { InsuredMembersDetails } from '@/ui/InsuredMembersDetails';
import { pencil } from '@/ui/icons/kit';
import { ListedPolicyCard } from './ListedPolicyCard';
import { type ListOwner, useOpenPolicy } from './useOpenPolicy';

const Pencil = drawing(pencil(COLORS.buttonBlueLightText));

interface CardProps {
  policy: Policy;
  owner: ListOwner;
  /** Without buttons. */
  isShort?: boolean;
}

/** The card of a listed policy, with a button to edit the policy. */
export function Card({ policy, owner, isShort = false }: CardProps) {
  const navigation = useNavigation();
  const openPolicy = useOpenPolicy(owner);
  const logo = useAppSelector(
    ({ dashboardData }) =>
      dashboardData.data?.aggregationSummary?.categoryWiseYearlyPremium?.find(
        ({ category }) => category === policy.categoryName,
      )?.logo,
  );
  const { cover, premium, term } = policyFigures(policy, policy.categoryName);
  const view = () => openPolicy(policy, { isButton: true });
  const edit = () => {
    const { policyId, categoryId = '', subCategoryId = '', insurerId = '' } = policy;
    navigation.navigate('AddPolicy', {
      screen: 'PolicyViewRouter',
      params: {
        ...{ policyId, categoryId, subCategoryId, insurerId },
        displayType: 'edit',
        landingType: 'normal',
        familyMemberId: owner.familyMemberId,
      },
    });
  };

  return (
    <ListedPolicyCard
      policy={policy}
      logo={logo}
      figures={[cover, premium, ['Policy Term', term]]}
      isShort={isShort}
      onPress={() => openPolicy(policy)}
      onView={view}
    >
      <ThemeButton title="View" size="m" variant="green-light" onPress={view} />
      <ThemeButton title="Edit" size="m" variant="blue-light" SvgIcon={Pencil} onPress={edit} />
      <InsuredMembersDetails policyDetails={policy} />
    </ListedPolicyCard>
  );
}
