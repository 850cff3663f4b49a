import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useGetOnBoardingBannerDataHook } from '@/store/hooks';
import { COLORS_NEW } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Entering, fadeIn } from '@/ui/Entering';
import { useContentShown } from '@/ui/useContentShown';
import { useFrozen } from '@/ui/useFrozen';
import { ConnectorDataSection } from './ConnectorDataSection';
import { ConnectorDefaultSection } from './ConnectorDefaultSection';

const LOWEST = 100;

/** What the back-end proposes as the next step: a headline with buttons, or the ways to add policies. */
export function OnboardingConnectorCard() {
  const [{ loading, hasError, data }, reload] = useGetOnBoardingBannerDataHook();
  const isShown = useContentShown(!loading && !hasError);
  const connector = useFrozen(data);
  const defaultSection = connector?.defaultSection;

  // The spinner takes the place that the content had, so that nothing below it jumps.
  const [height, setHeight] = useState(LOWEST);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(Math.max(nativeEvent.layout.height, LOWEST));

  return (
    <Entering from={fadeIn} to={fadeIn} style={[styles.card, defaultSection && styles.defaultCard]}>
      {isShown ? (
        <View onLayout={onLayout}>
          {defaultSection ? (
            <ConnectorDefaultSection section={defaultSection} />
          ) : (
            <ConnectorDataSection connector={connector} />
          )}
        </View>
      ) : (
        <View style={{ minHeight: height }}>
          <DataFetchingCard
            dataStatus={{ loading, hasError }}
            retryCall={reload}
            loadingColor={COLORS_NEW.white[1]}
            textColor={COLORS_NEW.white[1]}
          />
        </View>
      )}
    </Entering>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 21, paddingHorizontal: 20 },
  defaultCard: { paddingVertical: 35 },
});
