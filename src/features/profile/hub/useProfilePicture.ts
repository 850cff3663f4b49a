import { usePicture } from '@/forms/usePicture';
import { useAppSelector } from '@/store';
import { savePicture, saveProfile } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** The picture that the profile shows, and the ways to change it. `onEnd` closes the sheet that offers them. */
export function useProfilePicture(isSheetOpen: boolean, onEnd: () => void) {
  // Until the profile has loaded, the picture from the sign-in is shown.
  const picture = useAppSelector(
    ({ userProfileData, authState }) => (userProfileData.data ?? authState.userDetails)?.profileImageUrl ?? null,
  );
  const [isSaving, run] = useBusy(isSheetOpen);

  const { shown, isUploading, takePhoto, selectFromGallery } = usePicture({
    picture,
    // `savePicture` has put the new picture into the store.
    onChange: () => {},
    upload: (form) => {
      const saving = savePicture(form);
      void run(() => saving, { show: onEnd });
      return saving;
    },
  });

  const chooseAvatar = (profileImageUrl: string) =>
    run(() => saveProfile({ profileImageUrl }), { show: ({ isSaved }) => isSaved && onEnd() });

  return { shown, isBusy: isSaving || isUploading, chooseAvatar, takePhoto, selectFromGallery };
}
