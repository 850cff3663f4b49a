import { useNavigation } from '@react-navigation/native';
import type { Policy } from '@/api/types/policies';
import { isUser } from '@/common/members';
import type { InsuranceParamList } from '@/navigation/params/portfolio';
import { logPolicy } from '@/platform/events';

/** Whose policies are listed. */
export type ListOwner = Pick<NonNullable<InsuranceParamList['Policy']>, 'familyMemberId' | 'userDetails'>;

/** Opens a listed policy. */
export function useOpenPolicy({ familyMemberId, userDetails }: ListOwner) {
  const navigation = useNavigation();
  const familyMemberLabel = userDetails?.familyMemberLabel;

  return (policy: Policy, { isButton = false } = {}) => {
    const { policyId, categoryName, subCategoryName, planName } = policy;
    if (!isButton || !isUser(familyMemberId)) {
      logPolicy({ categoryName, subCategoryName, planName, familyMemberId, familyMemberLabel });
    }
    navigation.navigate('InsuranceNavigator', {
      screen: 'PolicyDetails',
      params: { Policy: policy, policyId, categoryName, subCategoryName, familyMemberId, familyMemberLabel, planName },
    });
  };
}
