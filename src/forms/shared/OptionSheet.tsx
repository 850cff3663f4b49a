import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, SIZES } from '@/theme/theme';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { cross } from '@/ui/icons/kit';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { ErrorText } from '../ErrorText';
import { SearchInputAlt } from '../SearchInput';
import { Choice } from './Choice';
import { type Option, searchOptions } from './searchOptions';
import { useSheetFocus } from './useSheetFocus';

/** With the gap under it. */
export const ROW_HEIGHT = 50;

export interface OptionSheetProps {
  modalVisible?: boolean;
  /** From 0, where the sheet stands below its place, to 1. */
  translateY?: Animated.Value;
  toggleModal: () => void;
  option?: Option[];
  label?: string;
  selectedValue?: unknown;
  onChange?: (value: string | number) => void;
  searchEnabled?: boolean;
  searchText?: string;
  onSearchChange?: (text: string) => void;
  hasError?: boolean;
  message?: string;
  /** Of the options. After a failure the sheet offers the ones that it has, and the user can still type a name. */
  dataStatus?: DataStatus;
  retryCall?: () => void;
}

interface Look {
  renderRow: (option: Option, isSelected: boolean, isLast: boolean) => ReactNode;
  closeColor?: string;
}

export const OptionSheet = ({ modalVisible, ...props }: OptionSheetProps & Look) =>
  modalVisible && (
    <SheetLayer onClose={props.toggleModal}>
      <OptionList {...props} />
    </SheetLayer>
  );

const riseTo = (translateY: Animated.Value) => ({
  transform: [{ translateY: translateY.interpolate({ inputRange: [0, 1], outputRange: [600, 0] }) }],
});

function OptionList({
  translateY,
  toggleModal,
  option = [],
  label,
  selectedValue,
  onChange,
  searchEnabled,
  searchText = '',
  onSearchChange,
  hasError,
  message,
  dataStatus,
  retryCall,
  renderRow,
  closeColor,
}: OptionSheetProps & Look) {
  const list = useRef<FlatList<Option>>(null);
  const first = useSheetFocus();
  const { top } = useSafeAreaInsets();
  const options = searchOptions(option, searchText);
  const selected = options.findIndex(({ value }) => value === selectedValue);

  useEffect(() => {
    if (selected > 0) list.current?.scrollToOffset({ offset: selected * ROW_HEIGHT });
  }, [option, selectedValue]);

  return (
    <Animated.View
      style={[styles.sheet, { marginTop: top }, searchEnabled && styles.searchable, translateY && riseTo(translateY)]}
      role="dialog"
      aria-label={label}
    >
      <View style={styles.header}>
        <TextComponent variant="DMSansBold16" style={styles.title}>
          {label}
        </TextComponent>
        <Touchable
          ref={first}
          aria-label="Close"
          hitSlop={6}
          onPress={toggleModal}
          style={[styles.close, { backgroundColor: closeColor }]}
        >
          <SvgImage source={{ uri: cross() }} style={styles.icon} />
        </Touchable>
      </View>
      {searchEnabled && (
        <SearchInputAlt
          name="searchText"
          value={searchText}
          placeholder="Search or add a new option"
          onChange={({ value }) => onSearchChange?.(value)}
        />
      )}
      {!options.length && !!retryCall && (dataStatus?.loading || dataStatus?.hasError) && (
        <View style={styles.place}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retryCall} />
        </View>
      )}
      <FlatList
        ref={list}
        data={options}
        role="radiogroup"
        aria-label={label}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item, index }) => (
          <Choice
            role="radio"
            isChosen={index === selected}
            aria-label={item.label}
            onPress={() => {
              onChange?.(item.value);
              toggleModal();
            }}
          >
            {renderRow(item, index === selected, index === options.length - 1)}
          </Choice>
        )}
      />
      <ErrorText hasError={hasError} message={message} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: SIZES.height * 0.9,
    padding: 16,
    gap: 16,
    backgroundColor: COLORS.whiteColor,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  searchable: { height: SIZES.height * 0.9 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1, color: COLORS.primaryText },
  close: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  place: { height: 160 },
});
