import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { chevronDown, chevronUp } from './icons/line';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

export interface AccordionProps {
  title: string;
  /** Drawn only while it is open. */
  children: ReactNode;
}

/** A title that a tap opens. It starts closed, and opening one closes no other. */
export function Accordion({ title, children }: AccordionProps) {
  const [isOpen, setIsOpen] = useState(false);
  const flip = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View style={styles.box}>
      <Touchable aria-expanded={isOpen} onPress={flip} style={styles.header}>
        <TextComponent variant="DMSansSemiBold14_2" style={styles.title}>
          {title}
        </TextComponent>
        <SvgImage source={{ uri: (isOpen ? chevronUp : chevronDown)(ink.text) }} style={styles.chevron} />
      </Touchable>
      {isOpen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1, color: ink.text },
  chevron: { width: 16, height: 16 },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
});
