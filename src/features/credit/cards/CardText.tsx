import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { Entering } from '@/ui/Entering';
import { HtmlRendererComponent } from '@/ui/HtmlRendererComponent';
import { NoInsurance } from './NoInsurance';

interface CardTextProps {
  card?: CreditCardRecord;
  /** What can be done next comes in once the text is there. */
  children: ReactNode;
}

/** The text about a card's insurance. Give each card its own `key`. */
export function CardText({ card, children }: CardTextProps) {
  const text = card?.insuranceAdded ? card.cardDetails : undefined;
  const [isLoaded, setIsLoaded] = useState(!text);
  return (
    <View style={styles.body}>
      {text && (
        <HtmlRendererComponent
          content={text}
          onLoadingStart={() => setIsLoaded(false)}
          onLoadingEnd={() => setIsLoaded(true)}
        />
      )}
      {!card?.insuranceAdded && <NoInsurance />}
      {isLoaded ? (
        <Entering from={{ opacity: 0 }} duration={1000}>
          {children}
        </Entering>
      ) : (
        <View style={styles.place} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: 24, padding: 16 },
  place: { height: 48 },
});
