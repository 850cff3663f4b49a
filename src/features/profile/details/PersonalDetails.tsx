import { personalHeader } from '@/assets/profile/pictures';
import { useProfileDataHook } from '@/store/hooks';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { ProfilePage } from '../ProfilePage';
import { DetailsForm } from './DetailsForm';

export function PersonalDetails() {
  const [{ hasError, data: record }, reload] = useProfileDataHook();
  if (!record) {
    return (
      <ProfilePage title="Personal details" picture={personalHeader}>
        <DataFetchingCard dataStatus={{ loading: !hasError, hasError }} retryCall={reload} />
      </ProfilePage>
    );
  }
  const { fullName, gender, dob, annualIncome, maritalStatus, pincode, city, state } = record;
  // It starts anew when something in it has changed, and not with every reload.
  const values = JSON.stringify([fullName, gender, dob, annualIncome, maritalStatus, pincode, city, state]);
  return <DetailsForm key={values} record={record} />;
}
