import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callUpdateSyncStatusApi } from '@/api';
import type { SyncEntry } from '@/api/types/policyImports';
import { UploadDocuments } from '@/features/policy-intake';
import { useBackPress } from '@/navigation/back';
import { leaveScreen, openHome } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { refresh } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { TrustBadgeFooter } from '@/ui/TrustBadgeFooter';
import { AddedDialog } from '../AddedDialog';
import { ImportCard } from './ImportCard';
import { NotifyCard } from './NotifyCard';
import { OtherMethods } from './OtherMethods';
import { Teasers } from './Teasers';
import { useImportStatus } from './useImportStatus';

interface FetchPolicyStatusProps {
  route: { params?: { navigationKey?: string } };
}

/** The progress of the imports and what they have found. The page reloads by itself. */
export function FetchPolicyStatus({ route }: FetchPolicyStatusProps) {
  const navigation = useNavigation();
  const { data, dataStatus, isResting, retry, lookAgain } = useImportStatus();
  const [isUploading, setIsUploading] = useState(false);
  const { loading, hasError } = dataStatus;

  const leave = () => {
    const isInPayment = route.params?.navigationKey === 'transactionId';
    if (isInPayment || !navigation.canGoBack()) leaveScreen();
    else openHome();
  };
  useBackPress(() => {
    leave();
    return true;
  });

  return (
    <View style={styles.page}>
      <PageHeader title="Policy fetch status" onBack={leave} style={styles.header}>
        <Touchable
          aria-label="Refresh"
          hitSlop={12}
          disabled={isResting}
          onPress={retry}
          style={isResting && styles.resting}
        >
          <SvgImage source={{ uri: refresh(ink.text) }} style={styles.refresh} />
        </Touchable>
      </PageHeader>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.sections}>
          <NotifyCard />
          {(loading || hasError || !data) && (
            <View style={data ? styles.above : styles.place}>
              <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
            </View>
          )}
          {!!data?.syncList?.length && <Imports entries={data.syncList} onUpload={() => setIsUploading(true)} />}
          {!!data?.otherSyncMethods?.length && <OtherMethods methods={data.otherSyncMethods} />}
          <Teasers />
        </View>
        <View style={styles.foot}>
          <TrustBadgeFooter />
        </View>
      </ScrollView>
      <UploadDocuments
        uploadDocumentModal={isUploading}
        setUploadDocumentModal={(isOpen) => {
          setIsUploading(isOpen);
          // A confirmed upload starts an import, and may open this screen again.
          lookAgain();
        }}
        navigation={navigation}
      />
      <AddedDialog params={route.params} isAsked={route.params?.navigationKey === 'successModal'} />
    </View>
  );
}

function Imports({ entries, onUpload }: { entries: SyncEntry[]; onUpload: () => void }) {
  const [open, setOpen] = useState<number | undefined>(0);
  const toggle = (index: number, { syncStatus, syncId }: SyncEntry) => {
    // The import's card on the home goes once the import has been viewed. Nothing here depends on the reply.
    if (syncStatus?.toLowerCase() === 'completed') callUpdateSyncStatusApi(syncId).catch(() => undefined);
    setOpen(index === open ? undefined : index);
  };
  return (
    <View style={styles.imports}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        Building your insurance portfolio...
      </TextComponent>
      {entries.map((entry, index) => (
        <ImportCard
          key={`${index} ${entry.syncId} ${entry.eventId}`}
          entry={entry}
          isOpen={index === open}
          onToggle={() => toggle(index, entry)}
          onUpload={onUpload}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F4F9' },
  header: { borderBottomWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
  refresh: { width: 24, height: 24 },
  resting: { opacity: 0.5 },
  sections: { gap: 32, padding: 16, paddingBottom: 24 },
  /** In place of the cards while they are loading. */
  place: { height: 240 },
  above: { height: 96 },
  imports: { gap: 16 },
  title: { color: ink.text },
  foot: { backgroundColor: 'rgba(235, 238, 245, 1)' },
});
