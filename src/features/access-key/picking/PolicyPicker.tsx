import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { getAllMemberIconXML, noPolicyAdded, sharingComplete } from '@/assets/accessKey/pictures';
import { sameMember } from '@/common/members';
import { shortName } from '@/common/rules/texts';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PersonStrip } from '@/ui/PersonStrip';
import { Switch } from '@/ui/Switch';
import { outlined, Tabs } from '@/ui/Tabs';
import { TextComponent } from '@/ui/TextComponent';
import { Notice } from '../Notice';
import { useFamily, useIsShared, useShareable } from '../useAccess';
import { PolicyRow } from './PolicyRow';
import { ALL, type Chip, chipsOf, type Owner, policiesOf, rowsOf, shownOf } from './rules';
import { SelectionBar } from './SelectionBar';

const everybody = getAllMemberIconXML();

interface PolicyPickerProps {
  /** The member who is going to see the policies. */
  familyId: Id;
  selection: readonly Id[];
  /** The ids to select, or to deselect if they are selected. */
  onToggle: (ids: Id[]) => void;
  /** With it, a bar at the foot counts the selection and leads on. */
  onContinue?: () => void;
}

/** The policies of the whole family, to choose from for one member. */
export function PolicyPicker({ familyId, selection, onToggle, onContinue }: PolicyPickerProps) {
  const navigation = useNavigation();
  const shareable = useShareable(familyId);
  const family = useFamily();
  const [owner, setOwner] = useState<Owner>(ALL);
  const [kind, setKind] = useState<Chip['id']>(ALL);
  const [isActive, setIsActive] = useState(true);

  const isShared = useIsShared(familyId);
  const isHidden = (policy: AccessKeyPolicy) => isShared(policy) && selection.includes(policy.policyId);
  const policies = shareable.reply?.policyDetails;
  const chips = useChips(policies, owner, isHidden);
  const loading = [shareable.dataStatus, family.status].some((status) => status.loading);
  if (!shareable.reply || (!family.user && !family.members.length)) {
    const retry = () => {
      if (!shareable.reply) shareable.retry();
      family.retry();
    };
    return (
      <View style={styles.wait}>
        <DataFetchingCard dataStatus={{ loading, hasError: !loading }} retryCall={retry} />
      </View>
    );
  }

  const shown = shownOf(policies ?? [], { owner, kind, isActive });
  const isComplete = shown.length > 0 && shown.every(isHidden);
  const user = { name: family.user?.fullName, photoLink: family.user?.profileImageUrl };

  // The strip identifies people by texts, and the user has no id.
  const people = [
    { value: String(ALL), name: 'All', photo: everybody },
    { value: 'null', name: 'You', photo: user.photoLink },
    ...family.members.map(({ familyMemberId, name, photoLink }) => ({
      value: String(familyMemberId),
      name: shortName(name, 8),
      photo: photoLink,
    })),
  ];
  const chooseOwner = (value: string) => {
    const member = family.members.find(({ familyMemberId }) => String(familyMemberId) === value);
    setOwner(member?.familyMemberId ?? (value === 'null' ? null : ALL));
    setKind(ALL);
  };

  const addPolicy = () => {
    navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: owner } });
    callTrackEvent('Add_policy_clicked', {});
  };

  const owners = (
    <View style={styles.owners}>
      <TextComponent variant="DMSansSemiBold14" style={styles.lead}>
        Share your insurance policies with family members
      </TextComponent>
      <PersonStrip label="Whose policies" people={people} selection={String(owner)} onSelect={chooseOwner} />
    </View>
  );
  const filters = (
    <View style={styles.filters}>
      {chips.length > 0 && (
        <>
          <Tabs
            tabs={chips.map(({ id, name }) => ({ key: String(id), label: name }))}
            selected={String(kind)}
            onSelect={(key) => setKind(chips.find(({ id }) => String(id) === key)?.id ?? null)}
            colors={outlined}
          />
          <View style={[styles.state, isActive ? styles.active : styles.inactive]}>
            <TextComponent variant="DMSansSemiBold14" style={{ color: isActive ? '#087F4D' : '#B21212' }}>
              {isActive ? 'Active policy' : 'Inactive policy'}
            </TextComponent>
            <Switch label="Active policies" isOn={isActive} onPress={() => setIsActive(!isActive)} />
          </View>
        </>
      )}
    </View>
  );
  const notice = isComplete ? (
    <Notice
      picture={sharingComplete}
      title="Policy sharing complete"
      text="All policies have already been shared with this member."
    />
  ) : (
    !shown.length && (
      <Notice
        picture={noPolicyAdded}
        title="No policy added"
        text="Oops! It looks like you haven't added any insurance policy"
      >
        <ThemeButtonNew title="Add your first policy" showArrow onPress={addPolicy} />
      </Notice>
    )
  );

  return (
    <View style={styles.page}>
      <SectionList
        sections={[{ data: rowsOf(shown, isHidden) }]}
        keyExtractor={({ policy }, index) => `${policy.policyId}-${index}`}
        renderItem={({ item: { policy, heading } }) => (
          <PolicyRow
            policy={policy}
            heading={heading}
            owner={
              family.members.find(({ familyMemberId }) => sameMember(familyMemberId, policy.policyOwnerFamilyId)) ??
              user
            }
            isSelected={selection.includes(policy.policyId)}
            onToggle={onToggle}
          />
        )}
        ListHeaderComponent={owners}
        renderSectionHeader={() => filters}
        stickySectionHeadersEnabled
        initialNumToRender={4}
        windowSize={5}
        ListFooterComponent={<View style={styles.notice}>{notice}</View>}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      {onContinue && shown.length > 0 && (
        <SelectionBar
          selection={selection}
          shown={shown.map(({ policyId }) => policyId)}
          onToggle={onToggle}
          onContinue={onContinue}
        />
      )}
    </View>
  );
}

/** The chips stay the same while policies are picked. */
function useChips(
  policies: AccessKeyPolicy[] | null | undefined,
  owner: Owner,
  isHidden: (policy: AccessKeyPolicy) => boolean,
) {
  const [held, setHeld] = useState<{ policies?: typeof policies; owner?: Owner; chips: Chip[] }>({ chips: [] });
  if (held.policies === policies && held.owner === owner) return held.chips;
  const chips = chipsOf(policiesOf(policies ?? [], owner), isHidden);
  setHeld({ policies, owner, chips });
  return chips;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  wait: { flex: 1, minHeight: 160 },
  content: { paddingBottom: 120 },
  owners: { gap: 12, paddingVertical: 16 },
  lead: { paddingHorizontal: 16, color: ink.text },
  filters: { gap: 12, marginBottom: 16, paddingVertical: 8, backgroundColor: ink.onDark },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  active: { backgroundColor: '#E7F7F0' },
  inactive: { backgroundColor: '#FDE5E2' },
  notice: { paddingHorizontal: 16 },
});
