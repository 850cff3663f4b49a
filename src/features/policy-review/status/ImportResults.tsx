import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SyncEntry } from '@/api/types/policyImports';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export const isRejected = ({ syncType, syncStatus }: SyncEntry) =>
  syncType === 'ManualUpload' && !!syncStatus?.toLowerCase().includes('rejected');

export interface ImportResultsProps {
  entry: SyncEntry;
  /** How many policies and people need action. */
  waiting: { policies: number; people: number };
  onUpload: () => void;
}

/** What an import has found, with a button for each result. */
export function ImportResults({ entry, waiting, onUpload }: ImportResultsProps) {
  const navigation = useNavigation();
  const { policyCount = 0, familyMembersCount = 0, rejectedPolicy = 0, syncType, eventId } = entry;
  // The next screens show the title of the import.
  const params = { syncType, syncId: entry.id, eventId };
  const openFindings = (tabType: 'policies' | 'members') =>
    navigation.navigate('DashboardNavigator', { screen: 'ConfirmFetched', params: { ...params, tabType } });
  const uploadAgain = () => {
    if (rejectedPolicy > 0) navigation.navigate('DashboardNavigator', { screen: 'RejectedScreen', params });
    else onUpload();
  };

  return (
    <View style={styles.rows}>
      {policyCount >= 1 && (
        <ResultRow
          text={`${policyCount} ${policyCount === 1 ? 'policy' : 'policies'} found`}
          waiting={waiting.policies}
          action={waiting.policies ? 'Take Action' : undefined}
          isFilled
          onPress={() => openFindings('policies')}
        />
      )}
      {isRejected(entry) && (
        <ResultRow
          text={`${rejectedPolicy || ''} ${rejectedPolicy > 1 ? 'Policies' : 'Policy'} Rejected`.trim()}
          color={ink.danger}
          action="Re-upload"
          onPress={uploadAgain}
        />
      )}
      {familyMembersCount >= 1 && (
        <ResultRow
          text={`${familyMembersCount} family ${familyMembersCount === 1 ? 'member' : 'members'} found`}
          waiting={waiting.people}
          action="Add Family"
          onPress={() => openFindings('members')}
        />
      )}
    </View>
  );
}

interface ResultRowProps {
  text: string;
  color?: string;
  waiting?: number;
  /** The button's title. Without it an arrow stands there. */
  action: string | undefined;
  isFilled?: boolean;
  onPress: () => void;
}

const ResultRow = ({ text, color = ink.text, waiting = 0, action, isFilled, onPress }: ResultRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold14" style={{ color }}>
        {text}
      </TextComponent>
      {waiting > 0 && (
        <TextComponent variant="DMSansSemiBold12" style={styles.waiting}>
          {waiting} needs action
        </TextComponent>
      )}
    </View>
    {action ? (
      <Touchable hitSlop={8} onPress={onPress} style={[styles.button, isFilled && styles.filled]}>
        <TextComponent variant="DMSansSemiBold12" style={{ color: isFilled ? ink.onDark : ink.brand }}>
          {action}
        </TextComponent>
      </Touchable>
    ) : (
      <Touchable aria-label={`Show ${text}`} hitSlop={16} onPress={onPress}>
        <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: 'rgba(235, 238, 245, 1)',
  },
  texts: { flex: 1, gap: 4 },
  waiting: { color: '#FFAD0A' },
  button: { paddingVertical: 8, paddingHorizontal: 14, borderWidth: 1, borderColor: ink.brand, borderRadius: 18 },
  filled: { backgroundColor: ink.brand },
  arrow: { width: 20, height: 20 },
});
