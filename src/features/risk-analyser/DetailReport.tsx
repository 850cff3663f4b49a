import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { logVisit } from '@/platform/events';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { type CoverType, coversOf } from '@/ui/covers';
import { Entering } from '@/ui/Entering';
import { PageHeader } from '@/ui/PageHeader';
import { Tabs } from '@/ui/Tabs';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { CoverCard } from './detail/CoverCard';
import { NoReport } from './NoReport';

const tabColors = { selected: ink.brand, other: 'transparent', otherLabel: '#547FFF' };

/** The report, one kind of insurance at a time. */
export function DetailReport({ route }: NativeStackScreenProps<CalculatorParamList, 'vantiroDetailReport'>) {
  const { CoverReportData, insuranceType } = route.params ?? {};
  const covers = coversOf(CoverReportData);
  const [selected, setSelected] = useState<CoverType>();
  const [side, setSide] = useState(0);
  const page = useRef<ScrollViewInstance>(null);
  useWhiteStatusIcons();

  // The screen may be asked for another kind while it is open.
  useEffect(() => {
    setSelected(insuranceType);
    logVisit(`HPNivo_Report_${insuranceType ?? 'Term'}`);
  }, [insuranceType]);

  const shown = covers.find(({ kind }) => kind.type === selected) ?? covers[0];
  const placeOf = (type: CoverType) => covers.findIndex(({ kind }) => kind.type === type);
  const select = (type: CoverType) => {
    if (shown) setSide(Math.sign(placeOf(type) - placeOf(shown.kind.type)));
    setSelected(type);
    page.current?.scrollTo({ y: 0, animated: true });
    logVisit(`HPNivo_Report_${type}`);
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Nivora detailed report" color={ink.onDark} style={styles.header} />
      {shown ? (
        <>
          <View style={styles.tabs}>
            <Tabs
              // Vehicles must be insured, so their cover isn't measured against a risk.
              tabs={covers.flatMap(({ kind: { type, title } }) =>
                type === 'Motor' ? [] : { key: type, label: title.replace(' insurance', '') },
              )}
              selected={shown.kind.type}
              onSelect={select}
              colors={tabColors}
            />
          </View>
          <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <Entering key={shown.kind.type} from={{ translateX: side * SIZES.width }}>
              <CoverCard {...shown} />
            </Entering>
          </ScrollView>
        </>
      ) : (
        <View style={styles.content}>
          <NoReport />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { backgroundColor: '#2B54D1' },
  tabs: { paddingVertical: 12, backgroundColor: '#D3DEFF' },
  content: { paddingVertical: 24, overflow: 'hidden' },
});
