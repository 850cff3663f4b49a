import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SyncStage } from '@/api/types/policyImports';
import { stageDone, stageFailed } from '@/assets/common/pictures';
import stageAnalyse from '@/assets/policies/stageAnalyse.json';
import stageFetch from '@/assets/policies/stageFetch.json';
import stageWaiting from '@/assets/policies/stageWaiting.json';
import type { AnimationData } from '@/platform/Animation';
import { ink } from '@/theme/ink';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { StatusStrip, type StripLook } from '../StatusStrip';

/** The look of the stages that read documents, while they run. Every other stage shows the results. */
const known: Partial<Record<string, { animation: AnimationData; strip: StripLook }>> = {
  FETCH: { animation: stageFetch, strip: 'disabled' },
  ANALYZE: { animation: stageAnalyse, strip: 'success' },
};

export const readsDocuments = ({ stageName }: SyncStage) => stageName in known;

interface StageCardProps {
  /** Undefined for the card of the results. */
  stage?: SyncStage;
  isInProgress?: boolean;
  /** The results of the import, in the card of a later stage. */
  children?: ReactNode;
}

/** The progress of one stage of an import. */
export function StageCard({ stage, isInProgress = stage?.isInProgress, children }: StageCardProps) {
  const look = known[stage?.stageName ?? ''];
  const running = look?.strip ?? 'normal';
  const strip = stage?.hasErrors ? 'error' : isInProgress ? running : 'normal';
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <TextComponent variant="DMSansMedium14" style={styles.title}>
          {(look && stage?.stageDescription) || 'Building your insurance portfolio'}
        </TextComponent>
        {isInProgress ? (
          <SeenAnimation source={look?.animation ?? stageWaiting} style={styles.mark} />
        ) : (
          <SvgImage source={{ uri: stage?.hasErrors ? stageFailed : stageDone }} style={styles.mark} />
        )}
      </View>
      {look ? <StatusStrip type={strip} title={stage?.message} /> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: ink.line, borderRadius: 4, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  title: { flex: 1, color: ink.text },
  mark: { width: 30, height: 30 },
});
