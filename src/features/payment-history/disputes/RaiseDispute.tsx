import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { leaveScreen } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { Entering, fadeIn } from '@/ui/Entering';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { Tabs } from '@/ui/Tabs';
import { TextComponent } from '@/ui/TextComponent';
import { CheckComplaintFields } from './CheckComplaintFields';
import { QueryFields } from './QueryFields';

const tabs = [
  {
    key: 'transaction',
    label: 'Query Transaction',
    text: 'You can verify the status of your Online Transaction by entering your mobile number or transaction ref id.',
  },
  {
    key: 'status',
    label: 'Check Complaint Status',
    text: 'STEP 1 - Please enter Complaint ID and select type of complaint.',
  },
  {
    key: 'history',
    label: 'Complaint History',
    text: 'To view status of complaint made, please select the date range.',
  },
] as const;

const colors = { selected: '#2A71FD', other: ink.onDark, otherLabel: ink.text, otherLine: ink.line };

/** Asks about payments and complaints. Each tab begins with empty fields. */
export function RaiseDispute() {
  const [selected, setSelected] = useState<(typeof tabs)[number]['key']>('transaction');
  const tab = tabs.find(({ key }) => key === selected);
  return (
    <AboveKeyboard style={styles.page}>
      <PrimaryHeader title="Raise dispute" goBack={leaveScreen} />
      <Tabs tabs={tabs} selected={selected} onSelect={setSelected} colors={colors} />
      <Entering key={`${selected} text`} from={fadeIn} duration={500} style={styles.heading}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          {tab?.label}
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {tab?.text}
        </TextComponent>
      </Entering>
      {selected === 'status' ? (
        <CheckComplaintFields />
      ) : (
        <QueryFields key={selected} kind={selected === 'transaction' ? 'Transaction' : 'Complaint'} />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  heading: { gap: 4, paddingTop: 20, paddingHorizontal: 16 },
  title: { color: ink.text },
  text: { color: '#374257' },
});
