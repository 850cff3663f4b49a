/*
 * Fetches the tutorial's address with the signed-in user's tokens and plays the first one in a
 * sheet.
 */
import { getSosHomeScreenVideo } from '@/api';
import { signedInTokens } from '@/store';
import { useLoad } from '@/ui/useLoad';
import { VideoSheet } from '@/ui/VideoSheet';

/** How the emergency service works, as a short video. */
export function TutorialSheet({ onClose }: { onClose: () => void }) {
  const { reply, dataStatus, retry } = useLoad(() => getSosHomeScreenVideo({ type: 'HOME_PAGE', ...signedInTokens() }));
  // Undefined without a reply, with a false status or with an empty list.
  const url = reply?.data.status ? reply.data.data?.[0]?.url : undefined;
  return (
    <VideoSheet url={url} label="How Vantiro SOS works" loading={dataStatus.loading} retry={retry} onClose={onClose} />
  );
}
