import { Fragment, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserProfile } from '@/api/types/profile';
import { plusRing } from '@/assets/icons';
import { contactHeader } from '@/assets/profile/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { saveProfile } from '@/store/actions';
import { ink } from '@/theme/ink';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import type { FormHandle } from '@/ui/FormScroll';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { FieldCard } from '../FieldCard';
import { ProfilePage } from '../ProfilePage';
import { ProfileTextInput } from '../ProfileTextInput';
import { type ContactKind, contactErrors } from './checks';
import { kinds } from './kinds';
import { SecondContact } from './SecondContact';

/** Logs which numbers and addresses the user has. */
export const logContacts = (record: UserProfile) =>
  callTrackEvent('Profile_contact_details', {
    Primary_mobile_no: record.mobileNumber,
    Secondary_mobile_no: record.alternateMobileNumber,
    Primary_email: record.emailAddress,
    Secondary_email: record.alternateEmailAddress,
  });

const order: ContactKind[] = ['phone', 'email'];

interface ContactFormProps {
  record: UserProfile;
  onAdd: (kind: ContactKind) => void;
}

export function ContactForm({ record, onAdd }: ContactFormProps) {
  const [typed, setTyped] = useState<Partial<Record<ContactKind, string>>>({});
  const [editing, setEditing] = useState<ContactKind>();
  const [isTried, setIsTried] = useState(false);
  const [isBusy, run] = useBusy();
  const form = useRef<FormHandle>(null);

  const textOf = (kind: ContactKind) => typed[kind] ?? record[kinds[kind].second] ?? '';
  /** A second contact is checked only if one is stored. */
  const errorOf = (kind: ContactKind) =>
    record[kinds[kind].second] ? contactErrors[kind](textOf(kind), record[kinds[kind].primary]) : undefined;
  const isChanged = order.some((kind) => textOf(kind) !== (record[kinds[kind].second] ?? ''));
  const isVerified = {
    phone: [record.isWhitelisted === true, false],
    email: [record.primaryEmailVerified === true, record.secondaryEmailVerified === true],
  };

  const changes = Object.fromEntries(
    order.filter((kind) => typed[kind] !== undefined).map((kind) => [kinds[kind].second, typed[kind]]),
  );
  const send = async () => {
    const { isSaved } = await saveProfile(changes);
    if (isSaved) logContacts({ ...record, ...changes });
    return isSaved;
  };

  const save = () => {
    setIsTried(true);
    if (order.some(errorOf)) return form.current?.showFirstError();
    run(send, {
      show: (isSaved) => {
        if (!isSaved) return;
        setTyped({});
        setEditing(undefined);
      },
    });
  };

  return (
    <ProfilePage
      title="Contact details"
      picture={contactHeader}
      form={form}
      footer={(isChanged || editing) && <PrimaryAltButton title="Save" loading={isBusy} onPress={save} />}
    >
      <FieldCard isSaving={isBusy}>
        {order.map((kind, index) => {
          const { primary, second, primaryLabel, add, input } = kinds[kind];
          return (
            <Fragment key={kind}>
              {index > 0 && <View style={styles.line} />}
              <ProfileTextInput
                placeHolderName={primaryLabel}
                prefixIconType={input.prefixIconType}
                value={record[primary]}
                isVerified={isVerified[kind][0]}
              />
              {record[second] ? (
                <SecondContact
                  kind={kind}
                  value={textOf(kind)}
                  error={isTried ? errorOf(kind) : undefined}
                  isVerified={isVerified[kind][1]}
                  isEditing={editing === kind}
                  onEdit={() => setEditing(kind)}
                  onChange={(text) => setTyped({ ...typed, [kind]: text })}
                />
              ) : (
                <Touchable aria-label={add} onPress={() => onAdd(kind)} style={styles.add}>
                  <SvgImage source={{ uri: plusRing(ink.brand) }} style={styles.icon} />
                  <TextComponent variant="DMSansSemiBold14" style={styles.link}>
                    {add}
                  </TextComponent>
                </Touchable>
              )}
            </Fragment>
          );
        })}
      </FieldCard>
    </ProfilePage>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: ink.line },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  icon: { width: 24, height: 24 },
  link: { color: ink.brand },
});
