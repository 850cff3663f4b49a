import type { NavigationProp } from '@react-navigation/native';
import type { HomeAccessKeyMember } from '@/api/types/home';

/**
 * From a member of the family to what they can see of the user's policies. Who holds the key gets to the overview, also
 * while their access is switched off.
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
