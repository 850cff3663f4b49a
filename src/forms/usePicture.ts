import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { appNotification } from '@/api/appNotification';
import { latest } from '@/common/session';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { type PickedFile, type PictureOptions, pickers } from '@/platform/pickers';
import { getAvatarApi, showTryAgain, store, uploadFamilyImage } from '@/store';
import { useFetched } from '@/ui/useFetched';
import { faceFor, type Somebody } from './faceFor';

interface PictureForm {
  /** The stored address. */
  picture: string | null;
  /** Only ever a stored address, or null. */
  onChange: (picture: string | null) => void;
  /** Returns the stored address, or nothing after a failure, whose message it shows. By default `uploadFamilyImage`. */
  upload?: (form: FormData) => Promise<string | null | undefined>;
  /** An avatar is chosen for this person, until the user chooses a picture. */
  avatarFor?: Somebody;
}

const cameraRationale = {
  title: 'App Camera Permission',
  message: 'App needs access to your camera ',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

const uploadForMember = async (form: FormData) => (await store.dispatch(uploadFamilyImage(form)))?.data?.data?.S3link;

async function takeWithCamera(options: PictureOptions) {
  const answer = await permissions.request('camera', cameraRationale);
  if (answer === 'granted' || answer === 'limited') return pickers.camera(options);
  appNotification('error', 'The camera is not allowed', "Allow it in your phone's settings, or use the gallery");
  return null;
}

/**
 * The picture of one person in one form. A new photo is only shown while it uploads: the form gets its stored address,
 * and after a failure the earlier picture is back. A photo whose form is gone or out of sight by then changes nothing.
 */
export function usePicture({ picture, onChange, upload = uploadForMember, avatarFor }: PictureForm) {
  const navigation = useContext(NavigationContext);
  const { data: avatars } = useFetched('getAvatar', { load: getAvatarApi, anew: 'opening' });
  const [isChosen, setIsChosen] = useState(false);
  const [preview, setPreview] = useState<string>();
  const [photo, setPhoto] = useState<string>();
  const [begin] = useState(latest);
  // The form may have changed while the photo was uploaded.
  const report = useRef(onChange);
  useEffect(() => {
    report.current = onChange;
  });
  useEffect(() => () => void begin(), [begin]);

  const first = avatarFor && avatars && faceFor(avatars, avatarFor)?.link;
  const start = useEffectEvent(() => {
    if (first && !isChosen) onChange(first);
  });
  useEffect(() => start(), [first]);

  async function send(file: PickedFile) {
    const isLatest = begin();
    setPreview(file.uri);
    const form = new FormData();
    files.append(form, 'profilePic', file);
    const stored = await upload(form).catch(() => undefined);
    if (!isLatest()) return;
    setPreview(undefined);
    if (!stored || navigation?.isFocused() === false) return;
    setIsChosen(true);
    setPhoto(stored);
    report.current(stored);
  }

  async function pick(take: () => Promise<PickedFile | null>) {
    const file = await take().catch(() => {
      showTryAgain();
      return null;
    });
    if (file) send(file);
    return !!file;
  }

  return {
    /** To be drawn: the new photo while it uploads, else `picture`. */
    shown: preview ?? picture,
    /** A photo of this form, which can be taken again or deleted. */
    isPhoto: !!preview || (!!photo && photo === picture),
    /** The save button shows its spinner. */
    isUploading: !!preview,
    /** An avatar's address, or null to delete the picture. */
    choose: (chosen: string | null) => {
      begin();
      setPreview(undefined);
      setIsChosen(true);
      onChange(chosen);
    },
    /** Both ask for their permission, and give true once a picture is picked. Its upload may still be running. */
    takePhoto: () => pick(() => takeWithCamera({ maxSide: 500 })),
    selectFromGallery: () => pick(() => pickers.gallery({ maxSide: 500, quality: 0.5 })),
  };
}
