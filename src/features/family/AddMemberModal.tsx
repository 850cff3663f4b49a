import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import * as api from '@/api';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import { bin } from '@/assets/icons';
import { reviewCounts } from '@/common/rules/review';
import { Choice } from '@/forms/shared/Choice';
import { callTrackEvent } from '@/platform/analytics';
import {
  action,
  familyReviewApi,
  fetchFamilyData,
  showFailure,
  skipMemberPermanentApi,
  staticDataActions,
  useAppDispatch,
} from '@/store';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { check, chevronDown, chevronUp } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { FamilySheet, SheetStep } from './FamilySheet';

export interface AddMemberModalProps {
  toggleModal: () => void;
  /** Shows the suggestions of the family list. Otherwise the people of the pending review are shown. */
  isSuggestedFM?: boolean;
  /** Called by the back button, if that does less than the cross. */
  onBack?: () => void;
}

interface FoundList {
  people: FamilyReviewEntry[] | undefined;
  dataStatus: DataStatus;
  /** Whether the list is up to date. Only then an empty list means that nobody is left. */
  isFresh: boolean;
  retry: () => void;
  remove: (person: FamilyReviewEntry) => Promise<unknown>;
}

function useSuggested(): FoundList {
  const dispatch = useAppDispatch();
  const { data, dataStatus, reloadStatus, retry } = useFetched('familyData', {
    load: fetchFamilyData,
    anew: 'opening',
  });
  return {
    people: data ? (data.suggestedFamilyMemberList ?? []) : undefined,
    dataStatus,
    isFresh: !reloadStatus.loading && !reloadStatus.hasError,
    retry,
    remove: async ({ suggestedFMId = '' }) => {
      const reply = await api.deleteMember(suggestedFMId);
      if (reply.status !== 200) showFailure(reply);
      // Also after a refusal: the person may have been removed on another phone.
      if (reply.status || reply.response) await dispatch(fetchFamilyData());
    },
  };
}

function useReviewed(): FoundList {
  const dispatch = useAppDispatch();
  const [{ data, lastLoaded, reloadStatus }, retry] = usePolicyReviewPendingDataHook();
  return {
    people:
      lastLoaded || data.familyReviewData
        ? (data.familyReviewData ?? []).filter(({ skipMember }) => !skipMember)
        : undefined,
    dataStatus: reloadStatus,
    isFresh: !reloadStatus.loading && !reloadStatus.hasError && lastLoaded > 0,
    retry,
    remove: async ({ name }) => {
      const reply = await dispatch(skipMemberPermanentApi(name));
      if (reply?.status !== 200) return;
      dispatch(action.homeAction.stateChange({ lastPolicyReviewDataLoaded: 0 }));
      await dispatch(familyReviewApi());
    },
  };
}

const logReview = (attributes: object) => callTrackEvent('Policy_verification_initiated', { ...attributes });

/** The people found in policies. The user picks family members from them. The sheet closes when nobody is left. */
export const AddMemberModal = ({ isSuggestedFM, ...props }: AddMemberModalProps) =>
  isSuggestedFM ? <SuggestedSheet {...props} /> : <ReviewedSheet {...props} />;

const SuggestedSheet = (props: AddMemberModalProps) => <FoundSheet {...props} isSuggestedFM list={useSuggested()} />;
const ReviewedSheet = (props: AddMemberModalProps) => <FoundSheet {...props} list={useReviewed()} />;

const keyOf = ({ suggestedFMId, name }: FamilyReviewEntry) => String(suggestedFMId ?? name);

function FoundSheet({ list, toggleModal, onBack, isSuggestedFM }: AddMemberModalProps & { list: FoundList }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [{ data: pending }] = usePolicyReviewPendingDataHook();
  const { people, isFresh } = list;
  const [ticked, setTicked] = useState<string[]>([]);
  const chosen = people?.filter((person) => ticked.includes(keyOf(person))) ?? [];

  const isOver = isFresh && people?.length === 0;
  const end = useEffectEvent(toggleModal);
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  const add = () => {
    // The next screen takes its first values from the store when it opens.
    dispatch(staticDataActions.filteredPolicy(chosen));
    dispatch(staticDataActions.saveImageAvatar(null));
    dispatch(staticDataActions.toggleProfileModal(false));
    navigation.navigate('ConfirmMember', { memberIndex: 0, toggleModal: true, isSuggestedFM });
    toggleModal();
    logReview({ ...reviewCounts(pending.policyPending, pending.familyReviewData), FM_auto_fetch_count: chosen.length });
  };
  const goHome = () => {
    navigation.navigate('Dashboard', { screen: 'DashboardHome' });
    toggleModal();
    logReview({ FM_auto_fetch_status: 'Added' });
  };
  const close = () => {
    toggleModal();
    logReview({ FM_auto_fetch_status: 'Skipped' });
  };
  const toggle = (key: string) =>
    setTicked((before) => (before.includes(key) ? before.filter((each) => each !== key) : [...before, key]));

  return (
    <FamilySheet title="Add to Kinvara" onClose={close} onBack={onBack ?? toggleModal} isLow>
      <SheetStep
        footer={
          <>
            <ThemeButton title="Add to Kinvara" variant="black" disabled={!chosen.length} onPress={add} />
            <ThemeButton title="Go to Home" variant="outline" onPress={goHome} />
          </>
        }
      >
        <TextComponent variant="DMSansMedium12" style={styles.banner}>
          Review and add new members found in your policy document
        </TextComponent>
        {people ? (
          people.map((person) => (
            <FoundRow
              key={keyOf(person)}
              person={person}
              isTicked={ticked.includes(keyOf(person))}
              onToggle={() => toggle(keyOf(person))}
              onRemove={() => list.remove(person)}
            />
          ))
        ) : (
          <View style={styles.place}>
            <DataFetchingCard dataStatus={list.dataStatus} retryCall={list.retry} />
          </View>
        )}
      </SheetStep>
    </FamilySheet>
  );
}

interface FoundRowProps {
  person: FamilyReviewEntry;
  isTicked: boolean;
  onToggle: () => void;
  onRemove: () => Promise<unknown>;
}

const FEW = 2;

function FoundRow({ person: { name, availableStatus }, isTicked, onToggle, onRemove }: FoundRowProps) {
  const [isWhole, setIsWhole] = useState(false);
  const [isRemoving, run] = useBusy();
  const places = availableStatus ?? [];
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <Choice role="checkbox" isChosen={isTicked} onPress={onToggle} style={styles.choice}>
          <View style={[styles.box, isTicked && styles.ticked]}>
            {isTicked && <SvgImage source={{ uri: check(ink.onDark) }} style={styles.small} />}
          </View>
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold14" style={{ color: ink.text }}>
              {name}
            </TextComponent>
            {places.slice(0, isWhole ? undefined : FEW).map((place, index) => (
              <TextComponent key={index} variant="DMSansRegular12" style={{ color: ink.muted }}>
                {index + 1}. {place}
              </TextComponent>
            ))}
          </View>
        </Choice>
        {places.length > FEW && (
          <Touchable hitSlop={8} aria-expanded={isWhole} onPress={() => setIsWhole(!isWhole)} style={styles.more}>
            <TextComponent variant="DMSansSemiBold12" style={{ color: ink.brand }}>
              {isWhole ? 'Show Less' : 'Show More'}
            </TextComponent>
            <SvgImage source={{ uri: (isWhole ? chevronUp : chevronDown)(ink.brand) }} style={styles.small} />
          </Touchable>
        )}
      </View>
      <Touchable aria-label={`Remove ${name}`} loading={isRemoving} onPress={() => run(onRemove)} style={styles.remove}>
        <SvgImage source={{ uri: bin(isRemoving ? ink.line : ink.muted) }} style={styles.bin} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { padding: 12, borderRadius: 8, color: '#072B98', backgroundColor: '#E4EBFF', overflow: 'hidden' },
  place: { height: 120 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  person: { flex: 1, gap: 4, paddingVertical: 8 },
  choice: { flexDirection: 'row', gap: 12 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 6,
    borderColor: ink.muted,
  },
  ticked: { borderColor: ink.brand, backgroundColor: ink.brand },
  small: { width: 12, height: 12 },
  texts: { flex: 1, gap: 4 },
  // Below the texts, beside the box.
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginLeft: 32 },
  remove: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  bin: { width: 20, height: 20 },
});
