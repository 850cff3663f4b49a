import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { callGetDeletePolicy, callGetDeletePolicyForFamily } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { RejectedDocument } from '@/api/types/policies';
import { bin } from '@/assets/icons';
import { emptyList } from '@/assets/portfolio/pictures';
import { sameId } from '@/common/ids';
import type { Id } from '@/common/records/values';
import { reviewCounts } from '@/common/rules/review';
import { callTrackEvent } from '@/platform/analytics';
import { isGone, isMade } from '@/store';
import { reloadPolicies } from '@/store/actions';
import { loadSummary, usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { PageHeader } from '@/ui/PageHeader';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { useBusy } from '@/ui/useBusy';
import { DocumentPreview } from './DocumentPreview';

const Bin = drawing(bin('#B60C28'));

interface RejectedPageProps {
  /** Undefined until the documents are loaded. */
  documents: RejectedDocument[] | undefined;
  dataStatus: DataStatus;
  reload: () => Promise<unknown>;
}

/** Documents to be deleted or uploaded again. */
export function RejectedPage({ documents, dataStatus, reload }: RejectedPageProps) {
  const navigation = useNavigation();
  const [{ data: pending }] = usePolicyReviewPendingDataHook();
  const [isDeleting, run] = useBusy();
  const [deleted, setDeleted] = useState<Id>();

  const deleteDocument = async (document: RejectedDocument) => {
    const isOwn = document.isFamilyPolicy === false;
    const reply = await (isOwn ? callGetDeletePolicy(document.policyId) : callGetDeletePolicyForFamily(document));
    // Also after a refusal: the document may have been deleted on another phone.
    reloadPolicies();
    const isLeftOut = async () => {
      const left = (await loadSummary()).data.data?.policyPending?.rejectedData?.details;
      return isGone(left, ({ policyId }) => sameId(policyId, document.policyId));
    };
    if (await isMade(reply, isLeftOut)) appNotification('success', 'Policy Deleted Successfully', '');
    await reload();
  };

  const remove = (document: RejectedDocument) => {
    if (!isDeleting) setDeleted(document.policyId);
    run(() => deleteDocument(document));
    callTrackEvent('Policy_verification_initiated', {
      ...reviewCounts(pending.policyPending, pending.familyReviewData),
      Rejected_policy_count: documents?.length ?? 0,
    });
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Policies fetched" style={styles.header} />
      {documents ? (
        <FlatList
          data={documents}
          keyExtractor={({ policyId }) => String(policyId)}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            dataStatus.hasError ? (
              <View style={styles.failure}>
                <DataFetchingCard dataStatus={dataStatus} retryCall={reload} />
              </View>
            ) : undefined
          }
          ListEmptyComponent={
            <PolicyInvitation
              picture={emptyList}
              title="No rejected documents"
              text="No document waits for you."
              addFor={{ familyMemberId: null }}
            />
          }
          renderItem={({ item }) => (
            <View style={styles.card}>
              <DocumentPreview id={item.policyId} url={item.policyUrl} />
              <View style={styles.buttons}>
                <ThemeButton
                  title="Delete"
                  size="m"
                  variant="red-light"
                  SvgIcon={Bin}
                  disabled={isDeleting && deleted !== item.policyId}
                  loading={isDeleting && deleted === item.policyId}
                  onPress={() => remove(item)}
                />
                <ThemeButton
                  title="Upload again"
                  size="m"
                  variant="green-light"
                  disabled={isDeleting}
                  onPress={() =>
                    navigation.navigate('AddPolicy', {
                      screen: 'Home',
                      params: { familyMemberId: item.familyMemberId },
                    })
                  }
                />
              </View>
            </View>
          )}
        />
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={reload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  header: { backgroundColor: ink.onDark },
  list: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 130 },
  failure: { height: 96 },
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
});
