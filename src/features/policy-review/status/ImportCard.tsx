import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { SyncEntry } from '@/api/types/policyImports';
import { ink } from '@/theme/ink';
import { chevronDown, chevronUp } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { sourceIcon } from '../sources';
import { ImportResults, type ImportResultsProps, isRejected } from './ImportResults';
import { readsDocuments, StageCard } from './StageCard';
import { useActionCounts } from './useActionCounts';

const blue = { color: '#4775FF', backgroundColor: '#E9EEFF' };
const red = { color: '#EE677D', backgroundColor: '#FDE9EC' };
const green = { color: '#39C088', backgroundColor: '#E7F7F0' };
const yellow = { color: '#FFAD0A', backgroundColor: 'rgba(255, 173, 10, 0.10)' };

function lookOf(status: string) {
  const text = status.toLowerCase();
  if (text.includes('progress')) return blue;
  return text.includes('rejected') ? red : green;
}

interface ImportCardProps {
  entry: SyncEntry;
  isOpen: boolean;
  onToggle: () => void;
  onUpload: () => void;
}

/** One import: its source, its stages and its results. */
export function ImportCard({ entry, isOpen, onToggle, onUpload }: ImportCardProps) {
  const { policies, people, isLoading } = useActionCounts(entry);
  const waiting = policies + people;
  const status = entry.syncStatus || 'In Progress';
  const look = entry.actionRequired ? yellow : lookOf(status);

  return (
    <View style={styles.card}>
      <Touchable aria-label={entry.id} aria-expanded={isOpen} onPress={onToggle} style={styles.head}>
        <SvgImage source={{ uri: sourceIcon(entry.syncType) }} style={styles.source} />
        <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.title}>
          {entry.id}
        </TextComponent>
        <SvgImage source={{ uri: (isOpen ? chevronUp : chevronDown)(ink.muted) }} style={styles.chevron} />
      </Touchable>
      {isOpen && <Stages entry={entry} waiting={{ policies, people }} onUpload={onUpload} />}
      <View style={styles.foot}>
        <Touchable hitSlop={8} onPress={onToggle} style={[styles.chip, { backgroundColor: look.backgroundColor }]}>
          {isLoading ? (
            <ActivityIndicator size={12} color="blue" aria-label="Loading" />
          ) : (
            <TextComponent variant="DMSansSemiBold12" style={{ color: look.color }}>
              {entry.actionRequired ? `${waiting} Action Required` : status}
            </TextComponent>
          )}
        </Touchable>
        <TextComponent variant="DMSansSemiBold10" style={styles.date}>
          {entry.syncStartDate}
        </TextComponent>
      </View>
    </View>
  );
}

function Stages(props: ImportResultsProps) {
  const { entry } = props;
  const stages = entry.syncStages ?? [];
  const last = stages.at(-1);
  const hasResultStage = stages.some((stage) => stage.showCard && !readsDocuments(stage));
  const hasResults = !!(entry.policyCount || entry.rejectedPolicy || entry.familyMembersCount) || isRejected(entry);
  return (
    <View style={styles.stages}>
      {stages.map(
        (stage, index) =>
          stage.showCard && (
            <StageCard key={`${stage.stageName} ${index}`} stage={stage}>
              {!readsDocuments(stage) && <ImportResults {...props} />}
            </StageCard>
          ),
      )}
      {last && hasResults && !hasResultStage && (
        <StageCard isInProgress={last.isInProgress}>
          <ImportResults {...props} />
        </StageCard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: ink.line, borderRadius: 8, backgroundColor: ink.onDark },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  source: { width: 32, height: 32 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 20, height: 20 },
  stages: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderColor: '#E9E9E9',
  },
  chip: { minWidth: 72, alignItems: 'center', paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16 },
  date: { color: '#989898' },
});
