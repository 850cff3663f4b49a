import { type NavigationAction, StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { sourceDisc } from '@/assets/common/pictures';
import type { MemberId } from '@/common/members';
import type { Id } from '@/common/records/values';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import type { PickedFile } from '@/platform/pickers';
import { ink } from '@/theme/ink';
import { COLORS, SIZES } from '@/theme/theme';
import { RoundedButton } from '@/ui/buttons/RoundedButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { ModalComponent } from '@/ui/ModalComponent';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useHold } from '@/ui/useStayWhile';
import { DocumentRow } from './DocumentRow';
import { SamePolicySwitch } from './SamePolicySwitch';
import { useDocuments } from './useDocuments';

/** The properties of both upload sheets, for files and for photographs. */
export interface UploadSheetProps {
  uploadDocumentModal: boolean;
  /** Only called with false, and maybe twice. */
  setUploadDocumentModal: (isOpen: boolean) => void;
  /** A confirmed upload leads on from here. */
  navigation: { dispatch: (action: NavigationAction) => void };
  familyMemberId?: MemberId;
  /** An existing policy to which the documents belong. */
  policyDocsPolicyId?: Id;
  /** A confirmed upload ends the sign-up. */
  onboarding?: boolean;
  vehicleId?: Id | null;
}

/** Where a sheet's documents come from, and its texts about that. */
export interface DocumentSource {
  title: string;
  /** In pieces. Every second piece is bold. */
  explanation: string[];
  pickLabel: string;
  pickHint?: string;
  isScanned: boolean;
  pick: () => Promise<PickedFile | null>;
}

const MOST_FILES = 5;
const PICTURES = ['image/jpeg', 'image/png', 'image/jpg'];

/** Documents are uploaded as soon as they are picked. They become policies once the user has confirmed them. */
export function UploadSheet({ source, ...props }: UploadSheetProps & { source: DocumentSource }) {
  const { uploadDocumentModal, setUploadDocumentModal, navigation, onboarding = false } = props;
  const { familyMemberId, policyDocsPolicyId, vehicleId } = props;
  const [isOnePolicy, setIsOnePolicy] = useState(false);

  const pick = async () => {
    const file = await source.pick();
    if (file) callTrackEvent('Upload_policy_status', { Document_count: 1 });
    return file;
  };
  const documents = useDocuments({
    isOpen: uploadDocumentModal,
    pick,
    isScanned: source.isScanned,
    familyMemberId,
    policyId: policyDocsPolicyId,
    vehicleId,
  });
  const { uploads, documentIds, deleting, isPicking, isConfirming, isClosing } = documents;

  const activeCount = uploads.filter(({ state }) => state !== 'failed').length;
  const pictureCount = uploads.filter(({ file }) => PICTURES.includes(file.type)).length;
  const isFull = activeCount >= (policyDocsPolicyId ? 1 : MOST_FILES);
  const isReady = documentIds.length > 0 && uploads.every(({ state }) => state !== 'sending');

  const hasRoom = () => {
    if (activeCount < MOST_FILES) return true;
    appNotification('error', `Maximum ${MOST_FILES} files allowed at once`);
    return false;
  };
  const add = () => {
    if (hasRoom()) documents.add();
  };

  const leadOn = () => {
    if (policyDocsPolicyId) return;
    // The success screen replaces the whole stack around this screen.
    if (onboarding) navigation.dispatch(StackActions.replace('OnboardSuccess', { syncType: 'uploaded PDF' }));
    else if (vehicleId) navigate('McSyncInProgress');
    else navigate('AddPolicy', { screen: 'PolicyFetchStatus' });
  };

  const confirm = () => documents.confirm(isOnePolicy, { show: () => setUploadDocumentModal(false), lead: leadOn });

  const confirming = useHold(isConfirming);
  const closing = useHold(isClosing);
  const leave = () => !confirming.hold() && setUploadDocumentModal(false);
  // Documents without an answer, and those that the server couldn't delete, are listed again at the next opening.
  const close = () => (isConfirming || isClosing ? leave() : documents.close(leave));

  return (
    <ModalComponent
      modalVisible={uploadDocumentModal}
      setModalVisible={leave}
      docsDelete={uploads.length > 0}
      closeModalAndDelete={() => !isConfirming && close()}
    >
      <View style={styles.sheet}>
        <View style={styles.head}>
          <SheetTitle title={source.title} disabled={confirming.mustStay || closing.mustStay} onClose={close} />
        </View>

        {uploads.length === 0 && (
          <>
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {source.explanation.map((piece, at) => (
                <TextComponent
                  key={piece}
                  variant={at % 2 ? 'DMSansSemiBold14' : undefined}
                  style={at % 2 ? styles.title : undefined}
                >
                  {`${piece} `}
                </TextComponent>
              ))}
            </TextComponent>
            <View style={styles.choose}>
              <Touchable loading={isPicking} onPress={add} style={styles.pick}>
                <SvgImage source={{ uri: sourceDisc('upload', 56) }} style={styles.upload} />
                <TextComponent variant="DMSansSemiBold16" style={styles.title}>
                  {source.pickLabel}
                </TextComponent>
              </Touchable>
              {source.pickHint && (
                <TextComponent variant="DMSansRegular12" style={styles.hint}>
                  {source.pickHint}
                </TextComponent>
              )}
            </View>
          </>
        )}

        {uploads.length > 0 && isClosing && (
          <View style={styles.closing}>
            <DataFetchingCard dataStatus={{ loading: true, hasError: false }} retryCall={close} />
          </View>
        )}

        {uploads.length > 0 && !isClosing && (
          <>
            <ScrollView style={styles.rows} contentContainerStyle={styles.rowsContent}>
              {uploads.map((upload) => (
                <DocumentRow
                  key={upload.id}
                  upload={upload}
                  isDeleting={deleting.includes(upload.id)}
                  onRetry={() => hasRoom() && documents.retry(upload.id)}
                  onRemove={() => documents.remove(upload.id)}
                />
              ))}
            </ScrollView>
            {pictureCount > 1 && <SamePolicySwitch isOn={isOnePolicy} onChange={setIsOnePolicy} />}
            <View style={styles.buttons}>
              <RoundedButton
                title="Upload more"
                width={SIZES.width / 2.2}
                height={44}
                disabled={isFull || isConfirming}
                loading={isPicking}
                outBgColor={COLORS.whiteColor}
                outerBorderColor={isFull ? ink.line : COLORS.primaryColor}
                textColor={isFull ? ink.muted : COLORS.primaryText}
                onPress={add}
              />
              <RoundedButton
                title="Continue"
                width={SIZES.width / 2.2}
                height={44}
                disabled={!isReady || isPicking || deleting.length > 0}
                loading={isConfirming}
                outBgColor={isReady ? '#010918' : ink.line}
                outerBorderColor={isReady ? '#010918' : ink.line}
                textColor={isReady ? COLORS.whiteColor : ink.muted}
                onPress={confirm}
              />
            </View>
          </>
        )}
      </View>
    </ModalComponent>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: 16, paddingTop: 20, paddingHorizontal: 12, paddingBottom: 24 },
  head: { paddingHorizontal: 4 },
  title: { color: ink.text },
  text: { paddingHorizontal: 4, color: '#374257' },
  choose: {
    marginHorizontal: 4,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: '#B9CAFF',
    borderRadius: 12,
    backgroundColor: ink.surface,
  },
  upload: { width: 56, height: 56 },
  pick: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  hint: { marginTop: -16, paddingBottom: 24, textAlign: 'center', color: ink.muted },
  closing: { height: 160 },
  rows: { flexGrow: 0, flexShrink: 1 },
  rowsContent: { paddingHorizontal: 4, paddingBottom: 4 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -12 },
});
