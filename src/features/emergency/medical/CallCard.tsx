import { StyleSheet, View } from 'react-native';
import type { SosContact } from '@/api/types/sos';
import { getInitials } from '@/common/rules/texts';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { ContactCard, type ContactCardProps } from '../ContactCard';
import { useNotice } from '../useNotice';

/** Of a single word its first two letters. */
const lettersOf = (name: string) =>
  name.includes(' ') ? getInitials(name) : [...name].slice(0, 2).join('').toUpperCase();

interface CallCardProps extends Pick<ContactCardProps, 'title' | 'icon'> {
  contact: SosContact;
}

/** Calls the family's doctor or its insurance agent. */
export function CallCard({ title, contact, icon }: CallCardProps) {
  const { dial, notice } = useNotice();
  const call = async () => {
    const hasOpened = await dial(contact.mobileNumber);
    callTrackEvent('SOS_ME_doctor_clicked', { SOS_contact_exist: hasOpened ? 'True' : 'False' });
  };
  return (
    <>
      <ContactCard
        isDark
        picture={
          <View style={styles.disc}>
            <TextComponent variant="PoppinBold12" style={styles.letters}>
              {lettersOf((contact.name ?? '').trim())}
            </TextComponent>
          </View>
        }
        title={title}
        icon={icon}
        text={contact.name}
        onPress={() => void call()}
      />
      {notice}
    </>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ink.onDark,
  },
  letters: { color: ink.text },
});
