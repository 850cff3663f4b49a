import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import type { AccessKeyParamList } from '@/navigation/params/access-key';
import { callTrackEvent, setUserAttribute } from '@/platform/analytics';
import { getClientAccessDetailsValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import type { FormHandle } from '@/ui/FormScroll';
import { pencil } from '@/ui/icons/kit';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { Member } from '../Member';
import { selectPolicies, togglePolicySelection } from '../picking/selection';
import { Top } from '../Top';
import { useIsShared, useShareable } from '../useAccess';
import { formOf, sharedIn } from './accessForm';
import { hasError, isTold, withTyped } from './contacts';
import { SharedPolicy } from './SharedPolicy';
import { SharingForm } from './SharingForm';
import { saveAccess } from './saveAccess';
import { useSave } from './useSave';

type Grantee = NonNullable<AccessKeyParamList['SelectedMembers']>['memberItem'];

interface SelectedMembersProps {
  route: { params?: AccessKeyParamList['SelectedMembers'] };
}

/** The last step of sharing with a member who has no key yet. */
export function SelectedMembers({ route }: SelectedMembersProps) {
  const navigation = useNavigation();
  const { familyMemberId, ...member } = route.params?.memberItem ?? {};
  useEffect(() => {
    if (!familyMemberId) navigation.dispatch(StackActions.popTo('AddMembers'));
  }, [familyMemberId, navigation]);
  return familyMemberId ? <GrantForm key={familyMemberId} familyId={familyMemberId} member={member} /> : null;
}

function GrantForm({ familyId, member }: { familyId: Id; member: Omit<Grantee, 'familyMemberId'> }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const selection = useAppSelector(({ accessKeyState }) => accessKeyState.selectedPolicies);
  const { reply, dataStatus, retry } = useShareable(familyId);
  const isShared = useIsShared(familyId);
  const { mobileNumber, whatsapp: whatsappNumber, email } = member;
  /** As the page shows them at first. */
  const grantee = { familyId, mobileNumber, whatsappNumber, email, isGrantAccessToPolicy: true };
  const [contacts, setContacts] = useState(formOf(grantee).contacts);
  const [sharesLater, setSharesLater] = useState(grantee.isGrantAccessToPolicy);
  const page = useRef<FormHandle>(null);
  const { isSaving, save, goBack, dialog } = useSave();

  const policies = reply?.policyDetails ?? [];
  const isChosen = ({ policyId }: AccessKeyPolicy) => selection.includes(policyId);
  const chosen = policies.filter(isChosen);

  const changeMember = () => {
    selectPolicies([]);
    navigation.navigate('AddMembers');
  };

  /** The reply also brings the new member to the overview. */
  const noteShared = async () => {
    const shared = await dispatch(getClientAccessDetailsValue());
    if (shared?.status !== 200) return;
    setUserAttribute('Policy shared with someone', !!shared.data.data?.familyDetailsList?.length);
  };

  const confirm = () => {
    const typed = withTyped(contacts);
    setContacts(typed);
    page.current?.showFirstError();
    if (reply && !hasError(typed)) {
      const form = { shared: sharedIn(policies, isChosen), contacts: typed, sharesLater };
      save(() => saveAccess({ ...grantee, familyId: reply.familyId }, form, policies).finally(() => void noteShared()));
    }
    callTrackEvent('Access_key_initated', {
      Access_frequency_selected: true,
      Access_policy_count: selection.length || '-',
      Access_notify_mode_selected: true,
      FM_name: member.name,
    });
  };

  return (
    <AboveKeyboard style={styles.page}>
      <Top>
        <PageHeader title="Policy share" isCentred onBack={goBack} />
      </Top>
      <SharingForm
        form={page}
        member={
          <Member person={member} photo={member.photoLink}>
            <Touchable aria-label="Change member" hitSlop={12} onPress={changeMember}>
              <SvgImage source={{ uri: pencil(ink.brand) }} style={styles.icon} />
            </Touchable>
          </Member>
        }
        policies={
          reply ? (
            chosen
              .filter((policy) => !isShared(policy))
              .map((policy) => (
                <SharedPolicy
                  key={policy.policyId}
                  policy={policy}
                  onRemove={() => togglePolicySelection([policy.policyId])}
                />
              ))
          ) : (
            <View style={styles.wait}>
              <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
            </View>
          )
        }
        picker={{ familyId, selection, onToggle: togglePolicySelection }}
        frequencyTitle="Notification frequency"
        contacts={contacts}
        onContacts={setContacts}
        sharesLater={sharesLater}
        onSharesLater={setSharesLater}
        isSaving={isSaving}
      />
      <BottomBar>
        <View style={styles.wide}>
          <ThemeButtonNew
            title="Confirm"
            showArrow
            disabled={!chosen.length || !isTold(contacts)}
            loading={isSaving}
            onPress={confirm}
          />
        </View>
      </BottomBar>
      {dialog}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  icon: { width: 20, height: 20 },
  wait: { height: 120 },
  wide: { flex: 1 },
});
