import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { insuredOff, insuredOn } from '@/assets/family/pictures';
import { BirthDate } from '@/forms/BirthDate';
import { NewInputFamilyDate } from '@/forms/memberFields';
import { PictureChoice } from '@/forms/PictureChoice';
import { saveMember } from '@/forms/saveMember';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { usePicture } from '@/forms/usePicture';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyData, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { useBusy } from '@/ui/useBusy';
import { SheetStep } from './FamilySheet';
import { Intro } from './Intro';
import type { DashBoardModalProps, SavedMember } from './props';
import type { ChosenRelation } from './RelationshipDetails';
import { useMemberForm } from './useMemberForm';

interface SelectedMemberDetailsProps
  extends ChosenRelation,
    Pick<DashBoardModalProps, 'isAccessKeyScreen' | 'grantAccessKey' | 'motorClubName' | 'prefillData' | 'ObModal'> {
  /** The sheet's: it outlives this form. */
  busy: ReturnType<typeof useBusy>;
  /** What follows the save. */
  onSaved: (member: SavedMember, isInsured: boolean) => void;
  /** In place of that, within the sign-up. */
  addAnother: () => void;
}

/** The second step: who the new member is. */
export function SelectedMemberDetails({
  relation,
  label,
  busy: [isSaving, run],
  onSaved,
  addAnother,
  ObModal,
  isAccessKeyScreen,
  grantAccessKey,
  motorClubName,
  prefillData,
}: SelectedMemberDetailsProps) {
  const dispatch = useAppDispatch();
  const form = useMemberForm({ name: motorClubName || prefillData?.name, dob: prefillData?.dob }, relation);
  const [picture, setPicture] = useState<string | null>(null);
  const photo = usePicture({
    picture,
    onChange: setPicture,
    avatarFor: ObModal ? undefined : { relation, dob: form.dob, gender: prefillData?.gender },
  });
  const [isInsured, setIsInsured] = useState(false);

  async function save() {
    const { name, dob } = form;
    const saved = await saveMember({
      name,
      dob,
      relation,
      insuredStatus: isInsured,
      photoLink: picture,
      avatarId: 1,
    });
    if (saved) {
      callTrackEvent(`FM_${saved.familyMemberLabel}_profile_initiated`, {
        FM_relation: saved.familyMemberLabel,
        FM_name: saved.name,
        FM_DOB: saved.dob,
        FM_insured: isInsured,
      });
      await dispatch(fetchFamilyData());
    }
    if (!ObModal)
      callTrackEvent(`FM_${label}_profile_initiated`, { FM_name: name, FM_DOB: dob, FM_insured: isInsured });
    return saved;
  }

  /** Who closes the sheet meanwhile keeps the new member, and has taken back all that was to follow. */
  const submit = (next: (saved: SavedMember) => void) =>
    form.submit() && run(save, { show: (saved) => saved && next(saved) });
  const finish = (saved: SavedMember) => {
    if (isAccessKeyScreen) grantAccessKey?.(saved);
    onSaved(saved, isInsured);
  };

  const done = {
    disabled: !picture || !form.isFilled,
    loading: isSaving || photo.isUploading,
    onPress: () => submit(finish),
  };
  const footer = ObModal ? (
    <>
      <ThemeButton {...done} title="Add another member" variant="black" onPress={() => submit(addAnother)} />
      <ThemeButton {...done} title="Continue" variant="outline" />
    </>
  ) : (
    <ThemeButtonNew {...done} title="Done" showArrow />
  );

  return (
    <SheetStep footer={footer}>
      <Intro />
      <TextComponent variant="DMSansSemiBold16" role="heading" style={{ color: ink.text }}>
        {relation}’s details
      </TextComponent>
      <PictureChoice photo={photo} picture={picture} />
      <View style={styles.fields}>
        <TextInputComponentNew
          name="name"
          label={`${relation}'s name`}
          fieldName={`${relation}'s name`}
          value={form.name}
          validations={{ maxLength: 40 }}
          onChange={({ value }) => form.setName(value)}
          hasError={form.isSubmitted && !!form.errors.name}
          message={form.isTyped || form.isSubmitted ? form.errors.name : undefined}
        />
        <BirthDate
          Field={NewInputFamilyDate}
          value={form.dob}
          error={form.isSubmitted ? form.errors.dob : undefined}
          onChange={form.setDob}
        />
      </View>
      {(ObModal || !isAccessKeyScreen) && (
        <View style={styles.insured}>
          <TextComponent variant="DMSansMedium14" style={styles.question}>
            Is your {relation} insured?
          </TextComponent>
          <Touchable
            role="switch"
            aria-checked={isInsured}
            aria-label={`Is your ${relation} insured?`}
            hitSlop={12}
            onPress={() => setIsInsured(!isInsured)}
          >
            <SvgImage source={{ uri: isInsured ? insuredOn : insuredOff }} style={styles.switch} />
          </Touchable>
        </View>
      )}
    </SheetStep>
  );
}

const styles = StyleSheet.create({
  // The fields' own cards are white as well.
  fields: { margin: -12 },
  insured: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  question: { flexShrink: 1, color: ink.text },
  switch: { width: 38, height: 24 },
});
