import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { memberIdOf } from '@/common/members';
import type { DayText, Id } from '@/common/records/values';
import { knownMembers, saveMember } from '@/forms/saveMember';
import type { DashboardStackParamList } from '@/navigation/params/policy-review';
import {
  action,
  fetchFamilyData,
  getFamilyRelationData,
  type ReviewedMember,
  staticDataActions,
  store,
  useAppDispatch,
  useAppSelector,
} from '@/store';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';

const isSame = (a: ReviewedMember, b: ReviewedMember) =>
  a.suggestedFMId === undefined ? a.name === b.name : String(a.suggestedFMId) === String(b.suggestedFMId);

/** The place of the next person who was neither added nor skipped. */
const nextOf = (people: ReviewedMember[], place: number) => {
  const next = people.findIndex(({ skip }, index) => index >= place && !skip);
  return next < 0 ? undefined : next;
};

interface Answers {
  name: string;
  dob: DayText;
  relation: string;
  picture: string | null;
}

/** One of the people to be added to the family. Each of them has a screen, and the next screen follows. */
export function useMemberToConfirm({
  memberIndex = 0,
  known: knownBefore,
}: Partial<DashboardStackParamList['ConfirmMember']> = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const people = useAppSelector(({ staticData }) => staticData.filteredPolicyData) ?? [];
  // People who were added or skipped are passed over when the screen opens, and not while it is open.
  const [place] = useState(() => nextOf(people, memberIndex) ?? people.length - 1);
  const [member] = useState(people[place]);
  const [known] = useState(() => knownBefore ?? knownMembers());
  const [savedId, setSavedId] = useState<Id | null | undefined>(member?.familyMemberId);
  const [opening] = useState({});
  const [isSaving, run] = useBusy();

  const { data: relations } = useFetched('familyRelation', getFamilyRelationData);
  const { availableRelations, otherAvailableRelations } = relations?.payload ?? {};
  const next = nextOf(people, place + 1);

  /** Marks the person as done. A second save then changes the member who was added. */
  const settle = (familyMemberId = savedId) => {
    if (!member) return;
    const asked = store.getState().staticData.filteredPolicyData ?? [];
    const settled = asked.map((each) => (isSame(each, member) ? { ...each, familyMemberId, skip: true } : each));
    dispatch(staticDataActions.filteredPolicy(settled));
  };

  const goOn = () => {
    // The user may tap twice.
    if (!navigation.isFocused()) return;
    if (next === undefined) navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } });
    // `navigate` would come back to this screen.
    else navigation.dispatch(StackActions.push('ConfirmMember', { memberIndex: next, known }));
  };

  const send = async ({ picture, ...answers }: Answers) => {
    const sent = {
      ...answers,
      familyMemberId: savedId ?? undefined,
      suggestedFMId: member?.suggestedFMId,
      photoLink: picture,
      avatarId: 1,
    };
    // With those who were added on the screens before.
    const inFamily = [...known, ...people.map(({ familyMemberId }) => familyMemberId)];
    const saved = await saveMember(sent, opening, member && { ...member, known: inFamily });
    const id = saved && memberIdOf(saved);
    if (!id) return Promise.reject(saved);
    settle(id);
    // The policies in which the person was found belong to the new member now.
    dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0 }));
    dispatch(fetchFamilyData());
    return id;
  };
  const save = (answers: Answers, onSaved: () => void) => run(() => send(answers), { show: setSavedId, lead: onSaved });

  return {
    member,
    /** Counted from 1. */
    number: place + 1,
    count: people.length,
    isLast: next === undefined,
    relations: [...(availableRelations ?? []), ...(otherAvailableRelations ?? [])].filter(
      (relation) => relation !== 'Other',
    ),
    isSaving,
    save,
    settle: () => settle(),
    goOn,
  };
}
