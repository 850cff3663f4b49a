import { useState } from 'react';
import type { Id } from '@/api/types/common';
import { callTrackEvent } from '@/platform/analytics';
import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { askForStorage, NoStorage, storageReason } from '@/platform/storageAccess';
import { getSosPaymentReceiptValue, store } from '@/store';
import { useBusy } from '@/ui/useBusy';

const FILE = 'SOS_Receipt.pdf';
const PDF = 'application/pdf';

interface ReceiptNotice {
  title: string;
  description?: string;
}

interface Loaded {
  notice?: ReceiptNotice;
  /** Where the phone keeps it. */
  path?: string;
}

const saved: ReceiptNotice = {
  title: 'Download Complete',
  description: 'The receipt has been downloaded successfully.',
};
const notReady: ReceiptNotice = {
  title: 'Receipt Generation in Progress',
  description: 'Your receipt is being generated. Please try again shortly. Thank you for your patience!',
};
const reason = { ...storageReason, message: 'App needs access to your storage to download the receipt' };

const receipt = () => store.getState().sosPaymentReceipt.data?.data ?? undefined;

/** Saves and shares the receipt of an activation. The server writes the receipt a few seconds after the activation. */
export function useReceipt(referenceId: Id) {
  const [notice, setNotice] = useState<ReceiptNotice>();
  const [isDownloading, runDownload] = useBusy();
  const [isSharing, runShare] = useBusy();

  const load = async () => {
    await store.dispatch(getSosPaymentReceiptValue({ referenceId }));
    return receipt()?.docLink;
  };

  /** Gives what `use` makes of the receipt's address, or a notice. `failure` is its text if there is no address yet. */
  const withLink = async (use: (address: string) => Promise<Loaded>, failure: string): Promise<Loaded> => {
    let description = failure;
    try {
      await askForStorage(['storageWrite'], reason);
      const address = await load();
      if (!address) return { notice: notReady };
      description = 'Failed to download the file';
      return await use(address);
    } catch (error) {
      const isRefused = error instanceof NoStorage;
      return { notice: isRefused ? { title: 'Storage Permission not Granted' } : { title: 'Error', description } };
    }
  };

  const save = () =>
    withLink(async (address) => {
      await files.download(address, FILE, PDF, { title: FILE, description: 'File downloaded by download manager.' });
      // iOS shows the document itself.
      return { notice: platformName() === 'ios' ? undefined : saved };
    }, 'Failed to download receipt');
  const download = () => {
    callTrackEvent('SOS_payment_receipt_downloaded');
    return runDownload(save, { show: ({ notice }) => setNotice(notice) });
  };

  const share = () => {
    callTrackEvent('SOS_payment_receipt_shared');
    const { docLink, content } = receipt() ?? {};
    if (docLink) {
      const message = `Check out my SOS Receipt ${docLink}`;
      return runShare(() => links.share({ title: content, message }).catch(() => undefined));
    }
    return runShare(
      () =>
        withLink(
          async (address) => ({ path: await files.load(address, FILE) }),
          'Failed to download and share receipt',
        ),
      {
        show: ({ notice }) => setNotice(notice),
        lead: ({ path }) => path && void files.share(path, PDF, FILE).catch(() => undefined),
      },
    );
  };

  return { load, download, share, isDownloading, isSharing, notice, closeNotice: () => setNotice(undefined) };
}
