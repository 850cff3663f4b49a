import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HotLeadFieldOption } from '@/api/types/leads';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { BackArrow } from '@/ui/icons/pictures';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { Question } from './input';

const ROW = 54;

interface OptionListProps {
  field: Question;
  value: unknown;
  onClose: () => void;
  /** To the list before this one. */
  onBack?: () => void;
  onChoose: (value: HotLeadFieldOption['value']) => void;
}

/** The choices of a question in a sheet, which opens at the one that holds. */
export function OptionList({ field, value, onClose, onBack, onChoose }: OptionListProps) {
  const { bottom } = useSafeAreaInsets();
  const { name, option = [], dataLoading = false, dataLoadingError = false, asyncCall } = field;
  const selected = option.findIndex((each) => each.value === value);
  return (
    <SheetLayer onClose={onClose}>
      <View role="dialog" aria-label={`Select ${name}`} style={[styles.sheet, { paddingBottom: bottom }]}>
        <View style={styles.header}>
          {onBack && (
            <Touchable aria-label="Back" hitSlop={8} onPress={onBack}>
              <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
            </Touchable>
          )}
          <View style={styles.title}>
            <SheetTitle title={`Select ${name}`} onClose={onClose} />
          </View>
        </View>
        {dataLoading || dataLoadingError ? (
          <View style={styles.wait}>
            <DataFetchingCard
              dataStatus={{ loading: dataLoading, hasError: dataLoadingError }}
              retryCall={() => asyncCall?.()}
            />
          </View>
        ) : (
          <FlatList
            data={option}
            role="radiogroup"
            aria-label={name}
            initialScrollIndex={selected > 0 ? selected : undefined}
            getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item, index }) => (
              <Touchable
                role="radio"
                aria-checked={index === selected}
                onPress={() => onChoose(item.value)}
                style={[styles.row, index < option.length - 1 && styles.line]}
              >
                <TextComponent
                  variant={index === selected ? 'DMSansBold14' : 'DMSansMedium14'}
                  numberOfLines={2}
                  style={styles.text}
                >
                  {item.label}
                </TextComponent>
              </Touchable>
            )}
          />
        )}
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: SIZES.height * 0.9,
    gap: 12,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFF',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  arrow: { width: 24, height: 24 },
  title: { flex: 1 },
  wait: { height: 240 },
  row: { height: ROW, justifyContent: 'center' },
  line: { borderBottomWidth: 1, borderColor: '#EBEEF5' },
  text: { color: ink.text },
});
