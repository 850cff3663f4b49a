import { StyleSheet, View } from 'react-native';
import type { AccessKeyMember } from '@/api/types/accessKey';
import { ink } from '@/theme/ink';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { bell, calendar, document } from '@/ui/icons/line';
import { Pill } from '@/ui/Pill';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { Member } from '../Member';
import { useReport } from '../useReport';
import { Fact, waysOf } from './Notices';

const Document = drawing(document(ink.brand));

interface SharedMemberProps {
  member: AccessKeyMember;
  onOpen: () => void;
}

/** Somebody who can see policies, or could until the access was switched off. */
export function SharedMember({ member, onOpen }: SharedMemberProps) {
  const [isLoadingReport, openReport] = useReport(member);
  const isOff = member.status === 'Disabled';
  return (
    <View role="group" aria-label={member.name} style={[styles.card, isOff && styles.off]}>
      <Member
        person={member}
        photo={member.profileUrl}
        isOff={isOff}
        mark={isOff && <Pill text="Disabled" colors={{ color: ink.muted, backgroundColor: '#E9EDF5' }} />}
      >
        <Touchable aria-label={`Change access of ${member.name}`} hitSlop={12} onPress={onOpen} style={styles.open}>
          <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
        </Touchable>
      </Member>
      <View style={styles.facts}>
        <Fact icon={calendar} text={member.notificationFrequency} />
        <Fact icon={bell} text={waysOf(member).trim()} />
      </View>
      <ThemeButtonNew
        title="Shared PDF report"
        variant="outline"
        SvgIcon={Document}
        loading={isLoadingReport}
        onPress={openReport}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  off: { opacity: 0.8 },
  open: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: ink.surface,
  },
  arrow: { width: 20, height: 20 },
  facts: { flexDirection: 'row', gap: 16 },
});
