import { useState } from 'react';
import { usePicture } from '@/forms/usePicture';
import { useAppSelector } from '@/store';
import { savePicture, saveProfile } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** The picture that the profile shows, and the ways to change it. `onEnd` comes when one of them is over. */
export function useProfilePicture(onEnd: () => void) {
  const held = useAppSelector(({ userProfileData }) => userProfileData.data?.profileImageUrl);
  const [picture, setPicture] = useState(held ?? null);
  /** Sent once: after a failure only another avatar is sent. */
  const [tried, setTried] = useState<string>();
  const [isSaving, run] = useBusy();

  const { shown, isUploading, takePhoto, selectFromGallery } = usePicture({
    picture,
    onChange: setPicture,
    upload: async (form) => {
      const stored = await savePicture(form);
      // Also when the profile is out of sight by then.
      if (stored) setPicture(stored);
      onEnd();
      return stored;
    },
  });

  const chooseAvatar = (link: string) => {
    if (link === tried) return;
    run(async () => {
      setTried(link);
      const { isSaved } = await saveProfile({ profileImageUrl: link });
      if (!isSaved) return;
      setTried(undefined);
      setPicture(link);
      onEnd();
    });
  };

  return { shown, isBusy: isSaving || isUploading, chooseAvatar, takePhoto, selectFromGallery };
}
