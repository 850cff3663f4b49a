import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameMember } from '@/common/members';
import { leaveScreen } from '@/navigation/navigation';
import type { AccessKeyParamList } from '@/navigation/params/access-key';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { BackArrow, SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useLeadOn } from '@/ui/useLeadOn';
import { useTopSpace } from '@/ui/useTopSpace';
import { Member } from '../Member';
import { Top } from '../Top';
import { useFamily } from '../useAccess';
import { PolicyPicker } from './PolicyPicker';
import { beginSelection, togglePolicySelection } from './selection';

interface GrantAccessKeyProps {
  route: { params?: AccessKeyParamList['GrantAccessKey'] };
}

/** Which policies a member is to see. */
export function GrantAccessKey({ route }: GrantAccessKeyProps) {
  const navigation = useNavigation();
  const paddingTop = useTopSpace();
  const selection = useAppSelector(({ accessKeyState }) => accessKeyState.selectedPolicies);
  const { grantee, isNobody, status, retry } = useGrantee(route.params);
  const granteeId = grantee?.familyMemberId;
  const relation = grantee?.relation || 'NA';

  useEffect(() => (granteeId ? beginSelection() : undefined), [granteeId]);

  useLeadOn(isNobody, () => navigation.dispatch(StackActions.popTo('AddMembers')));

  const goOn = () => {
    if (!grantee) return;
    navigation.navigate('SelectedMembers', { memberItem: grantee });
    callTrackEvent('Access_key_initated', { Access_policy_count: selection.length || '-' });
  };

  return (
    <View style={styles.page}>
      <Top>
        <View style={[styles.header, { paddingTop }]}>
          <Touchable aria-label="Back" hitSlop={8} onPress={leaveScreen}>
            <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
          </Touchable>
          {grantee && (
            <View
              accessible
              role="heading"
              aria-label={`Share policies with ${grantee.name}, ${relation}`}
              style={styles.member}
            >
              <Member person={{ ...grantee, relation }} photo={grantee.photoLink} />
            </View>
          )}
        </View>
      </Top>
      {granteeId ? (
        <PolicyPicker
          key={granteeId}
          familyId={granteeId}
          selection={selection}
          onToggle={togglePolicySelection}
          onContinue={goOn}
        />
      ) : (
        <DataFetchingCard dataStatus={{ ...status, loading: !status.hasError }} retryCall={retry} />
      )}
    </View>
  );
}

/** The member of the route. A link gives only an id. The member found for that id stays, whatever later loads bring. */
function useGrantee({ memberId, memberItem }: NonNullable<AccessKeyParamList['GrantAccessKey']> = {}) {
  const { members, status, retry } = useFamily();
  const [found, setFound] = useState<(typeof members)[number]>();
  const listed = memberId ? members.find(({ familyMemberId }) => sameMember(familyMemberId, memberId)) : undefined;
  const isFound = found && sameMember(found.familyMemberId, memberId);
  if (listed && !isFound) setFound(listed);

  const grantee = memberId ? (isFound ? found : listed) : memberItem;
  const isLoaded = !memberId || (!status.loading && !status.hasError);
  return { grantee, isNobody: isLoaded && !grantee?.familyMemberId, status, retry };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  arrow: { width: 24, height: 24 },
  member: { flex: 1 },
});
