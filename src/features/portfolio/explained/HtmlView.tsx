import { ScrollView, StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { Desclaimer } from '@/ui/Desclaimer';
import { HtmlRendererComponent } from '@/ui/HtmlRendererComponent';
import { TextComponent } from '@/ui/TextComponent';
import { KypHeaderBar } from './KypHeaderBar';

interface HtmlViewProps {
  policy: Policy;
  html: string | undefined;
  onClose: () => void;
}

/** An explanation in HTML. For a vehicle the server sends a whole page, otherwise only its content. */
export const HtmlView = ({ policy, html, onClose }: HtmlViewProps) => (
  <View style={styles.screen}>
    <KypHeaderBar onClose={onClose} />
    <ScrollView contentContainerStyle={styles.page}>
      <TextComponent variant="DMSansSemiBold14" style={styles.number}>
        {`Policy no. - ${policy.policyNumber ?? ''}`}
      </TextComponent>
      {html ? (
        <View style={styles.text}>
          <HtmlRendererComponent content={html} isTemplateRequired={policy.categoryName !== 'Motor'} />
        </View>
      ) : (
        <TextComponent variant="DMSansMedium14" style={styles.none}>
          Our experts are still working on the explanation of this policy.
        </TextComponent>
      )}
      <Desclaimer />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFF' },
  page: { gap: 12, paddingTop: 16 },
  number: { paddingHorizontal: 16, color: ink.text },
  text: { marginHorizontal: 16 },
  none: { padding: 16, color: ink.muted },
});
