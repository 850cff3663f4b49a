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

const notReady: ReceiptNotice = {
  title: 'Receipt Generation in Progress',
  description: 'Your receipt is being generated. Please try again shortly. Thank you for your patience!',
};
const reason = { ...storageReason, message: 'App needs access to your storage to download the receipt' };

const receipt = () => store.getState().sosPaymentReceipt.data?.data ?? undefined;

/** The receipt of an activation, to be kept and passed on. The server writes it a little later than the activation. */
export function useReceipt(referenceId: Id) {
  const [notice, setNotice] = useState<ReceiptNotice>();
  const [isDownloading, runDownload] = useBusy();
  const [isSharing, runShare] = useBusy();

  const load = async () => {
    await store.dispatch(getSosPaymentReceiptValue({ referenceId }));
    return receipt()?.docLink;
  };

  /** Gives the receipt's address to `use`, and tells why nothing came of it. */
  const withLink = async (use: (address: string) => Promise<unknown>) => {
    try {
      await askForStorage(['storageWrite'], reason);
      const address = await load();
      if (address) await use(address);
      else setNotice(notReady);
    } catch (error) {
      const isRefused = error instanceof NoStorage;
      setNotice(
        isRefused
          ? { title: 'Storage Permission not Granted' }
          : { title: 'Error', description: 'Failed to download the file' },
      );
    }
  };

  const download = () =>
    runDownload(async () => {
      callTrackEvent('SOS_payment_receipt_downloaded');
      await withLink(async (address) => {
        await files.download(address, FILE, PDF, { title: FILE, description: 'File downloaded by download manager.' });
        // iOS shows the document itself.
        if (platformName() === 'ios') return;
        setNotice({ title: 'Download Complete', description: 'The receipt has been downloaded successfully.' });
      });
    });

  const share = () =>
    runShare(async () => {
      callTrackEvent('SOS_payment_receipt_shared');
      const { docLink, content } = receipt() ?? {};
      if (docLink) {
        const message = `Check out my SOS Receipt ${docLink}`;
        await links.share({ title: content, message }).catch(() => undefined);
        return;
      }
      await withLink(async (address) => {
        const path = await files.load(address, FILE);
        await files.share(path, PDF, FILE).catch(() => undefined);
      });
    });

  return { load, download, share, isDownloading, isSharing, notice, closeNotice: () => setNotice(undefined) };
}
