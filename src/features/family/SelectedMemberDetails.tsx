import { StyleSheet, View } from 'react-native';
import { BirthDate } from '@/forms/BirthDate';
import { NewInputFamilyDate } from '@/forms/memberFields';
import { PictureChoice } from '@/forms/PictureChoice';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { callTrackEvent } from '@/platform/analytics';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import type { useBusy } from '@/ui/useBusy';
import { SheetStep } from './FamilySheet';
import { InsuredSwitch } from './InsuredSwitch';
import { Intro } from './Intro';
import type { DashBoardModalProps, SavedMember } from './props';
import type { ChosenRelation } from './RelationshipDetails';
import { useNewMember } from './useNewMember';

interface SelectedMemberDetailsProps
  extends ChosenRelation,
    Pick<DashBoardModalProps, 'isAccessKeyScreen' | 'grantAccessKey' | 'motorClubName' | 'prefillData'> {
  busy: ReturnType<typeof useBusy>;
  /** Called after the save. */
  onSaved: (member: SavedMember, isInsured: boolean) => void;
}

/** The second step: the new member's picture, name and date of birth. */
export function SelectedMemberDetails({
  relation,
  label,
  busy,
  onSaved,
  isAccessKeyScreen,
  grantAccessKey,
  motorClubName,
  prefillData,
}: SelectedMemberDetailsProps) {
  const { form, picture, photo, isInsured, setIsInsured, submit, button } = useNewMember({
    relation,
    busy,
    start: { name: motorClubName || prefillData?.name, dob: prefillData?.dob },
    found: prefillData,
    face: { gender: prefillData?.gender },
    onTried: (typed) =>
      callTrackEvent(`FM_${label}_profile_initiated`, {
        FM_name: typed.name,
        FM_DOB: typed.dob,
        FM_insured: typed.isInsured,
      }),
  });
  const finish = (saved: SavedMember) => {
    if (isAccessKeyScreen) grantAccessKey?.(saved);
    onSaved(saved, isInsured);
  };

  return (
    <SheetStep
      form={form.place}
      isSaving={busy[0]}
      footer={<ThemeButtonNew {...button} title="Done" showArrow onPress={() => submit(finish)} />}
    >
      <Intro relation={relation} />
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
      {!isAccessKeyScreen && <InsuredSwitch relation={relation} isInsured={isInsured} onChange={setIsInsured} />}
    </SheetStep>
  );
}

const styles = StyleSheet.create({
  // The fields' own cards are white as well.
  fields: { margin: -12 },
});
