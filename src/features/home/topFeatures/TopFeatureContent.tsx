import { type ComponentType, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store';
import { Entering, fadeIn } from '@/ui/Entering';
import { Leaving } from '@/ui/Leaving';
import { useFrozen } from '@/ui/useFrozen';
import { AccessKey } from '../panels/AccessKey';
import { Cards } from '../panels/Cards';
import { FamilyPortfolio } from '../panels/FamilyPortfolio';
import { KypPortfolio } from '../panels/KypPortfolio';
import { Nivora } from '../panels/Nivora';
import { SelfPortfolio } from '../panels/SelfPortfolio';
import { STATIC_CONTENT, StaticContent } from '../panels/StaticContent';
import { TitleHeader } from '../panels/TitleHeader';
import { type TopFeatureKey, topFeatureKeys } from './table';
import { useTopFeatureHook } from './useTopFeatureHook';

/** Each panel reads the home model from the store itself. */
const panels: Record<TopFeatureKey, ComponentType> = {
  portfolio: SelfPortfolio,
  family: FamilyPortfolio,
  risk: Nivora,
  family_share: AccessKey,
  know_your_policy: KypPortfolio,
  cards: Cards,
};

/** What the selected feature shows: its panel once there is data, also while it is locked. */
export function TopFeatureContent() {
  // The tile answers the tap at once; a panel takes longer to draw.
  const selected = useDeferredValue(useAppSelector(({ homeState }) => homeState.selectedTopFeature));
  const feature = topFeatureKeys.find((key) => key === selected) ?? 'portfolio';
  const entry = useTopFeatureHook().find((each) => each.feature === feature);
  const hasData = useFrozen(entry?.hasData);
  const isLocked = useFrozen(entry?.locked);
  const Panel = panels[feature];

  return (
    <Entering from={fadeIn} style={styles.content}>
      <TitleHeader title={STATIC_CONTENT[feature].featureTitle} />
      <View>
        <Leaving duration={500}>
          {hasData ? (
            <Panel key={feature} />
          ) : (
            <StaticContent key={`no ${feature}`} contentType={feature} isLocked={isLocked} />
          )}
        </Leaving>
      </View>
    </Entering>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
});
