import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { logVisit } from '@/platform/events';
import { ink } from '@/theme/ink';
import { AnimatedTextScroll } from '@/ui/loaders/AnimatedTextScroll';
import { VantiroCircularLoader } from '@/ui/loaders/VantiroCircularLoader';
import { PageHeader } from '@/ui/PageHeader';
import { SheetLayer } from '@/ui/SheetLayer';
import { TextComponent } from '@/ui/TextComponent';

/** The wait for the report. */
export function NivoraLoader({ fromOb = false }: { fromOb?: boolean }) {
  useEffect(() => logVisit(fromOb ? 'HPNivo_Reportinprog' : 'Onboarding_Covereportinprogress'), [fromOb]);
  return (
    <View style={styles.page}>
      <VantiroCircularLoader />
      <View style={styles.texts}>
        <TextComponent variant="DMSansMedium16" style={styles.text}>
          Just a moment...
        </TextComponent>
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.text}>
          {'Your Nivora report is \ngetting ready...'}
        </TextComponent>
      </View>
      {fromOb && <AnimatedTextScroll fromOb />}
    </View>
  );
}

/** The same as a page of its own, which can be left. */
export const NivoraLoaderPage = () => (
  <>
    <PageHeader title="Nivora Report" style={styles.header} />
    <NivoraLoader />
  </>
);

/** The same above the questionnaire. The back button closes it, and the calculation goes on. */
export const NivoraLoaderModal = ({ visible, onClose }: { visible: boolean; onClose: () => void }) =>
  visible && (
    <SheetLayer onClose={onClose}>
      <NivoraLoader fromOb />
    </SheetLayer>
  );

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, backgroundColor: ink.onDark },
  header: { backgroundColor: ink.onDark },
  texts: { gap: 8 },
  text: { textAlign: 'center', color: ink.text },
});
