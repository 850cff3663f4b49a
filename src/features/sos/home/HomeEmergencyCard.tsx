import { StyleSheet, View } from 'react-native';
import type { SosContact } from '@/api/types/sos';
import { plusRing, receiver } from '@/assets/icons';
import { primaryFirst } from '@/common/rules/contacts';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { useSosDetails } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { ContactAvatar } from '@/ui/ContactAvatar';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { dial } from '@/ui/dial';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { type Role, roles } from '../contacts/roles';

interface HomeEmergencyCardProps {
  onExpand: (role: Role) => void;
}

/** The primary contact of each role, or the invitation to add a contact. */
export function HomeEmergencyCard({ onExpand }: HomeEmergencyCardProps) {
  const { details, dataStatus, retry } = useSosDetails();
  if (!details) {
    return (
      <View style={[styles.card, styles.waiting]}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  const rows = roles.map((role) => ({ role, contact: primaryFirst(details[role.list])[0] }));
  return (
    <View style={[styles.card, rows.every(({ contact }) => contact) && styles.complete]}>
      {rows.map(({ role, contact }) =>
        contact ? (
          <AddedRow key={role.step} role={role} contact={contact} onExpand={() => onExpand(role)} />
        ) : (
          <MissingRow key={role.step} role={role} />
        ),
      )}
    </View>
  );
}

function AddedRow({ role, contact, onExpand }: { role: Role; contact: SosContact; onExpand: () => void }) {
  const call = () => {
    void dial(contact.mobileNumber);
    callTrackEvent(`SOS_HP_${role.word}_call_clicked`);
  };
  const expand = () => {
    callTrackEvent(`SOS_HP_${role.word}_contact_expand_clicked`);
    onExpand();
  };
  return (
    <View style={styles.row}>
      <ContactAvatar contact={contact} color={ink.onDark} background="#374257" variant="DMSansRegular14" />
      <View style={styles.texts}>
        <View style={styles.line}>
          <TextComponent variant="DMSansRegular14" numberOfLines={1} style={[styles.text, styles.wide]}>
            {contact.name}
          </TextComponent>
          <Touchable aria-label={`All contacts: ${role.name}`} hitSlop={8} onPress={expand} style={styles.expand}>
            <SvgImage source={{ uri: chevronDown(ink.text) }} style={styles.phone} />
          </Touchable>
        </View>
        <View style={styles.line}>
          <TextComponent variant="DMSansBold16" style={[styles.title, styles.number]}>
            {contact.mobileNumber}
          </TextComponent>
          <Touchable aria-label={`Call ${contact.name}, ${role.chip}`} hitSlop={12} onPress={call} style={styles.chip}>
            <SvgImage source={{ uri: receiver(ink.brand) }} style={styles.phone} />
            <TextComponent variant="DMSansSemiBold10" style={styles.blue}>
              {role.chip}
            </TextComponent>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

function MissingRow({ role }: { role: Role }) {
  const add = () => {
    callTrackEvent(`SOS_HP_${role.word}_add_contact_clicked`);
    navigate('SosNavigator', { screen: 'SetupSOS', params: { step: role.step, isEdit: true } });
  };
  return (
    <Touchable onPress={add} style={styles.row}>
      <SvgImage source={{ uri: role.picture }} style={styles.picture} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold16" style={styles.title}>
          {role.add}
        </TextComponent>
        <TextComponent variant="DMSansRegular14" style={styles.text}>
          {role.use}
        </TextComponent>
      </View>
      <SvgImage source={{ uri: plusRing(ink.brand) }} style={styles.plus} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 8, borderRadius: 12, backgroundColor: ink.onDark },
  waiting: { height: 160 },
  complete: { backgroundColor: '#E6EEFE' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  // Ten digits: a number is never cut, and a longer one breaks at its blanks.
  number: { flex: 1, minWidth: 100 },
  title: { color: ink.text },
  text: { color: '#374257' },
  blue: { color: ink.brand },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    // Also below the number, where it has no room beside it.
    marginLeft: 'auto',
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  phone: { width: 12, height: 12 },
  expand: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picture: { width: 40, height: 40 },
  plus: { width: 24, height: 24 },
});
