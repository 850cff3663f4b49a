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
import { type UploadProgress, useUploads } from '@/forms/useUploads';
import { callTrackEvent } from '@/platform/analytics';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/pickers';
import { showFailure } from '@/store';
import { useBusy } from '@/ui/useBusy';

interface DocumentsOptions {
  pick: () => Promise<PickedFile | null>;
  /** Photographs of pages. */
  isScanned: boolean;
  familyMemberId: MemberId;
  policyId?: Id;
  vehicleId?: Id | null;
}

/** The documents of one upload sheet: they lie at the server, and only a confirm makes an import of them. */
export function useDocuments({ pick, isScanned, familyMemberId, policyId, vehicleId }: DocumentsOptions) {
  const isFamily = !isUser(familyMemberId);
  const [isPicking, runPick] = useBusy();
  const [isConfirming, runConfirm] = useBusy();
  const [isClosing, runClose] = useBusy();
  const [deleting, setDeleting] = useState<number[]>([]);
  /** Files that the user has taken back while they were on their way. */
  const unwanted = useRef(new WeakSet<PickedFile>());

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
  // What is being confirmed or deleted must neither change nor go.
  const isHeld = isConfirming || isClosing;

  const removeAll = () => {
    for (const { id } of uploads) remove(id);
  };

  const removeOne = async (id: number) => {
    const upload = uploads.find((each) => each.id === id);
    if (!upload || isHeld || deleting.includes(id)) return;
    if (upload.reply) {
      setDeleting((ids) => [...ids, id]);
      const isGone = await discard([upload.reply.documentId]);
      setDeleting((ids) => ids.filter((each) => each !== id));
      if (!isGone) return;
    } else if (upload.state === 'sending') unwanted.current.add(upload.file);
    remove(id);
  };

  /** Empties the list, here and at the server. What can't be deleted there stays. */
  const close = async () => {
    if (isHeld) return;
    const underway = uploads.filter(({ state }) => state === 'sending');
    for (const { file } of underway) unwanted.current.add(file);
    if (documentIds.length === 0) return removeAll();
    await runClose(async () => {
      if (await discard(documentIds)) removeAll();
      else for (const { file } of underway) unwanted.current.delete(file);
    });
  };

  /** Gives true once the server has taken the documents in. */
  const confirm = async (uploadedJpgsBelongToSamePolicy: boolean) => {
    if (isHeld || deleting.length > 0 || documentIds.length === 0) return false;
    const payload: DocumentConfirmation = {
      documentIds,
      uploadedJpgsBelongToSamePolicy,
      ...(vehicleId && { motorVehicleId: vehicleId }),
    };
    let isConfirmed = false;
    await runConfirm(async () => {
      const reply = isFamily
        ? await documentsConfirmForFamily([{ familyMemberId }, { payload }])
        : await documentsConfirm(payload);
      isConfirmed = reply.status === 200;
      if (isConfirmed) removeAll();
      else showFailure(reply);
    });
    return isConfirmed;
  };

  return {
    uploads,
    documentIds,
    deleting,
    isPicking,
    isConfirming,
    isClosing,
    add: () => runPick(add),
    retry: (id: number) => !isHeld && retry(id),
    remove: removeOne,
    close,
    confirm,
  };
}
