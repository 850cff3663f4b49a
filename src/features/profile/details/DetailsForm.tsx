import dayjs from 'dayjs';
import { useState } from 'react';
import type { UserProfile } from '@/api/types/profile';
import { personalHeader } from '@/assets/profile/pictures';
import { GENDER_OPTIONS, MARITAL_STATUS_OPTIONS } from '@/common/constants';
import { parseDate } from '@/common/rules/dates';
import { Input } from '@/forms/PickerInput';
import { SelectValueModalNew } from '@/forms/SelectValueModalNew';
import { callTrackEvent, setUserAttribute } from '@/platform/analytics';
import { saveProfile } from '@/store/actions';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { useBusy } from '@/ui/useBusy';
import { FieldCard } from '../FieldCard';
import { ProfilePage } from '../ProfilePage';
import { ProfileTextInput } from '../ProfileTextInput';
import { CODE_LENGTH, usePincode } from './usePincode';

const asOptions = (values: string[]) => values.map((value) => ({ label: value, value }));

const lists = {
  gender: { label: 'Gender', title: 'Gender', option: GENDER_OPTIONS },
  annualIncome: {
    label: 'Annual income',
    title: 'Annual Income',
    option: asOptions(['1-5 lakhs', '5-10 lakhs', '10-15 lakhs', '15-20 lakhs', '20-25 lakhs', '25 lakhs +']),
  },
  maritalStatus: {
    label: 'Marital status',
    title: 'Marital status',
    option: asOptions(MARITAL_STATUS_OPTIONS.map(({ value }) => value)),
  },
};

type Listed = keyof typeof lists;

function birthday(dob: string | undefined) {
  const date = parseDate(dob);
  return date ? dayjs(date).format('DD MMMM YYYY') : dob;
}

export function DetailsForm({ record }: { record: UserProfile }) {
  const [chosen, setChosen] = useState<Partial<Record<Listed, string>>>({});
  const [open, setOpen] = useState<Listed>();
  const pincode = usePincode(record);
  const [isBusy, run] = useBusy();

  const values = { ...record, ...chosen };
  const hasChosen = Object.keys(lists).some((name) => values[name as Listed] !== record[name as Listed]);
  const canSave = pincode.isComplete && (hasChosen || pincode.isChanged);

  const save = () =>
    run(async () => {
      const sent = { ...chosen, ...pincode.place };
      const { isSaved } = await saveProfile(sent);
      if (!isSaved) return;
      setUserAttribute('gender', values.gender);
      setUserAttribute('City', sent.city);
      setUserAttribute('State', sent.state);
      setUserAttribute('Pincode', sent.pincode);
      setUserAttribute('Marital status', values.maritalStatus);
      setUserAttribute('Annual income', values.annualIncome);
      callTrackEvent('Profile_personal_details', {
        User_name: record.fullName,
        User_gender: values.gender,
        User_income: values.annualIncome,
        User_martial_status: values.maritalStatus,
        User_Pincode: sent.pincode,
      });
    });

  const picker = (name: Listed) => (
    <Input placeHolderName={lists[name].label} value={values[name]} onChangeText={() => setOpen(name)} />
  );

  return (
    <ProfilePage
      title="Personal details"
      picture={personalHeader}
      footer={canSave && <PrimaryAltButton title="Save" loading={isBusy || pincode.isLooking} onPress={save} />}
    >
      <FieldCard>
        <ProfileTextInput placeHolderName="Name" value={record.fullName} />
        {picker('gender')}
        <ProfileTextInput placeHolderName="Date of birth" value={birthday(record.dob)} />
        {picker('annualIncome')}
        {picker('maritalStatus')}
        <ProfileTextInput
          placeHolderName="Pincode"
          value={pincode.text}
          onChangeText={pincode.change}
          keyboardType="numeric"
          maxLength={CODE_LENGTH}
        />
        <ProfileTextInput placeHolderName="City" value={pincode.place.city} />
        <ProfileTextInput placeHolderName="State" value={pincode.place.state} />
      </FieldCard>
      {open && (
        <SelectValueModalNew
          modalVisible
          label={lists[open].title}
          option={lists[open].option}
          selectedValue={values[open]}
          onChange={(value) => setChosen({ ...chosen, [open]: String(value) })}
          toggleModal={() => setOpen(undefined)}
        />
      )}
    </ProfilePage>
  );
}
