import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserProfile } from '@/api/types/profile';
import { personalHeader } from '@/assets/profile/pictures';
import { GENDER_OPTIONS, MARITAL_STATUS_OPTIONS } from '@/common/constants';
import { parseDate } from '@/common/rules/dates';
import { Input } from '@/forms/PickerInput';
import { SelectValueModalNew } from '@/forms/SelectValueModalNew';
import { callTrackEvent, setUserAttribute } from '@/platform/analytics';
import { saveProfile } from '@/store/actions';
import { ink } from '@/theme/ink';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { calendar } from '@/ui/icons/line';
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
  const canSave = pincode.isComplete && !pincode.hasFailed && (hasChosen || pincode.isChanged);

  const send = async () => {
    const { isSaved } = await saveProfile({ ...chosen, ...pincode.change });
    if (!isSaved) return false;
    const { city, state, pincode: code } = { ...record, ...pincode.change };
    setUserAttribute('gender', values.gender);
    setUserAttribute('City', city);
    setUserAttribute('State', state);
    setUserAttribute('Pincode', code);
    setUserAttribute('Marital status', values.maritalStatus);
    setUserAttribute('Annual income', values.annualIncome);
    callTrackEvent('Profile_personal_details', {
      User_name: record.fullName,
      User_gender: values.gender,
      User_income: values.annualIncome,
      User_martial_status: values.maritalStatus,
      User_Pincode: code,
    });
    return true;
  };
  const save = () =>
    run(send, {
      show: (isSaved) => {
        if (!isSaved) return;
        setChosen({});
        pincode.type(undefined);
      },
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
      <FieldCard isSaving={isBusy}>
        <ProfileTextInput placeHolderName="Name" value={record.fullName} />
        {picker('gender')}
        <ProfileTextInput placeHolderName="Date of birth" value={birthday(record.dob)} endIcon={calendar(ink.muted)} />
        {picker('annualIncome')}
        {picker('maritalStatus')}
        <ProfileTextInput
          placeHolderName="Pincode"
          value={pincode.text}
          onChangeText={pincode.type}
          keyboardType="numeric"
          inputType="number"
          maxLength={CODE_LENGTH}
        />
        {pincode.hasFailed ? (
          <View style={styles.failure}>
            <DataFetchingCard dataStatus={{ loading: false, hasError: true }} retryCall={pincode.look} />
          </View>
        ) : (
          <>
            <ProfileTextInput placeHolderName="City" value={pincode.place.city} />
            <ProfileTextInput placeHolderName="State" value={pincode.place.state} />
          </>
        )}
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

const styles = StyleSheet.create({ failure: { height: 120 } });
