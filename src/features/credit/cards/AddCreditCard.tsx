import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { filter } from '@/assets/icons';
import { SearchInputAlt } from '@/forms/SearchInput';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { CreditCardParamList } from '@/navigation/params/credit';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { getUserCreditCardsAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { Tabs } from '@/ui/Tabs';
import { Touchable } from '@/ui/Touchable';
import { BankPanel } from './picker/BankPanel';
import { CardIssuer } from './picker/CardIssuer';
import { FilterChips } from './picker/FilterChips';
import { NoCards } from './picker/NoCards';
import { SaveBar } from './picker/SaveBar';
import { searchCards } from './picker/searchCards';
import { type CardType, useCatalogue } from './picker/useCatalogue';

const types: { key: CardType; label: string }[] = [
  { key: 'credit', label: 'Credit Cards' },
  { key: 'debit', label: 'Debit Cards' },
];

/** The catalogue of all banks' cards, from which the user picks their own. */
export function AddCreditCard({ route: { params } }: { route: { params?: CreditCardParamList['AddCreditCard'] } }) {
  const dispatch = useAppDispatch();
  const hasPicked = useAppSelector(({ creditCardState }) => creditCardState.newAddedCards.length > 0);
  const first = params?.initialInsuranceType || 'All Insurance';
  const [search, setSearch] = useState('');
  const [cardType, setCardType] = useState<CardType>('credit');
  const [bank, setBank] = useState('all');
  const [insurance, setInsurance] = useState({ first, value: first });
  const [isChoosingBank, setIsChoosingBank] = useState(false);
  // An open screen may get another filter to start with.
  if (insurance.first !== first) setInsurance({ first, value: first });

  // Or the user's own cards would be offered once more.
  useEffect(() => void getUserCreditCardsAsyncAction().catch(() => undefined), []);

  const { banks, filterValues, dataStatus, retry } = useCatalogue(insurance.value, cardType);
  const found = searchCards(banks, bank, search);

  const changeType = (type: CardType) => {
    setCardType(type);
    setBank('all');
    setInsurance({ first, value: first });
  };
  const leave = () => {
    dispatch(action.creditCardAction.stateChange({ newAddedCards: [] }));
    leaveScreen();
  };

  const list = () => {
    if (dataStatus.loading || dataStatus.hasError) {
      return (
        <View style={styles.status}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      );
    }
    if (!found.length) return <NoCards />;
    return found.map((issuer, index) => (
      // Whatever narrows the list folds the banks anew.
      <CardIssuer
        key={[issuer.name, search, bank, insurance.value].join('\n')}
        issuer={issuer}
        startsOpen={index === 0 || !!search}
      />
    ));
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Add card" onBack={leave} isArrowDisabled={dataStatus.loading} />
      <View style={styles.top}>
        <Tabs tabs={types} selected={cardType} onSelect={changeType} isEqual />
        <View style={styles.row}>
          <View style={styles.search}>
            <SearchInputAlt
              isLow
              name="searchText"
              placeholder="Search cards"
              value={search}
              disabled={dataStatus.loading}
              onChange={({ value }) => setSearch(value)}
            />
          </View>
          <Touchable
            aria-label="Choose a bank"
            aria-expanded={isChoosingBank}
            onPress={() => setIsChoosingBank(true)}
            style={[styles.filter, isChoosingBank && styles.pressed]}
          >
            <SvgImage source={{ uri: filter(bank === 'all' ? ink.text : ink.brand) }} style={styles.icon} />
          </Touchable>
        </View>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: hasPicked ? 100 : 20 }]}
      >
        {filterValues.length > 0 && (
          <FilterChips
            values={filterValues}
            selected={insurance.value}
            onSelect={(value) => setInsurance({ first, value })}
          />
        )}
        <View style={styles.banks}>{list()}</View>
      </ScrollView>
      <SaveBar onSaved={() => navigate('CardListHome')} />
      {isChoosingBank && (
        <BankPanel
          banks={banks}
          selected={bank}
          onSelect={(name) => {
            setIsChoosingBank(false);
            setBank(name);
          }}
          onClose={() => setIsChoosingBank(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  top: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  search: { flex: 1 },
  filter: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 24,
    backgroundColor: ink.onDark,
  },
  pressed: { backgroundColor: '#E4E9F2' },
  icon: { width: 20, height: 20 },
  content: { flexGrow: 1, gap: 12 },
  banks: { flexGrow: 1, gap: 12, paddingHorizontal: 16 },
  status: { flex: 1, minHeight: 200 },
});
