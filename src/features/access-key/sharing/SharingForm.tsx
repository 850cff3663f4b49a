import { type ReactNode, type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { GRANT_ACCESS_TEXT } from '@/common/constants';
import { CheckBox } from '@/forms/CheckBox';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { drawing } from '@/ui/drawing';
import { Fields } from '@/ui/Fields';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { plus } from '@/ui/icons/line';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { PolicyPicker } from '../picking/PolicyPicker';
import { ContactBox } from './ContactBox';
import type { Contacts, Way } from './contacts';
import { FREQUENCY } from './request';

const Plus = drawing(plus(ink.brand));

interface SharingFormProps {
  form: RefObject<FormHandle | null>;
  /** The member's row. */
  member: ReactNode;
  /** The shared policies, each with a button to remove it. */
  policies: ReactNode;
  /** For the sheet with the other policies. Undefined if there are no others. */
  picker?: { familyId: Id; selection: readonly Id[]; onToggle: (ids: Id[]) => void };
  frequencyTitle: string;
  contacts: Contacts;
  onContacts: (contacts: Contacts) => void;
  sharesLater: boolean;
  onSharesLater: (sharesLater: boolean) => void;
  /** The access is off: only what concerns later policies can be changed. */
  isResting?: boolean;
  isSaving: boolean;
}

/** The policies that a member can see, and the ways to notify them. */
export function SharingForm(props: SharingFormProps) {
  const { form, member, policies, picker, frequencyTitle, contacts, onContacts, isResting = false } = props;
  const [edited, setEdited] = useState<Way>();
  const [isPicking, setIsPicking] = useState(false);

  const contactBox = (way: Way) => (
    <ContactBox
      way={way}
      contact={contacts[way]}
      onChange={(change) => {
        onContacts({ ...contacts, [way]: { ...contacts[way], ...change } });
        // "Add" was refused.
        if (change.error) form.current?.showFirstError();
      }}
      isEditing={edited === way}
      onEdit={(isEditing) => setEdited(isEditing ? way : undefined)}
      isResting={isResting}
    />
  );

  return (
    <>
      <FormScroll ref={form} showsVerticalScrollIndicator={false}>
        <Fields isSaving={props.isSaving} style={styles.content}>
          <View style={styles.member}>{member}</View>
          {policies}
          {picker && (
            <View style={styles.more}>
              <ThemeButtonNew
                title="Add more policy"
                variant="outline"
                size="m"
                SvgIcon={Plus}
                disabled={isResting}
                onPress={() => setIsPicking(true)}
              />
            </View>
          )}
          <TextComponent variant="DMSansSemiBold16_4" role="heading" style={styles.title}>
            {frequencyTitle}
          </TextComponent>
          <View style={styles.frequency}>
            <TextComponent variant="DMSansMedium14" style={styles.title}>
              {FREQUENCY}
            </TextComponent>
          </View>
          <View>
            <TextComponent variant="DMSansSemiBold16_4" role="heading" style={styles.title}>
              Notification
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.hint}>
              Select the mode of notifying the family members
            </TextComponent>
          </View>
          {contactBox('whatsapp')}
          {contactBox('email')}
          <CheckBox
            label={GRANT_ACCESS_TEXT}
            value={props.sharesLater}
            onChange={({ value }) => props.onSharesLater(!!value)}
          />
        </Fields>
      </FormScroll>
      {picker && isPicking && (
        <SheetLayer onClose={() => setIsPicking(false)}>
          <View style={styles.sheet}>
            <View style={styles.sheetTitle}>
              <SheetTitle title="Add policy" onClose={() => setIsPicking(false)} />
            </View>
            <PolicyPicker {...picker} />
          </View>
        </SheetLayer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  member: { padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  more: { alignItems: 'flex-start' },
  title: { color: ink.text },
  hint: { color: ink.muted },
  frequency: {
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#F6F7FA',
  },
  sheetTitle: { padding: 16, paddingBottom: 0 },
  sheet: {
    flexShrink: 1,
    height: SIZES.height * 0.6,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
});
