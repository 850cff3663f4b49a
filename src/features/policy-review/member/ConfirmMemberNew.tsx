import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { parseDate } from '@/common/rules/dates';
import { BirthDate } from '@/forms/BirthDate';
import { Input, NewInputOb } from '@/forms/memberFields';
import { PictureChoice } from '@/forms/PictureChoice';
import { SelectInputComponent } from '@/forms/SelectInputComponent';
import { usePicture } from '@/forms/usePicture';
import type { PolicyReviewRoutes } from '@/navigation/params/policy-review';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Dialog } from '@/ui/Dialog';
import type { FormHandle } from '@/ui/FormScroll';
import { MemberPage } from './MemberPage';
import { useMemberToConfirm } from './useMemberToConfirm';

/** Adds a person whom the user has picked from the people found in the policies. */
export function ConfirmMemberNew({ route }: { route: { params?: PolicyReviewRoutes['ConfirmMember'] } }) {
  const step = useMemberToConfirm(route.params);
  const { member, number, count, isLast, relations } = step;

  const [name, setName] = useState(member?.name ?? '');
  const [dob, setDob] = useState(member?.dob ?? '');
  const [chosen, setChosen] = useState<string>();
  // The relations may come later than the screen.
  const relation = chosen ?? relations.find((each) => each === member?.relation) ?? '';
  const [picture, setPicture] = useState<string | null>(null);
  const photo = usePicture({ picture, onChange: setPicture });
  const [isSubmitted, setIsSubmitted] = useState(false);
  const form = useRef<FormHandle>(null);
  const [isAdded, setIsAdded] = useState(false);

  const errors = {
    name: name.trim() ? undefined : 'Name is required',
    dob: dob ? undefined : 'Have you forgotten your DOB? Enter correct DOB.',
    relation: relation ? undefined : 'Select the relationship',
  };
  const complaints: Partial<typeof errors> = isSubmitted ? errors : {};
  const submit = () => {
    setIsSubmitted(true);
    // After the save this relation may no longer be among the options.
    setChosen(relation);
    if (Object.values(errors).some(Boolean)) form.current?.showFirstError();
    else step.save({ name, dob, relation, picture }, () => setIsAdded(true));
  };

  const date = parseDate(dob);
  const close = () => setIsAdded(false);
  return (
    <MemberPage
      step={step}
      form={form}
      footer={
        <ThemeButton
          title={isLast ? 'Go to Kinvara' : `Next member (${number} of ${count})`}
          disabled={!picture}
          loading={step.isSaving || photo.isUploading}
          onPress={submit}
        />
      }
    >
      <PictureChoice photo={photo} picture={picture} isListed hasWarning />
      <Input label="Family member name" value={name} onChangeText={setName} error={complaints.name} />
      <BirthDate
        Field={NewInputOb}
        value={dob}
        shown={date ? dayjs(date).format('MMMM D, YYYY') : dob}
        error={complaints.dob}
        onChange={setDob}
      />
      <SelectInputComponent
        inputV2
        prefixIconType="heart"
        label="Relationship"
        value={relation}
        validations={{ option: relations.map((each) => ({ value: each, label: each })) }}
        onChange={({ value }) => setChosen(value)}
        hasError={!!complaints.relation}
        message={complaints.relation}
      />
      {isAdded && (
        <Dialog
          title={`${number} members added to dashboard`}
          description="You can now effortlessly manage and track insurance policies for these members"
          buttons={[
            {
              text: 'Done',
              variant: 'blue',
              flex: 1,
              onPress: () => {
                close();
                step.goOn();
              },
            },
          ]}
          onClose={close}
          onPress={close}
        />
      )}
    </MemberPage>
  );
}
