import type { NavigationProp } from '@react-navigation/native';
import type { HomeAccessKeyMember } from '@/api/types/home';

/**
 * Opens what a family member can see of the user's policies. For a member with an access key that is the overview, also
 * while the access is switched off.
 */
export function openAccess(
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>,
  item: HomeAccessKeyMember,
) {
  const { familyId, profileUrl, status, accessKeyShared } = item;
  if (accessKeyShared) {
    navigation.navigate('AccessKey', { screen: 'LandingPageAccessKey' });
  } else if (status === 'Disabled') {
    navigation.navigate('AccessKey', {
      screen: 'DisabledMembers',
      params: { familyPolicyDetails: item, familyMemberId: familyId },
    });
  } else {
    const memberItem = { ...item, photoLink: profileUrl, familyMemberId: familyId };
    navigation.navigate('AccessKey', { screen: 'GrantAccessKey', params: { memberItem } });
  }
}
