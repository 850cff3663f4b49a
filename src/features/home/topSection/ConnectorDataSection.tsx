import { StyleSheet, View } from 'react-native';
import type { OnboardingConnectorData } from '@/api/types/home';
import { dividerXml } from '@/assets/home/pictures';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { PolicyAddSection } from './PolicyAddSection';
import { PolicySyncSummary } from './PolicySyncSummary';

/** The running imports, and the ways to add more policies. */
export function ConnectorDataSection({ connector }: { connector: OnboardingConnectorData | null }) {
  const sync = connector?.syncSection;
  const add = connector?.policyAddSection;
  const hasSync = Boolean(sync?.summary || sync?.syncOngoing?.length);
  const hasAdd = Boolean(add?.options?.length || add?.hasOtherOption);
  return (
    <View style={styles.section}>
      {sync && hasSync && <PolicySyncSummary sync={sync} />}
      {hasSync && hasAdd && <SvgImage source={{ uri: dividerXml }} style={styles.divider} />}
      {add && hasAdd && <PolicyAddSection section={add} isUnderSync={hasSync} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 20 },
  divider: { width: SIZES.width, height: SIZES.width / 30, marginLeft: -20 },
});
