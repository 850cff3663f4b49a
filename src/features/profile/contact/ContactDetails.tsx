import { useEffect, useEffectEvent, useState } from 'react';
import { contactHeader } from '@/assets/profile/pictures';
import { useProfileDataHook } from '@/store/hooks';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { ProfilePage } from '../ProfilePage';
import { AddContactSheet } from './AddContactSheet';
import { ContactForm, logContacts } from './ContactForm';
import type { ContactKind } from './checks';
import { GmailPrompt } from './GmailPrompt';

/** How the user can be reached. */
export function ContactDetails() {
  const [{ data: record, ...dataStatus }, reload] = useProfileDataHook();
  const [adding, setAdding] = useState<ContactKind>();

  const logVisit = useEffectEvent(() => logContacts(record ?? {}));
  useEffect(() => logVisit(), []);

  if (!record) {
    return (
      <ProfilePage title="Contact details" picture={contactHeader}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={reload} />
      </ProfilePage>
    );
  }
  return (
    <>
      <ContactForm record={record} onAdd={setAdding} />
      {adding && <AddContactSheet kind={adding} record={record} onClose={() => setAdding(undefined)} />}
      <GmailPrompt />
    </>
  );
}
