import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { userPlus } from '@/assets/icons';
import { noContacts } from '@/assets/sos/pictures';
import { permissions } from '@/platform/permissions';
import { useAppSelector } from '@/store';
import type { ChosenContact } from '@/store/slices/sos';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ContactAvatar } from '@/ui/ContactAvatar';
import { drawing } from '@/ui/drawing';
import { check } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { ChosenContacts } from './ChosenContacts';
import { choose, toggleContact } from './editing';
import { readPhoneBook } from './phoneBook';
import type { Role } from './roles';
import { FULL, has, without } from './rules';

const UserPlus = drawing(userPlus(ink.brand));

interface ContactListingProps {
  /** Typed-in contacts first. */
  contacts: ChosenContact[];
  role: Role;
  onTypeIn: () => void;
}

/** Up to three contacts are chosen here for one role; the first one is the primary contact. */
export function ContactListing({ contacts, role, onTypeIn }: ContactListingProps) {
  const chosen = useAppSelector(({ contactState }) => contactState[role.chosen]);
  const isAllowed = useAppSelector(({ contactState }) => contactState.isContactPermission);
  const [isFull, setIsFull] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isBusy, run] = useBusy();

  useEffect(() => () => clearTimeout(hiding.current), []);

  const toggle = (contact: ChosenContact) => {
    if (toggleContact(role, contact)) return;
    setIsFull(true);
    clearTimeout(hiding.current);
    hiding.current = setTimeout(() => setIsFull(false), 1000);
  };

  const setPrimary = (contact: ChosenContact) =>
    choose(role, [...chosen.filter((other) => has([contact], other)), ...without(chosen, contact)]);

  const allow = () =>
    run(() => readPhoneBook({ ask: true }), { lead: (isAllowed) => !isAllowed && void permissions.openSettings() });

  const firstOfPhone = contacts.findIndex(({ addedBy }) => !addedBy);

  return (
    <View style={styles.page}>
      <ChosenContacts contacts={chosen} onRemove={toggle} />
      {contacts.length > 0 ? (
        <FlatList
          data={contacts}
          keyExtractor={({ id, mobileNumber }, index) => `${id} ${mobileNumber} ${index}`}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          renderItem={({ item, index }) => (
            <>
              {index > 0 && index === firstOfPhone && (
                <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.heading}>
                  Phone contacts
                </TextComponent>
              )}
              <ContactRow
                contact={item}
                isChosen={has(chosen, item)}
                isPrimary={chosen[0]?.mobileNumber === item.mobileNumber}
                isLast={index === contacts.length - 1}
                onPress={() => toggle(item)}
                onSetPrimary={() => setPrimary(item)}
              />
            </>
          )}
        />
      ) : (
        <View style={styles.empty}>
          <SvgImage source={{ uri: noContacts }} style={styles.picture} />
        </View>
      )}
      {!isAllowed && (
        <View style={styles.panel}>
          <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
            Contact permission denied
          </TextComponent>
          <TextComponent variant="DMSansMedium14" style={styles.text}>
            Granting access to your contacts enables us to promptly connect with your emergency contacts
          </TextComponent>
          <View style={styles.buttons}>
            <View style={styles.button}>
              <ThemeButton title="Allow access" variant="blue-new" loading={isBusy} onPress={() => void allow()} />
            </View>
            <View style={styles.button}>
              <ThemeButton title="Add manually" variant="blue-outline-new" SvgIcon={UserPlus} onPress={onTypeIn} />
            </View>
          </View>
        </View>
      )}
      {isFull && (
        <View style={styles.full}>
          <TextComponent role="alert" variant="DMSansMedium12" style={styles.white}>
            {FULL}
          </TextComponent>
        </View>
      )}
    </View>
  );
}

interface ContactRowProps {
  contact: ChosenContact;
  isChosen: boolean;
  isPrimary: boolean;
  isLast: boolean;
  onPress: () => void;
  onSetPrimary: () => void;
}

const ContactRow = ({ contact, isChosen, isPrimary, isLast, onPress, onSetPrimary }: ContactRowProps) => (
  <View style={[styles.row, !isLast && styles.ruled]}>
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      aria-label={[contact.name, contact.mobileNumber, isPrimary && 'Primary'].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.person}
    >
      <ContactAvatar
        contact={contact}
        color={isChosen ? ink.onDark : ink.text}
        background={isChosen ? '#374257' : '#EEF1F6'}
      />
      <View style={styles.texts}>
        <TextComponent variant="DMSansMedium14" numberOfLines={1} style={styles.title}>
          {contact.name}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.number}>
          {contact.mobileNumber}
        </TextComponent>
      </View>
      {isPrimary && (
        <View style={styles.primary}>
          <TextComponent variant="DMSansSemiBold10" style={styles.green}>
            Primary
          </TextComponent>
        </View>
      )}
    </Touchable>
    {isChosen && !isPrimary && (
      <Touchable
        aria-label={`Set primary: ${contact.name}`}
        hitSlop={12}
        onPress={onSetPrimary}
        style={styles.setPrimary}
      >
        <TextComponent variant="DMSansSemiBold10" style={styles.number}>
          Set Primary
        </TextComponent>
      </Touchable>
    )}
    {/* For the eye and the finger; the row itself is the control. */}
    <Touchable aria-hidden tabIndex={-1} hitSlop={8} onPress={onPress} style={[styles.mark, isChosen && styles.marked]}>
      {isChosen && <SvgImage source={{ uri: check(ink.onDark) }} style={styles.tick} />}
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { marginTop: 16, marginBottom: 4, color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  ruled: { borderBottomWidth: 1, borderColor: ink.line },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  texts: { flex: 1, gap: 2 },
  title: { color: ink.text },
  text: { color: '#374257' },
  number: { color: ink.muted },
  primary: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 10, backgroundColor: '#DDF6EB' },
  green: { color: '#067A49' },
  setPrimary: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 10,
    backgroundColor: ink.surface,
  },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderColor: '#91A2C2',
    borderRadius: 6,
  },
  marked: { borderColor: ink.brand, backgroundColor: ink.brand },
  tick: { width: 16, height: 16 },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 16,
    marginVertical: 24,
    borderRadius: 16,
    backgroundColor: ink.surface,
  },
  picture: { width: 200, height: 140 },
  panel: {
    gap: 8,
    padding: 16,
    paddingBottom: 24,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: ink.onDark,
    boxShadow: '0px -2px 12px rgba(7, 12, 26, 0.12)',
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
  full: {
    position: 'absolute',
    bottom: 44,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 274,
    height: 50,
    borderRadius: 24,
    backgroundColor: '#E72445',
  },
  white: { color: ink.onDark },
});
