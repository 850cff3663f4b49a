import { ScrollView, StyleSheet, View } from 'react-native';
import type { ChosenContact } from '@/store/slices/sos';
import { ink } from '@/theme/ink';
import { ContactAvatar } from '@/ui/ContactAvatar';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface ChosenContactsProps {
  contacts: ChosenContact[];
  onRemove: (contact: ChosenContact) => void;
}

/** The contacts that are chosen for a role, the primary contact first. A tap removes a contact. */
export const ChosenContacts = ({ contacts, onRemove }: ChosenContactsProps) =>
  contacts.length > 0 && (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.list}
    >
      {contacts.map((contact, index) => (
        <Touchable
          key={contact.mobileNumber}
          aria-label={index === 0 ? `Remove Primary ${contact.name}` : `Remove ${contact.name}`}
          onPress={() => onRemove(contact)}
          style={styles.chip}
        >
          <View>
            <ContactAvatar
              contact={{ ...contact, profileUrl: null }}
              size={56}
              color={ink.onDark}
              background={ink.brand}
              variant="DMSansSemiBold14"
            />
            <View style={styles.remove}>
              <SvgImage source={{ uri: cross(ink.onDark) }} style={styles.cross} />
            </View>
            {index === 0 && (
              <View style={styles.primary}>
                <TextComponent variant="DMSansSemiBold10" style={styles.green}>
                  Primary
                </TextComponent>
              </View>
            )}
          </View>
          <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.name}>
            {contact.name}
          </TextComponent>
        </Touchable>
      ))}
    </ScrollView>
  );

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  list: { gap: 10, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  chip: { alignItems: 'center', gap: 8, width: 72 },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: '#6A6D76',
  },
  cross: { width: 12, height: 12 },
  primary: {
    position: 'absolute',
    bottom: -6,
    alignSelf: 'center',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: '#DDF6EB',
  },
  green: { color: '#067A49' },
  name: { color: ink.text },
});
