import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaymentFilterOption } from '@/api/types/payments';
import { filter } from '@/assets/icons';
import { SearchInput } from '@/forms/SearchInput';
import { paymentFiltersApi } from '@/store';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { PaymentFilterSheet } from '@/ui/payments/PaymentFilterSheet';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';
import { FilterChip } from './FilterChip';
import { Payments } from './Payments';

interface Filters {
  modes: PaymentFilterOption[];
  months: PaymentFilterOption[];
}

const LONGEST_SEARCH = 25;
const SEARCH_AFTER = 500;

/** All that was paid, with a search and filters. */
export function PaymentAndTransaction() {
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<Filters>({ modes: [], months: [] });
  const [isFiltering, setIsFiltering] = useState(false);
  // The list doesn't wait for them: without filters it shows every payment.
  const { data: options } = useFetched('FilterPayment', { load: paymentFiltersApi, anew: 'opening' });

  useEffect(() => {
    const timer = setTimeout(() => setSearch(typed), SEARCH_AFTER);
    return () => clearTimeout(timer);
  }, [typed]);

  const apply = (changes: Partial<Filters>) => {
    setFilters({ ...filters, ...changes });
    setSearch(typed);
    setIsFiltering(false);
  };
  const editFilters = () => setIsFiltering(true);

  return (
    <View style={styles.page}>
      <PageHeader title="Payment & transactions" />
      <View style={styles.search}>
        <View style={styles.field}>
          <SearchInput
            placeholder="Search payment"
            value={typed}
            onChange={({ value }) => setTyped(value.slice(0, LONGEST_SEARCH))}
          />
        </View>
        <Touchable aria-label="Filter" onPress={editFilters} style={styles.filter}>
          <SvgImage source={{ uri: filter(ink.text) }} style={styles.icon} />
        </Touchable>
      </View>
      {(filters.modes.length > 0 || filters.months.length > 0) && (
        <View style={styles.chips}>
          <FilterChip
            title="Payment Modes"
            chosen={filters.modes}
            onClear={() => apply({ modes: [] })}
            onEdit={editFilters}
          />
          <FilterChip
            title="Months"
            chosen={filters.months}
            onClear={() => apply({ months: [] })}
            onEdit={editFilters}
          />
        </View>
      )}
      <Payments
        options={options}
        chosen={{
          billerNameSearch: search,
          paymentModeFilterIds: filters.modes.map(({ id }) => id || 0),
          monthYearFilterIds: filters.months.map(({ id }) => id || 0),
        }}
      />
      {isFiltering && (
        <PaymentFilterSheet
          color="blue"
          groups={[
            { key: 'modes', title: 'Payment mode', options: options?.paymentModeFilters },
            { key: 'months', title: 'Date', options: options?.paymentDateFilters },
          ]}
          applied={filters}
          onApplyFilter={apply}
          onClose={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  search: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  field: { flex: 1 },
  filter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  icon: { width: 24, height: 24 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingTop: 12, paddingHorizontal: 16 },
});
