import { useState } from 'react';
import { getSosHomeScreenVideo } from '@/api';
import { heldTokens } from '@/store';
import { useLoad } from '@/ui/useLoad';
import { VideoSheet } from '@/ui/VideoSheet';

/** How the emergency service works, as a short video. */
export function TutorialSheet({ onClose }: { onClose: () => void }) {
  const [url, setUrl] = useState<string>();
  const { dataStatus, retry } = useLoad(async () => {
    const reply = await getSosHomeScreenVideo({ type: 'HOME_PAGE', ...heldTokens() });
    const found = reply.status === 200 && reply.data.status ? reply.data.data?.[0]?.url : undefined;
    setUrl(found);
    return found ? reply : undefined;
  });
  return (
    <VideoSheet
      url={url}
      label="How Vantiro SOS works"
      loading={dataStatus.loading}
      retry={() => void retry()}
      onClose={onClose}
    />
  );
}
