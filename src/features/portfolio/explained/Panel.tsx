import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { SheetLayer } from '@/ui/SheetLayer';
import { getCrossIconXml, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface PanelProps {
  title?: string;
  onClose: () => void;
  children: ReactNode;
}

/** The low sheets around an explanation. */
export function Panel({ title, onClose, children }: PanelProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetLayer onClose={onClose} tapCloses>
      <View style={[styles.panel, { paddingBottom: bottom + 24 }]}>
        <View style={styles.row}>
          <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
            {title}
          </TextComponent>
          <Touchable aria-label="Close" hitSlop={12} onPress={onClose}>
            <SvgImage source={{ uri: getCrossIconXml() }} style={styles.cross} />
          </Touchable>
        </View>
        {children}
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#FFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: ink.text },
  cross: { width: 24, height: 24 },
});
