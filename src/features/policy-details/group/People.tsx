import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { EventDoctorContact, GroupPolicyRecord } from '@/api/types/policies';
import { receiver } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { dial } from '@/ui/dial';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { SlideUp } from './SlideUp';

interface InsuredMembersProps {
  members: GroupPolicyRecord['insuredMemberDetails'];
  onClose: () => void;
}

/** The people whom an employer's policy covers. */
export const InsuredMembers = ({ members, onClose }: InsuredMembersProps) => (
  <SlideUp title="Insured members" isComing={!members?.length} share={0.5} onClose={onClose}>
    {members?.map(({ fullName, relation }, index) => (
      <View key={`${fullName} ${relation}`} style={[styles.member, index > 0 && styles.ruled]}>
        <TextComponent variant="DMSansSemiBold14" style={styles.name}>
          {fullName || 'N/A'}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.grey}>
          {relation}
        </TextComponent>
      </View>
    ))}
  </SlideUp>
);

/** Calls a doctor, or says at once that the number is missing. */
const call = ({ phoneNumber }: EventDoctorContact) =>
  phoneNumber ? dial(phoneNumber) : appNotification('error', 'Something went wrong!', '');

interface EventDoctorsProps {
  doctors: EventDoctorContact[];
  onClose: () => void;
}

/** The doctors to call during an event. */
export const EventDoctors = ({ doctors, onClose }: EventDoctorsProps) => (
  <SlideUp title="Emergency doctors" share={0.9} onClose={onClose}>
    {doctors.map((doctor) => (
      <View key={`${doctor.name} ${doctor.phoneNumber}`} style={styles.doctor}>
        <View style={styles.badge}>
          <TextComponent variant="DMSansSemiBold14" style={styles.initials}>
            {doctor.initials}
          </TextComponent>
        </View>
        <TextComponent variant="DMSansMedium14" style={[styles.name, styles.grow]}>
          {`${doctor.name} (${doctor.title ?? ''})`}
        </TextComponent>
        <Touchable aria-label={`Call ${doctor.name}`} hitSlop={4} onPress={() => void call(doctor)} style={styles.call}>
          <SvgImage source={{ uri: receiver(ink.onDark) }} style={styles.receiver} />
        </Touchable>
      </View>
    ))}
    <OnboardButton title="Done" showArrow={false} onPress={onClose} />
  </SlideUp>
);

const styles = StyleSheet.create({
  member: { gap: 2 },
  ruled: { paddingTop: 12, borderTopWidth: 1, borderTopColor: ink.line },
  name: { color: ink.text },
  grey: { color: ink.muted },
  doctor: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#E6EEFE',
  },
  initials: { color: ink.brand },
  grow: { flex: 1 },
  call: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ink.good,
  },
  receiver: { width: 20, height: 20 },
});
