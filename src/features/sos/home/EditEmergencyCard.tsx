import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SosContact, SosContacts } from '@/api/types/sos';
import { receiver } from '@/assets/icons';
import { primaryFirst } from '@/common/rules/contacts';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ContactAvatar } from '@/ui/ContactAvatar';
import { dial } from '@/ui/dial';
import { drawing } from '@/ui/drawing';
import { Fields } from '@/ui/Fields';
import { pencil } from '@/ui/icons/kit';
import { plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { saveContacts } from '../contacts/editing';
import type { Role } from '../contacts/roles';

const Plus = drawing(plus(ink.onDark));

interface EditEmergencyCardProps {
  role: Role;
  /** Opens the choice of this role's contacts. */
  onAdd: () => void;
  onClose: () => void;
}

/** Lists all contacts of one role, to call them and to set the primary contact. */
export function EditEmergencyCard({ role, onAdd, onClose }: EditEmergencyCardProps) {
  const details = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails);
  const contacts = primaryFirst(details[role.list]);
  const [isEditing, setIsEditing] = useState(false);
  const [primary, setPrimary] = useState(contacts[0]?.mobileNumber);
  const [isBusy, run] = useBusy();

  const add = () => {
    callTrackEvent(`SOS_HP_${role.word}_add`);
    onAdd();
  };
  const edit = () => {
    callTrackEvent(`SOS_HP_${role.word}_edit`);
    setIsEditing(true);
  };
  const save = () => {
    const change = (each: Role, saved: SosContacts) =>
      each === role
        ? saved[role.list]?.map((contact) => ({ ...contact, primaryContact: contact.mobileNumber === primary }))
        : saved[each.list];
    return run(() => saveContacts(change), { show: (isSaved) => isSaved && onClose() });
  };

  const endOf = (contact: SosContact) => {
    if (!isEditing) {
      return (
        <Touchable
          aria-label={`Call ${contact.name}`}
          hitSlop={8}
          onPress={() => void dial(contact.mobileNumber)}
          style={styles.call}
        >
          <SvgImage source={{ uri: receiver('#067A49') }} style={styles.icon} />
        </Touchable>
      );
    }
    const isPrimary = contact.mobileNumber === primary;
    return (
      <Touchable
        aria-label={isPrimary ? `Primary: ${contact.name}` : `Set primary: ${contact.name}`}
        hitSlop={8}
        onPress={() => setPrimary(contact.mobileNumber)}
        style={[styles.chip, !isPrimary && styles.other]}
      >
        <TextComponent variant="DMSansSemiBold12" style={isPrimary ? styles.green : styles.title}>
          {isPrimary ? 'Primary' : 'Set primary'}
        </TextComponent>
      </Touchable>
    );
  };

  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.head}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.texts, styles.title]}>
          Emergency contacts
        </TextComponent>
        {!isEditing && (
          <>
            <SecondaryButton
              title="Add"
              variant="filled"
              isLeftIcon
              ImageComponent={Plus}
              textInputVariant="DMSansSemiBold12"
              style={styles.add}
              onPress={add}
            />
            {contacts.length > 1 && (
              <Touchable aria-label="Change the primary contact" hitSlop={8} onPress={edit} style={styles.edit}>
                <SvgImage source={{ uri: pencil(ink.text) }} style={styles.icon} />
              </Touchable>
            )}
          </>
        )}
      </View>
      <Fields isSaving={isBusy} style={styles.contacts}>
        {contacts.map((contact, index) => (
          <View key={contact.mobileNumber} style={[styles.row, index > 0 && styles.ruled]}>
            <ContactAvatar contact={{ ...contact, profileUrl: null }} color={ink.text} background="#EEF1F6" />
            <View style={styles.texts}>
              <TextComponent variant="DMSansSemiBold14" style={styles.title}>
                {contact.name}
              </TextComponent>
              <TextComponent variant="DMSansRegular12" style={styles.number}>
                {contact.mobileNumber}
              </TextComponent>
            </View>
            {endOf(contact)}
          </View>
        ))}
      </Fields>
      <View style={styles.foot}>
        <ThemeButton
          title={isEditing ? 'Save' : 'Done'}
          variant="blue-new"
          textVariant="DMSansSemiBold16"
          loading={isBusy}
          onPress={isEditing ? () => void save() : onClose}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { color: ink.text },
  number: { color: ink.muted },
  green: { color: '#067A49' },
  add: { height: 32, marginTop: 0, paddingVertical: 0, borderRadius: 16 },
  edit: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
  icon: { width: 16, height: 16 },
  contacts: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  ruled: { paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  call: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#DDF6EB',
  },
  chip: { justifyContent: 'center', height: 28, paddingHorizontal: 12, borderRadius: 14 },
  other: { borderWidth: 1, borderColor: ink.line, backgroundColor: ink.surface },
  foot: { marginTop: 12 },
});
