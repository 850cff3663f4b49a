import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { CardIssuerGroup } from '@/api/types/creditCards';
import { ink } from '@/theme/ink';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { BankLogo } from './BankLogo';
import { SingleCreditCard } from './SingleCreditCard';

interface CardIssuerProps {
  issuer: CardIssuerGroup;
  startsOpen: boolean;
}

/** A bank with its cards, folding open and shut. */
export function CardIssuer({ issuer, startsOpen }: CardIssuerProps) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const flip = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View style={styles.box}>
      <Touchable aria-expanded={isOpen} onPress={flip} style={styles.header}>
        <BankLogo uri={issuer.shortLogo} />
        <TextComponent variant="DMSansSemiBold14_2" style={styles.name}>
          {issuer.name}
        </TextComponent>
        <SvgImage source={{ uri: chevronDown(ink.text) }} style={[styles.chevron, isOpen && styles.turned]} />
      </Touchable>
      {isOpen && (
        <View style={styles.cards}>
          {issuer.creditCards?.map((card) => (
            <SingleCreditCard key={String(card.cardId)} card={card} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 12 },
  name: { flex: 1, color: ink.text },
  chevron: { width: 16, height: 16 },
  turned: { transform: [{ rotate: '180deg' }] },
  cards: { gap: 8, paddingBottom: 12, paddingHorizontal: 12 },
});
