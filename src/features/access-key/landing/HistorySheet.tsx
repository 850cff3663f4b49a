import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { AccessKeyHistoryEntry, AccessKeyMember } from '@/api/types/accessKey';
import { userCheck, userCross } from '@/assets/icons';
import { getPolicyHistoryDetailsValue } from '@/store';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { cross } from '@/ui/icons/kit';
import { calendar } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';
import { Member } from '../Member';
import { Fact, waysOf } from './Notices';

/** Empty if the text isn't a date. */
function dayOf(time: string | undefined) {
  const date = dayjs(time ?? null);
  return date.isValid() ? date.format('DD MMMM YYYY') : '';
}

interface HistorySheetProps {
  member: AccessKeyMember;
  onClose: () => void;
}

/** What was shared with a member over time, the latest change first. */
export function HistorySheet({ member, onClose }: HistorySheetProps) {
  const { data, dataStatus, retry } = useFetched(
    'historyDetails',
    { load: getPolicyHistoryDetailsValue, anew: 'opening', mayBeNull: true },
    member.familyId,
  );
  const entries = data?.data?.historyDetails ?? [];

  return (
    <BottomSheet onClose={onClose}>
      <View role="dialog" aria-label={`History of ${member.name}`} style={styles.sheet}>
        <Member person={member} photo={member.profileUrl} isOff={member.status === 'Disabled'}>
          <Touchable aria-label="Close" hitSlop={10} onPress={onClose}>
            <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
          </Touchable>
        </Member>
        {dataStatus.loading || dataStatus.hasError ? (
          <View style={styles.wait}>
            <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
          </View>
        ) : (
          entries.map((entry, index) => <Entry key={index} entry={entry} isStart={index === entries.length - 1} />)
        )}
      </View>
    </BottomSheet>
  );
}

function Entry({ entry, isStart }: { entry: AccessKeyHistoryEntry; isStart: boolean }) {
  const isOff = entry.status === 'Disabled';
  return (
    <View style={styles.entry}>
      {!isOff && <Fact icon={calendar} text={entry.notificationFrequency} />}
      <Fact
        icon={isOff && !isStart ? userCross : userCheck}
        text={isOff ? 'Access removed' : waysOf(entry).trim()}
        color={isOff ? ink.dangerText : undefined}
      />
      <TextComponent variant="DMSansRegular12" style={styles.day}>
        {`${isStart ? 'Started' : 'Edited'} on ${dayOf(entry.updatedAt) || 'an unknown day'}`}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12 },
  cross: { width: 24, height: 24 },
  wait: { height: 160 },
  entry: { gap: 6, paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  day: { color: ink.muted },
});
