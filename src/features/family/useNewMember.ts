import { useState } from 'react';
import { saveMember } from '@/forms/saveMember';
import { usePicture } from '@/forms/usePicture';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyData, useAppDispatch } from '@/store';
import type { useBusy } from '@/ui/useBusy';
import type { DashBoardModalProps, SavedMember } from './props';
import { useMemberForm } from './useMemberForm';

interface NewMember {
  relation: string;
  /** Belongs to the sheet, which stays open longer than the form. */
  busy: ReturnType<typeof useBusy>;
  start?: { name?: string; dob?: string };
  /** The person in the user's policies who is added. */
  found?: DashBoardModalProps['prefillData'];
  /** With this, an avatar is chosen from the start. The gender counts where the relation doesn't imply one. */
  face?: { gender?: string };
  /** Called after every save, also a failed one. */
  onTried?: (typed: { name: string; dob: string; isInsured: boolean }) => void;
}

/** The state of both forms for a new member, and their save. */
export function useNewMember({ relation, busy: [isSaving, run], start = {}, found, face, onTried }: NewMember) {
  const dispatch = useAppDispatch();
  const form = useMemberForm(start, relation);
  const [picture, setPicture] = useState<string | null>(null);
  const avatarFor = face && { relation, dob: form.dob, ...face };
  const photo = usePicture({ picture, onChange: setPicture, avatarFor });
  const [isInsured, setIsInsured] = useState(false);
  const [opening] = useState({});

  async function save() {
    const { name, dob } = form;
    const { suggestedFMId } = found ?? {};
    const member = { suggestedFMId, name, dob, relation, insuredStatus: isInsured, photoLink: picture, avatarId: 1 };
    const saved = await saveMember(member, opening, found);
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
    /** If the user closes the sheet during the save, the member is still added, but `next` isn't called. */
    submit: (next: (saved: SavedMember) => void) => {
      if (form.submit()) void run(save, { show: (saved) => saved && next(saved) });
    },
    /** Props for the buttons that submit the form. */
    button: { disabled: !picture || !form.isFilled, loading: isSaving || photo.isUploading },
  };
}
