import { StyleSheet, View } from 'react-native';
import type { Insurer } from '@/api/types/policies';
import { defaultInsurer } from '@/assets/common/pictures';
import { searchInsurers } from '@/common/rules/insurers';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { Logo } from '@/ui/Logo';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { useInsurers } from './useInsurers';

const DefaultInsurer = drawing(defaultInsurer);

interface InsurerListProps {
  search: string;
  list: ReturnType<typeof useInsurers>;
  onChoose: (insurer: Insurer) => void;
}

/** The insurers that sell the chosen kind of insurance. */
export function InsurerList({ search, list: { insurers, dataStatus, retry }, onChoose }: InsurerListProps) {
  if (dataStatus.loading || dataStatus.hasError) {
    return (
      <View style={styles.empty}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  const found = searchInsurers(insurers, search);
  return (
    <View style={styles.list}>
      {found.map((insurer) => (
        <Touchable key={insurer.id} aria-label={insurer.name} onPress={() => onChoose(insurer)} style={styles.row}>
          <Logo uri={insurer.logo} isRound missing={DefaultInsurer} />
          <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.name}>
            {insurer.name}
          </TextComponent>
          <SvgImage source={{ uri: arrowRight(ink.text) }} style={styles.arrow} />
        </Touchable>
      ))}
      {found.length === 0 && (
        <TextComponent variant="DMSansMedium14" role="status" style={styles.nothing}>
          No insurer found
        </TextComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { height: 320 },
  list: { gap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  name: { flex: 1, color: ink.text },
  arrow: { width: 20, height: 20 },
  nothing: { paddingVertical: 24, textAlign: 'center', color: ink.muted },
});
