import { useRef, useState } from 'react';
import {
  documentsConfirm,
  documentsConfirmForFamily,
  documentsDelete,
  documentsDeleteForFamily,
  documentsUpload,
  documentsUploadForFamily,
} from '@/api';
import type { Id } from '@/api/types/common';
import type { DocumentConfirmation, UploadedDocument } from '@/api/types/policyImports';
import { isUser, type MemberId } from '@/common/members';
import { turns } from '@/common/turns';
import { type UploadProgress, useUploads } from '@/forms/useUploads';
import { callTrackEvent } from '@/platform/analytics';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/pickers';
import { action, fetchFamilyDashboardData, showFailure, useAppDispatch } from '@/store';
import { useBusy } from '@/ui/useBusy';

interface DocumentsOptions {
  /** Whether the sheet is open. */
  isOpen: boolean;
  pick: () => Promise<PickedFile | null>;
  /** Photographs of pages. */
  isScanned: boolean;
  familyMemberId: MemberId;
  policyId?: Id;
  vehicleId?: Id | null;
}

/** The documents of one upload sheet. The server holds them, and imports them once they are confirmed. */
export function useDocuments({ isOpen, pick, isScanned, familyMemberId, policyId, vehicleId }: DocumentsOptions) {
  const dispatch = useAppDispatch();
  const isFamily = !isUser(familyMemberId);
  const [isPicking, runPick] = useBusy();
  const [isConfirming, runConfirm] = useBusy(isOpen);
  const [isClosing, runClose] = useBusy(isOpen);
  const [deleting, setDeleting] = useState<number[]>([]);
  /** Files that the user removed while they were being uploaded. */
  const unwanted = useRef(new WeakSet<PickedFile>());
  /** Documents whose confirmation has no answer yet, or got none. The server may have imported them. */
  const unsure = useRef<Id[]>([]);
  // The user may open the sheet again while the last confirmation is on its way.
  const [inTurn] = useState(turns);

  const discard = async (documentIds: Id[]) => {
    const reply = isFamily
      ? await documentsDeleteForFamily([{ familyMemberId }, { payload: { documentIds } }])
      : await documentsDelete({ documentIds });
    return reply.status === 200;
  };

  const send = async (file: PickedFile, onProgress: (progress: UploadProgress) => void, isRetry: boolean) => {
    const form = new FormData();
    files.append(form, 'policyDoc', file);
    form.append('isScannedUpload', String(isScanned));
    const upload = isFamily ? documentsUploadForFamily : documentsUpload;
    const reply = await upload(form, {
      familyMemberId,
      policyId,
      motorVehicleId: vehicleId,
      onUploadProgress: onProgress,
    });
    const documentId = reply.data?.data?.documentId;
    if (!isRetry) {
      if (documentId) callTrackEvent('Upload_policy_status', { Status: 'Uploaded' });
      else callTrackEvent('Status', { Status: 'Revoked' });
    }
    if (reply.data && !documentId) throw new Error('The document was not stored');
    if (documentId && unwanted.current.has(file)) {
      void discard([documentId]);
      throw new Error('The document was taken back');
    }
    return reply;
  };

  const { uploads, add, retry, remove } = useUploads<UploadedDocument>({ pick, send });
  const documentIds = uploads.flatMap(({ reply }) => (reply ? [reply.documentId] : []));

  /** Removes rows and deletes their documents at the server. If that fails, the rows stay. */
  const discardRows = async (rows: typeof uploads) => {
    const ids = rows.map(({ id }) => id);
    const stored = rows.flatMap(({ reply }) => (reply ? [reply.documentId] : []));
    const underway = rows.filter(({ state }) => state === 'sending');
    for (const { file } of underway) unwanted.current.add(file);
    setDeleting((others) => [...others, ...ids]);
    const isGone = !stored.length || (await discard(stored));
    setDeleting((others) => others.filter((id) => !ids.includes(id)));
    if (isGone) for (const id of ids) remove(id);
    else for (const { file } of underway) unwanted.current.delete(file);
  };

  const confirmOnly = async (ids: Id[], uploadedJpgsBelongToSamePolicy: boolean) => {
    const payload: DocumentConfirmation = {
      documentIds: ids,
      uploadedJpgsBelongToSamePolicy,
      ...(vehicleId && { motorVehicleId: vehicleId }),
    };
    const before = unsure.current;
    unsure.current = ids;
    const reply = isFamily
      ? await documentsConfirmForFamily([{ familyMemberId }, { payload }])
      : await documentsConfirm(payload);
    if (reply.status !== 200) {
      if (reply.response) unsure.current = before;
      showFailure(reply);
      return Promise.reject(reply);
    }
    for (const each of uploads) if (each.reply && ids.includes(each.reply.documentId)) remove(each.id);
  };

  /** Resolves once the server has taken all documents. */
  const sendConfirmation = async (isOnePolicy: boolean) => {
    const isUnsure = (id: Id) => unsure.current.includes(id);
    // Sent once more alone, they begin no second import. Sent with others, they would.
    const batches = [documentIds.filter(isUnsure), documentIds.filter((id) => !isUnsure(id))];
    for (const ids of batches) if (ids.length) await confirmOnly(ids, isOnePolicy);
    // The rows that are left have failed.
    for (const { id } of uploads) remove(id);
    if (policyId) {
      if (isFamily) dispatch(fetchFamilyDashboardData(familyMemberId));
      dispatch(action.dashboardDataAction.reloadDashboardData());
    }
    // The home loads its imports again.
    dispatch(action.homeAction.stateChange({ lastCarouselPendingLoaded: 0 }));
  };

  return {
    uploads,
    documentIds,
    deleting,
    isPicking,
    isConfirming,
    isClosing,
    add: () => runPick(add),
    retry: (id: number) => !isConfirming && retry(id),
    remove: (id: number) => {
      const row = uploads.find((each) => each.id === id);
      if (row && !isConfirming && !deleting.includes(id)) void discardRows([row]);
    },
    /** Empties the list. */
    close: (show: () => void) => runClose(() => discardRows(uploads), { show }),
    confirm: (isOnePolicy: boolean, next: { show: () => void; lead: () => void }) =>
      runConfirm(() => inTurn(() => sendConfirmation(isOnePolicy)), next),
  };
}
