import { personalHeader } from '@/assets/profile/pictures';
import { useProfileDataHook } from '@/store/hooks';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { ProfilePage } from '../ProfilePage';
import { DetailsForm } from './DetailsForm';

export function PersonalDetails() {
  const [{ data: record, ...dataStatus }, reload] = useProfileDataHook();
  if (!record) {
    return (
      <ProfilePage title="Personal details" picture={personalHeader}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={reload} />
      </ProfilePage>
    );
  }
  return <DetailsForm record={record} />;
}
