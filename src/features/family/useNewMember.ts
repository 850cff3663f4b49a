import { useState } from 'react';
import { saveMember } from '@/forms/saveMember';
import { usePicture } from '@/forms/usePicture';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyData, useAppDispatch } from '@/store';
import type { useBusy } from '@/ui/useBusy';
import type { SavedMember } from './props';
import { useMemberForm } from './useMemberForm';

interface NewMember {
  relation: string;
  /** The sheet's: it outlives the form. */
  busy: ReturnType<typeof useBusy>;
  start?: { name?: string; dob?: string };
  /** A face is chosen from the start, for this gender where the relation tells none. */
  face?: { gender?: string };
  /** Comes with the end of every save. */
  onTried?: (typed: { name: string; dob: string; isInsured: boolean }) => void;
}

/** What both forms for a new member hold, and how they save it. */
export function useNewMember({ relation, busy: [isSaving, run], start = {}, face, onTried }: NewMember) {
  const dispatch = useAppDispatch();
  const form = useMemberForm(start, relation);
  const [picture, setPicture] = useState<string | null>(null);
  const avatarFor = face && { relation, dob: form.dob, ...face };
  const photo = usePicture({ picture, onChange: setPicture, avatarFor });
  const [isInsured, setIsInsured] = useState(false);
  const [opening] = useState({});

  async function save() {
    const { name, dob } = form;
    const member = { name, dob, relation, insuredStatus: isInsured, photoLink: picture, avatarId: 1 };
    const saved = await saveMember(member, opening);
    if (saved) {
      callTrackEvent(`FM_${saved.familyMemberLabel}_profile_initiated`, {
        FM_relation: saved.familyMemberLabel,
        FM_name: saved.name,
        FM_DOB: saved.dob,
        FM_insured: isInsured,
      });
      await dispatch(fetchFamilyData());
    }
    onTried?.({ name, dob, isInsured });
    return saved;
  }

  return {
    form,
    picture,
    photo,
    isInsured,
    setIsInsured,
    /** Who closes the sheet meanwhile keeps the new member, and has taken back all that was to follow. */
    submit: (next: (saved: SavedMember) => void) => {
      if (form.submit()) void run(save, { show: (saved) => saved && next(saved) });
    },
    /** Of the buttons that submit. */
    button: { disabled: !picture || !form.isFilled, loading: isSaving || photo.isUploading },
  };
}
