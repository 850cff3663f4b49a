import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Outcome } from '@/api';
import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { StoredPicture, SuggestedFamilyMember } from '@/api/types/familyMembers';
import { now } from '@/common/clock';
import { type MemberId, sameMember } from '@/common/members';
import { body, bodyData, fetcher, messageOf, type Thunk, whole, wrappingFetcher } from '../fetcher';
import {
  type BodyOf,
  type DataOf,
  type Failure,
  fetchSlice,
  type MemberReply,
  memberOperations,
  type Reason,
  triple,
  type Wrapped,
} from '../fetchSlice';
import { isGone, isMade, showFailure, showRefusal } from '../notices';
import { reloadHome } from './home';
import { motorAction } from './motor';
import { staticDataActions } from './staticData';

export const familyRelationSlice = fetchSlice<Wrapped<DataOf<typeof api.getFamilyRelation> | null>>()(
  'gerFamilyRelation',
  triple('gerFamilyRelation'),
);
export const gerFamilyRelationActions = familyRelationSlice.actions;
export const getFamilyRelationData = wrappingFetcher(familyRelationSlice, api.getFamilyRelation, bodyData);

export const familyDataSlice = fetchSlice<DataOf<typeof api.getFamilyData>>()('Family', triple('fetchFamilyData'));
export const familyActions = familyDataSlice.actions;
export const fetchFamilyData = fetcher(familyDataSlice, api.getFamilyData, bodyData, {
  done: (dispatch) => {
    dispatch(getFamilyRelationData());
  },
});

export const addOrUpdateFamilySlice = fetchSlice<DataOf<typeof api.familyAddOrUpdate>>()(
  'AddOrUpdateFamily',
  triple('addOrUpdate'),
  { dropData: true },
);
export const addOrUpdateFamilyActions = addOrUpdateFamilySlice.actions;
export const addOrUpdateFamily = fetcher(addOrUpdateFamilySlice, api.familyAddOrUpdate, bodyData, {
  done: (dispatch) => {
    dispatch(staticDataActions.saveImageAvatar(null));
    dispatch(staticDataActions.proceedSuccess(false));
    dispatch(getFamilyRelationData());
    dispatch(reloadHome());
  },
  refused: showFailure,
});

/** Resolves with whether the member is gone. Shows a failure, but leaves the success to the caller. Never rejects. */
export const deleteFamilyMemberApi =
  (familyMemberId: Id): Thunk<boolean> =>
  async (dispatch) => {
    const reply = await api.deleteFamilyMember(familyMemberId);
    const load = dispatch(fetchFamilyData());
    const isLeftOut = async () =>
      isGone((await load)?.data?.data?.familyMemberList, (each) => sameMember(each.familyMemberId, familyMemberId));
    if (!(await isMade(reply, isLeftOut, showRefusal))) return false;
    // The policies go with their owner, and the vehicles' insurance with those.
    dispatch(reloadHome());
    dispatch(motorAction.stateChange({ lastAllMotorLoaded: 0 }));
    // The list that is shown next lacks the member.
    await load;
    return true;
  };

export const familyPolicySlice = fetchSlice<DataOf<typeof api.getFamilyPolicy>>()(
  'FamilyPolicy',
  triple('fetchFamilyPolicy'),
);
export const familyPolicyActions = familyPolicySlice.actions;
export const fetchFamilyPolicy = fetcher(familyPolicySlice, api.getFamilyPolicy, bodyData);

export const getAvatarSlice = fetchSlice<DataOf<typeof api.getAvatar>>()('GetAvatar', triple('getAvatar'), {
  dropData: true,
});
export const getAvatarSliceActions = getAvatarSlice.actions;
export const getAvatarApi = fetcher(getAvatarSlice, api.getAvatar, bodyData);

export const familyReviewSlice = fetchSlice<DataOf<typeof api.familyReview>>()('FamilyReview', triple('familyReview'));
export const familyReviewActions = familyReviewSlice.actions;
export const familyReviewApi = fetcher(familyReviewSlice, api.familyReview, bodyData, {
  thrown: (failure) => ({ payload: failure }),
});

/**
 * Uploads a photo for a member, and shows the outcome. Never rejects. The photo's address is only in the reply, and
 * `usePicture` puts it into the form.
 */
export const uploadFamilyImage =
  (form: FormData): Thunk<Outcome<StoredPicture> | undefined> =>
  async () => {
    const reply = await api.uploadImageFamily(form).catch(() => undefined);
    if (reply?.status === 200 && reply.data?.data?.S3link) {
      appNotification('success', reply.data.message ?? '', reply.data.data.message);
    } else appNotification('error', 'Failed to upload profile pic', 'Failure');
    return reply;
  };

export const skipMemberSlice = fetchSlice<DataOf<typeof api.skipMember>>()('SkipMember', triple('skipMember'), {
  dropData: true,
});
export const skipMemberSliceActions = skipMemberSlice.actions;
export const skipMemberApi = fetcher(skipMemberSlice, api.skipMember, bodyData);

/** The user isn't asked about this person again. Shows a failure, never rejects, and reloads nothing. */
export const skipMemberPermanentApi =
  (familyMemberName: string): Thunk<Outcome<unknown> | undefined> =>
  async () => {
    const reply = await api.skipMemberPermanent(familyMemberName).catch(() => undefined);
    if (reply?.status !== 200) showFailure(reply);
    return reply;
  };

type Summary = DataOf<typeof api.getFamilyDashboardData>;

/** One member's policy summary. Read its data with `dataFor`. */
export const familyDashboardDataSlice = fetchSlice<Summary>()(
  'FamilyDashboard',
  triple('fetchFamilyDashboardData'),
  { owned: true, stamp: true },
  {
    fields: { familyMemberId: null as MemberId },
    operations: {
      fetchFamilyDashboardDataSuccess: (state, reply: PayloadAction<MemberReply<Summary>>) => {
        memberOperations.success(state, reply);
        state.lastLoaded = now();
      },
      fetchFamilyDashboardDataFailure: (state, reply: PayloadAction<MemberReply<Reason>>) => {
        memberOperations.failure(state, reply);
        // The load may have followed a change, so the stored data counts as old.
        state.lastLoaded = 0;
      },
    },
  },
);
export const familyDashboardActions = familyDashboardDataSlice.actions;
export const fetchFamilyDashboardData = fetcher(
  familyDashboardDataSlice,
  api.getFamilyDashboardData,
  (reply, [familyMemberId]) => ({ data: reply.data.data, familyMemberId }),
  {
    refusal: (reply, [familyMemberId]) => ({ data: messageOf(reply), familyMemberId }),
    thrown: (failure, [familyMemberId]) => ({ data: failure, familyMemberId }),
  },
);

export const familyDigilockerSlice = fetchSlice<BodyOf<typeof api.getFamilyDigilockerData>>()(
  'FamilyDigilocker',
  triple('fetchFamilyDigilockerData'),
  { owned: true },
);
export const familyDigilockerActions = familyDigilockerSlice.actions;
export const fetchFamilyDigilockerData = fetcher(familyDigilockerSlice, api.getFamilyDigilockerData, body);

export const confirmMemberSlice = fetchSlice<DataOf<typeof api.confirmMemberPolicy>>()(
  'ConfirmPolicyMemberSlice',
  triple('confirmPolicy'),
  { dropData: true },
  {
    operations: {
      confirmPolicyStopLoading: (state) => {
        state.isLoading = false;
      },
    },
  },
);
export const confirmPolicyMemberActions = confirmMemberSlice.actions;
export const confirmPolicyMemberApi = fetcher(confirmMemberSlice, api.confirmMemberPolicy, bodyData, {
  done: (_, { data }) => appNotification('success', data.message ?? ''),
  refused: showFailure,
});

const showFailed = () => appNotification('error', 'Failed', '');

export const saveNomineeDetailsSlice = fetchSlice<DataOf<typeof api.saveNominee>, Failure>()(
  'SaveNomineeDetails',
  triple('saveNomineeDetails'),
);
export const saveNomineeDetailsActions = saveNomineeDetailsSlice.actions;
export const saveNomineeDetailsApi = fetcher(saveNomineeDetailsSlice, api.saveNominee, bodyData, {
  refusal: whole,
  done: () => appNotification('success', 'Changes saved', ''),
  refused: showFailed,
  thrown: (failure) => {
    showFailed();
    return failure;
  },
});

/** A person found in the user's policies, as the list of suggestions shows them. */
export interface SuggestedMember extends SuggestedFamilyMember {
  selected?: boolean;
  showMore?: boolean;
  skip?: boolean;
}

const noSuggestions = {
  data: null as SuggestedMember[] | null,
  isLoading: false,
  error: null as null,
};

export const suggestedFamilySlice = createSlice({
  name: 'SuggestedFamily',
  initialState: noSuggestions,
  reducers: {
    fetchSuggestedFamilyMemberList: (_, { payload }: PayloadAction<SuggestedMember[]>) => ({
      ...noSuggestions,
      data: payload,
    }),
    reset: () => noSuggestions,
  },
});
