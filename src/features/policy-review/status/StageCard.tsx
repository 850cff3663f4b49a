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

/** The stages that tell of themselves, while they run. */
const known: Partial<Record<string, { animation: AnimationData; strip: StripLook }>> = {
  FETCH: { animation: stageFetch, strip: 'disabled' },
  ANALYZE: { animation: stageAnalyse, strip: 'success' },
};

export const tellsOfItself = ({ stageName }: SyncStage) => stageName in known;

interface StageCardProps {
  /** None for the results. */
  stage?: SyncStage;
  isInProgress?: boolean;
  /** The results, below a stage that doesn't tell of itself. */
  children?: ReactNode;
}

/** How one stage of an import goes. */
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
