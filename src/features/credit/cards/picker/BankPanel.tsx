import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { CardIssuerGroup } from '@/api/types/creditCards';
import { ink } from '@/theme/ink';
import { Overlay } from '@/ui/Overlay';
import { Touchable } from '@/ui/Touchable';
import { BankLogo } from './BankLogo';

interface BankPanelProps {
  banks: CardIssuerGroup[];
  /** A bank's name, or "all". */
  selected: string;
  onSelect: (bank: string) => void;
  onClose: () => void;
}

/** Of a logo and the gap after it. */
const PITCH = 44;

/** The banks' logos in a column at the right, to narrow the list to one of them. */
export function BankPanel({ banks, selected, onSelect, onClose }: BankPanelProps) {
  const column = useRef<ScrollViewInstance>(null);
  const place = banks.findIndex(({ name }) => name === selected) + 1;
  useEffect(() => {
    const timer = setTimeout(() => column.current?.scrollTo({ y: place * PITCH, animated: true }), 100);
    return () => clearTimeout(timer);
  }, [place]);

  const option = (value: string, label: string, logo?: string) => (
    <Touchable
      key={value}
      role="radio"
      aria-checked={value === selected}
      aria-label={label}
      hitSlop={6}
      onPress={() => onSelect(value)}
      style={[styles.option, value === 'all' && styles.all, value === selected && styles.selected]}
    >
      <BankLogo uri={logo} />
    </Touchable>
  );

  return (
    <Overlay onClose={onClose}>
      <Touchable activeOpacity={1} aria-label="Close banks" onPress={onClose} style={styles.outside} />
      <View role="radiogroup" aria-label="Bank" style={styles.panel}>
        <ScrollView
          ref={column}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.column}
        >
          {option('all', 'All')}
          {banks.map(({ name, shortLogo }) => option(name, name, shortLogo))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  outside: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(7, 12, 26, 0.2)' },
  panel: {
    position: 'absolute',
    right: 12,
    bottom: 16,
    width: 57,
    maxHeight: '85%',
    borderRadius: 28.5,
    backgroundColor: ink.surface,
    overflow: 'hidden',
  },
  column: { alignItems: 'center', gap: 12, paddingTop: 16, paddingBottom: 50 },
  option: {
    borderRadius: 18,
    outlineWidth: 2,
    outlineStyle: 'solid',
    outlineColor: 'transparent',
    boxShadow: '0px 1px 4px rgba(13, 36, 107, 0.16)',
  },
  all: { outlineColor: '#D3DEFF' },
  selected: { outlineColor: ink.brand },
});
