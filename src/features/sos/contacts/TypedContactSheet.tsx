import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { now } from '@/common/clock';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { callTrackEvent } from '@/platform/analytics';
import { action, store } from '@/store';
import type { ChosenContact } from '@/store/slices/sos';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import type { FormHandle } from '@/ui/FormScroll';
import { arrowRight, cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { toggleContact } from './editing';
import type { Role } from './roles';
import { FULL } from './rules';

const Arrow = drawing(arrowRight(ink.onDark));

function nameError(name: string) {
  if (!name) return 'Please enter your full name.';
  if (!/^[A-Za-z\s]+$/.test(name)) return 'Name should not contain numbers/symbols.';
  const isFull = /^(.{1,20})\s(.{1,20})(?:\s(.{1,20}))*$/.test(name);
  return isFull ? undefined : 'Oops! It looks like you entered the wrong name';
}

const numberError = (number: string) =>
  /^[6-9]\d{9}$/.test(number) ? undefined : 'Oops! Enter the correct phone number';

/** Adds the contact to the list, and chooses it if there is room. */
function add(role: Role, contact: ChosenContact) {
  const { contactMembers, selectedManualContacts } = store.getState().contactState;
  const { addContactData, manualSelectedContacts } = action.contactAction;
  store.dispatch(
    contactMembers.length
      ? addContactData([contact, ...contactMembers])
      : manualSelectedContacts([contact, ...selectedManualContacts]),
  );
  if (!toggleContact(role, contact)) appNotification('error', FULL);
}

interface TypedContactSheetProps {
  role: Role;
  onClose: () => void;
}

/** Adds a contact that isn't in the phone book. */
export function TypedContactSheet({ role, onClose }: TypedContactSheetProps) {
  const [typed, setName] = useState('');
  const name = typed.trim();
  const [mobileNumber, setMobileNumber] = useState('');
  const [isSubmitted, setIsSubmitted] = useState(false);
  const form = useRef<FormHandle>(null);
  const errors = { name: nameError(name), number: numberError(mobileNumber) };
  const shown = isSubmitted ? errors : { name: undefined, number: undefined };

  useEffect(() => callTrackEvent(`SOS_add_manually_${role.word}_intent`, { SOS_contact_permission: true }), [role]);

  const isFilled = !!name && !!mobileNumber;
  const submit = () => {
    setIsSubmitted(true);
    if (errors.name || errors.number) return form.current?.showFirstError();
    add(role, {
      name,
      id: String(now()),
      addedBy: 'Manual',
      step: role.step,
      mobileNumber,
      primaryContact: true,
      status: 'Active',
    });
    onClose();
  };

  return (
    <BottomSheet form={form} onClose={onClose}>
      <View style={styles.head}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Add emergency contact
        </TextComponent>
        <Touchable aria-label="Close" hitSlop={12} onPress={onClose}>
          <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
        </Touchable>
      </View>
      <TextInputComponentNew
        autoFocus
        name="name"
        fieldName="Name*"
        prefixIconType="user"
        label="First and last name"
        value={typed}
        validations={{ maxLength: 20 }}
        hasError={!!shown.name}
        message={shown.name}
        onChange={({ value }) => setName(value)}
      />
      <TextInputComponentNew
        name="phoneNumber"
        fieldName="Mobile number*"
        prefixIconType="phone"
        label="Ten digits"
        value={mobileNumber}
        keyboardType="number-pad"
        inputType="number"
        validations={{ maxLength: 10, allowedDecimal: false }}
        hasError={!!shown.number}
        message={shown.number}
        onChange={({ value }) => setMobileNumber(value)}
      />
      <View style={styles.done}>
        <ThemeButton
          title="Done"
          variant={isFilled ? 'blue-new' : 'blue-light'}
          SvgIconAfter={isFilled ? Arrow : undefined}
          onPress={submit}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: ink.text },
  cross: { width: 24, height: 24 },
  done: { marginTop: 12 },
});
