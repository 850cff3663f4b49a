import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { parseDate } from '@/common/rules/dates';
import { BirthDate } from '@/forms/BirthDate';
import { BottomModal } from '@/forms/BottomModal';
import { MemberPhoto } from '@/forms/MemberPhoto';
import { Input, NewInputOb } from '@/forms/memberFields';
import { changeMember } from '@/forms/saveMember';
import { usePicture } from '@/forms/usePicture';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyData, useAppDispatch } from '@/store';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import type { useBusy } from '@/ui/useBusy';
import { SheetStep } from './FamilySheet';
import type { DashBoardModalProps } from './props';
import { useMemberForm } from './useMemberForm';

interface EditFamilyDetailsProps {
  busy: ReturnType<typeof useBusy>;
  member: NonNullable<DashBoardModalProps['filteredFamilyMembers']>;
  onSaved: () => void;
}

/** Changes a member's picture, name and date of birth. The other fields are sent back unchanged. */
export function EditFamilyDetails({ busy: [isSaving, run], member, onSaved }: EditFamilyDetailsProps) {
  const dispatch = useAppDispatch();
  const own = 'photoLink' in member ? member.photoLink : 'profileUrl' in member ? member.profileUrl : null;
  const form = useMemberForm(member, member.relation);
  /** The picture chosen in this form. Until then the member's own picture is shown, which may load late. */
  const [chosen, setChosen] = useState<string | null>();
  const picture = chosen === undefined ? (own ?? null) : chosen;
  const photo = usePicture({ picture, onChange: setChosen });
  const [isPicking, setIsPicking] = useState(false);

  useEffect(() => callTrackEvent('FM_edit_intent'), []);

  async function save() {
    const { name, dob, changes } = form;
    const { familyMemberId, relation, insuredStatus } = member;
    callTrackEvent('FM_edit_details', { Profile_DP: picture ? 'Yes' : 'No', FM_name: name, FM_DOB: dob });
    const saving = changeMember(
      { familyMemberId: familyMemberId ?? '', name, dob, relation, insuredStatus, photoLink: picture, avatarId: 1 },
      { ...changes, ...(chosen !== undefined && { photoLink: chosen }) },
    );
    if (name !== member.name || dob !== member.dob || picture !== (own ?? null)) {
      callTrackEvent('FM_edit_details', { FM_name: name, FM_DOB: dob, Profile_DP: picture });
    }
    const isSaved = Boolean(await saving);
    // The member is saved even if the list can't be loaded now.
    if (isSaved) await dispatch(fetchFamilyData());
    return isSaved;
  }

  const date = parseDate(form.dob);
  return (
    <SheetStep
      form={form.place}
      isSaving={isSaving}
      footer={
        <ThemeButton
          title="Done"
          variant="black"
          disabled={!picture || !form.isFilled}
          loading={isSaving || photo.isUploading}
          onPress={() => form.submit() && run(save, { show: (isSaved) => isSaved && onSaved() })}
        />
      }
    >
      <MemberPhoto photo={photo} hasWarning>
        <ThemeButton
          title={photo.shown ? 'Change' : 'Upload'}
          variant="black"
          size="m"
          onPress={() => setIsPicking(true)}
        />
        {photo.shown && <ThemeButton title="Delete" variant="red-solid" size="m" onPress={() => photo.choose(null)} />}
      </MemberPhoto>
      <Input
        label={`${member.relation}'s name`}
        value={form.name}
        onChangeText={form.setName}
        error={form.isSubmitted ? form.errors.name : undefined}
      />
      <BirthDate
        Field={NewInputOb}
        value={form.dob}
        shown={date && form.dob === member.dob ? dayjs(date).format('MMMM D, YYYY') : form.dob}
        error={form.isSubmitted ? form.errors.dob : undefined}
        onChange={form.setDob}
      />
      {isPicking && (
        <BottomModal {...photo} toggleModal={() => setIsPicking(false)} avatars={{ picture, onChoose: photo.choose }} />
      )}
    </SheetStep>
  );
}
