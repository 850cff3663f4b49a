import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { enableOrDisableFamilyMember } from '@/api';
import type { AccessKeyMember } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { noPolicyAdded } from '@/assets/accessKey/pictures';
import { sameId } from '@/common/ids';
import { turns } from '@/common/turns';
import type { AccessKeyParamList } from '@/navigation/params/access-key';
import { callTrackEvent } from '@/platform/analytics';
import {
  getClientAccessDetailsActions,
  getClientAccessDetailsValue,
  isMade,
  reloadHome,
  store,
  useAppDispatch,
} from '@/store';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { AlertModal } from '@/ui/AlertModal';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import type { FormHandle } from '@/ui/FormScroll';
import { download } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { Switch } from '@/ui/Switch';
import { useBusy } from '@/ui/useBusy';
import { Member } from '../Member';
import { Notice } from '../Notice';
import { isShared } from '../picking/rules';
import { Top } from '../Top';
import { useShareable, useSharedMembers } from '../useAccess';
import { useReport } from '../useReport';
import { policiesIn, withToggled } from './accessForm';
import { hasError, isTold, withTyped } from './contacts';
import { SharedPolicy } from './SharedPolicy';
import { SharingForm } from './SharingForm';
import { saveAccess } from './saveAccess';
import { useAccessForm } from './useAccessForm';
import { openOverview, showProblem, useSave } from './useSave';

const Download = drawing(download(ink.brand));

interface DisabledMembersProps {
  route: { params?: AccessKeyParamList['DisabledMembers'] };
}

/** The access of a member who has a key: it can be changed, switched off, and switched on again. */
export const DisabledMembers = ({ route }: DisabledMembersProps) => {
  const familyId = route.params?.familyMemberId || undefined;
  return <AccessPage key={familyId} familyId={familyId} />;
};

function AccessPage({ familyId }: { familyId: Id | undefined }) {
  const navigation = useNavigation();
  const shared = useSharedMembers();
  const { reply } = useShareable(familyId);
  const { member, form, change } = useAccessForm(shared.members.find((each) => sameId(each.familyId, familyId)));
  const page = useRef<FormHandle>(null);
  const [isAsking, setIsAsking] = useState(false);
  const [isSwitching, switchAccess] = useSwitch(member);
  const [isLoadingReport, openReport] = useReport(member);
  const { isSaving, save, goBack, dialog } = useSave({ isSwitching, leave: () => openOverview(navigation) });

  const isOff = member?.status === 'Disabled';
  const { contacts, sharesLater } = form;
  const shareable = reply?.policyDetails ?? [];
  const policies = policiesIn(form, member, shareable);
  const selection = policies.map(({ policyId }) => policyId).filter((id) => form.shared[id]);
  const toggle = (ids: Id[]) => change((last) => withToggled(last, ids));

  const sendForm = () => {
    const typed = withTyped(contacts);
    change((last) => ({ ...last, contacts: typed }));
    page.current?.showFirstError();
    if (member && !hasError(typed)) {
      const isWithdrawn = member.familyPolicyDetailsList?.some(({ policyId }) => !selection.includes(policyId));
      if (isWithdrawn) callTrackEvent('Access key Revoked', { Name: member.name, Relation: member.relation });
      save(() => saveAccess(member, { ...form, contacts: typed }, shareable));
    }
    callTrackEvent('Access_key_initated', {
      Access_frequency_selected: true,
      Access_policy_count: selection.length || '-',
      Access_notify_mode_selected: true,
      FM_name: member?.name,
    });
  };

  const isWaiting = !member && (shared.status.loading || shared.status.hasError);
  return (
    <AboveKeyboard style={styles.page}>
      <Top>
        <PageHeader title="Policy share" onBack={goBack}>
          <ThemeButtonNew
            title="Report"
            variant="outline"
            size="m"
            SvgIcon={Download}
            disabled={!member}
            loading={isLoadingReport}
            onPress={openReport}
          />
        </PageHeader>
      </Top>
      {isWaiting ? (
        <DataFetchingCard dataStatus={shared.status} retryCall={shared.retry} />
      ) : !member ? (
        <Notice picture={noPolicyAdded} title="Nothing is shared" text="No policies are shared with this person.">
          <ThemeButtonNew title="See with whom you share" onPress={goBack} />
        </Notice>
      ) : (
        <SharingForm
          form={page}
          member={
            <Member person={member} photo={member.profileUrl} isOff={isOff} isWhole>
              <Switch
                label="Access"
                isOn={!isOff}
                disabled={isSwitching}
                onPress={() => (isOff ? switchAccess('Enabled') : setIsAsking(true))}
              />
            </Member>
          }
          policies={policies
            .filter(({ policyId }) => isOff || selection.includes(policyId))
            .map((policy) => (
              <SharedPolicy
                key={policy.policyId}
                policy={policy}
                isResting={isOff}
                onRemove={() => toggle([policy.policyId])}
              />
            ))}
          picker={
            !reply || shareable.some((policy) => !isShared(policy))
              ? { familyId: member.familyId, selection, onToggle: toggle }
              : undefined
          }
          frequencyTitle="Share frequency"
          contacts={contacts}
          onContacts={(next) => change((last) => ({ ...last, contacts: next }))}
          sharesLater={sharesLater}
          onSharesLater={(next) => change((last) => ({ ...last, sharesLater: next }))}
          isResting={isOff}
          isSaving={isSaving || isSwitching}
        />
      )}
      {member && !isOff && (
        <BottomBar>
          <View style={styles.wide}>
            <ThemeButtonNew
              title="Save"
              showArrow
              disabled={!selection.length || !isTold(contacts) || isSwitching}
              loading={isSaving}
              onPress={sendForm}
            />
          </View>
        </BottomBar>
      )}
      <AlertModal
        visible={isAsking}
        title={`Disable ${member?.name || 'Family Member'}’s access?`}
        description="By removing the access, this member will no longer be able to view your insurance details. This decision may have significant consequences. Are you certain you want to proceed?"
        cancelButton={{ text: 'Cancel', variant: 'outline', onPress: () => setIsAsking(false) }}
        confirmButton={{
          text: 'Yes, disable',
          onPress: () => switchAccess('Disabled', () => setIsAsking(false)),
        }}
      />
      {dialog}
    </AboveKeyboard>
  );
}

type Status = 'Enabled' | 'Disabled';

/** The switch moves only after the server has switched the access. */
function useSwitch(member: AccessKeyMember | undefined) {
  const dispatch = useAppDispatch();
  const [isBusy, run] = useBusy();

  const send = async (familyId: Id, status: Status) => {
    const reply = await enableOrDisableFamilyMember({ familyId, status });
    const held = store.getState().clientAccessDetails.data;
    if (reply.status === 200 && held) {
      // The list shows the new status at once, even if its reload fails.
      const familyDetailsList = held.data?.familyDetailsList?.map((each) =>
        sameId(each.familyId, familyId) ? { ...each, status } : each,
      );
      dispatch(getClientAccessDetailsActions.getClientAccess({ ...held, data: { familyDetailsList } }));
    }
    const isListed = async () => {
      const shared = await dispatch(getClientAccessDetailsValue());
      const list = shared?.data?.data?.familyDetailsList;
      return list?.some((each) => sameId(each.familyId, familyId) && each.status === status);
    };
    if (await isMade(reply, isListed, showProblem)) dispatch(reloadHome());
  };

  const switchTo = async (status: Status, onEnd?: () => void) => {
    if (!member) return;
    // The last choice counts, also after the user has left the page while it was sending.
    const inTurn = turns(`access ${member.familyId}`);
    await run(() => inTurn(() => send(member.familyId, status)), { show: onEnd });
  };
  return [isBusy, switchTo] as const;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  wide: { flex: 1 },
});
