import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { SupportChoice } from '@/api/types/profile';
import { supportHeader } from '@/assets/profile/pictures';
import { Input } from '@/forms/PickerInput';
import { sameScreen } from '@/navigation/sameScreen';
import { callTrackEvent } from '@/platform/analytics';
import { staticDataActions, supportCall, supportSubjects, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import type { FormHandle } from '@/ui/FormScroll';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { FieldCard } from '../FieldCard';
import { ProfilePage } from '../ProfilePage';
import { ProfileTextInput } from '../ProfileTextInput';
import { Attachments, useAttachments } from './Attachments';
import { CategoryField } from './CategoryField';
import { ListField } from './ListField';
import { LONGEST_QUERY, QueryInput } from './QueryInput';
import { SentSheet } from './SentSheet';

/** After this choice the user types the subject or the category. */
const TYPED = 'Others, please specify';

const empty = { subject: '', category: '', query: '' };

/** The form for questions that the app doesn't answer. */
export function Support() {
  const dispatch = useAppDispatch();
  const subjects = useFetched('supportSubject', { load: supportSubjects, anew: 'opening' });
  const [form, setForm] = useState(empty);
  const [typed, setTyped] = useState({ subject: false, category: false });
  const [subjectId, setSubjectId] = useState<Id>();
  const [isTried, setIsTried] = useState(false);
  const [number, setNumber] = useState<Id>();
  const attachments = useAttachments();
  const [isBusy, run] = useBusy();
  const page = useRef<FormHandle>(null);

  useEffect(() => {
    dispatch(staticDataActions.familyModal(false));
    callTrackEvent('App_support_visited');
  }, [dispatch]);

  const chooseSubject = ({ id, value }: SupportChoice) => {
    if (value === TYPED) {
      // The category that was chosen before is sent too.
      setTyped({ ...typed, subject: true });
      setForm({ ...form, subject: '' });
      return;
    }
    setTyped({ subject: false, category: false });
    setForm({ ...form, subject: value, category: '' });
    setSubjectId(id);
  };
  const chooseCategory = ({ value }: SupportChoice) => {
    setTyped({ ...typed, category: value === TYPED });
    setForm({ ...form, category: value === TYPED ? '' : value });
  };

  const errors = {
    subject: form.subject.trim() ? undefined : 'Select the subject',
    category: form.category.trim() || typed.subject ? undefined : 'Select the category',
    query: form.query.trim() ? undefined : 'Enter your query',
  };
  const shownErrors: Partial<typeof errors> = isTried ? errors : {};

  /** Resolves with the number of the request, and shows it in a toast if the user has left the screen. */
  const send = async () => {
    const isStillThere = sameScreen();
    const link = attachments.uploads.map(({ reply }) => reply ?? null);
    const reply = await dispatch(supportCall({ ...form, link }));
    if (reply?.status !== 200) return undefined;
    const given = reply.data.data ?? '';
    if (!isStillThere()) {
      appNotification('success', 'Inquiry submitted', `Your service request number is ${given}.`);
    }
    return given;
  };

  const submit = () => {
    setIsTried(true);
    if (Object.values(errors).some(Boolean) || form.query.length > LONGEST_QUERY) return page.current?.showFirstError();
    run(send, {
      show: (given) => {
        if (given === undefined) return;
        setForm(empty);
        setIsTried(false);
        setNumber(given);
      },
    });
  };

  const typedField = (name: 'subject' | 'category') => (
    <ProfileTextInput
      placeHolderName={TYPED}
      value={form[name]}
      onChangeText={(text) => setForm({ ...form, [name]: text })}
      error={shownErrors[name]}
    />
  );

  return (
    <ProfilePage
      title="Support"
      picture={supportHeader}
      form={page}
      footer={
        <PrimaryAltButton
          title="Submit"
          loading={isBusy || attachments.uploads.some(({ state }) => state === 'sending')}
          onPress={submit}
        />
      }
    >
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        Select a topic that you want support on
      </TextComponent>
      <FieldCard isSaving={isBusy}>
        {typed.subject ? (
          typedField('subject')
        ) : (
          <ListField
            label="Subject"
            title="Select Subject"
            value={form.subject}
            error={shownErrors.subject}
            list={subjects.data?.payload.data}
            dataStatus={subjects.dataStatus}
            retry={subjects.retry}
            onChoose={chooseSubject}
          />
        )}
        {!typed.subject &&
          (typed.category ? (
            typedField('category')
          ) : subjectId === undefined ? (
            <Input placeHolderName="Category" value="" error={shownErrors.category} onChangeText={() => {}} />
          ) : (
            <CategoryField
              subjectId={subjectId}
              value={form.category}
              error={shownErrors.category}
              onChoose={chooseCategory}
            />
          ))}
        <QueryInput
          value={form.query}
          error={shownErrors.query}
          onChangeText={(query) => setForm({ ...form, query })}
        />
        <Attachments {...attachments} />
      </FieldCard>
      {number !== undefined && <SentSheet number={number} onClose={() => setNumber(undefined)} />}
    </ProfilePage>
  );
}

const styles = StyleSheet.create({
  text: { color: ink.muted },
});
