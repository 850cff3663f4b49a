import { Input } from '@/forms/memberFields';
import { NewDob } from '@/forms/NewDob';
import { PictureChoice } from '@/forms/PictureChoice';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { plus } from '@/ui/icons/line';
import type { useBusy } from '@/ui/useBusy';
import { SheetStep } from './FamilySheet';
import { InsuredSwitch } from './InsuredSwitch';
import { Intro } from './Intro';
import type { DashBoardModalProps, SavedMember } from './props';
import { useNewMember } from './useNewMember';

const Plus = drawing(plus(ink.onDark));

interface ObSelectedMemberDetailsProps extends Pick<DashBoardModalProps, 'isAccessKeyScreen' | 'grantAccessKey'> {
  relation: string;
  busy: ReturnType<typeof useBusy>;
  /** Asks for the next member's relation. */
  addAnother: () => void;
  onDone: () => void;
}

/** The second step within the sign-up, where one member may follow another. */
export function ObSelectedMemberDetails({
  relation,
  busy,
  addAnother,
  onDone,
  isAccessKeyScreen,
  grantAccessKey,
}: ObSelectedMemberDetailsProps) {
  const { form, picture, photo, isInsured, setIsInsured, submit, button } = useNewMember({ relation, busy });
  const submitAnd = (goOn: () => void) =>
    submit((saved: SavedMember) => {
      if (isAccessKeyScreen) grantAccessKey?.(saved);
      goOn();
    });

  return (
    <SheetStep
      form={form.place}
      isSaving={busy[0]}
      footer={
        <>
          <ThemeButton
            {...button}
            title="Add another member"
            variant="black"
            SvgIcon={Plus}
            onPress={() => submitAnd(addAnother)}
          />
          <ThemeButton {...button} title="Continue" variant="outline" onPress={() => submitAnd(onDone)} />
        </>
      }
    >
      <Intro relation={relation} />
      <PictureChoice photo={photo} picture={picture} hasIcons hasWarning />
      <Input
        label={`${relation}'s name`}
        value={form.name}
        onChangeText={form.setName}
        error={form.isSubmitted ? form.errors.name : undefined}
      />
      <NewDob value={form.dob} error={form.isSubmitted ? form.errors.dob : undefined} onChange={form.setDob} />
      <InsuredSwitch relation={relation} isInsured={isInsured} onChange={setIsInsured} />
    </SheetStep>
  );
}
