/*
 * Draws a sample for each card variant, once without and once with hasSvg, and the credit score
 * below them.
 */
import { View } from 'react-native';
import { BaseCard, type BaseCardVariantName } from '@/ui/cards/BaseCard';
import { BaseCardVariant } from '@/ui/cards/baseCardVariants';
import { CreditScore } from '@/ui/creditCards/CreditScore';
import { TextComponent } from '@/ui/TextComponent';
import { Sample } from './Sample';

/**
 * Read from the variants themselves, so a new one shows up here without a change.
 */
const names = Object.keys(BaseCardVariant) as BaseCardVariantName[];
/**
 * Variants whose label is drawn white; the others get a dark one. A new variant with a dark
 * background must be added by its exact key, or its label will be hard to read.
 */
const dark = ['MAIN_BUTTON', 'BLACK_ORANGE_BUTTON', 'BLACK_BUTTON', 'BLUE_BUTTON', 'BLUE_BUTTON2', 'BLUE_BUTTON2_DIS'];

export const Cards = () => (
  <View style={{ padding: 8, backgroundColor: '#F4F8FF' }}>
    {names.map((variant) => (
      <Sample key={variant} of={`${variant}: with its shadow, with hasSvg`}>
        {[false, true].map((hasSvg) => (
          <BaseCard
            key={String(hasSvg)}
            variant={variant}
            hasSvg={hasSvg}
            width="47%"
            style={{ padding: 16 }}
            onPress={() => undefined}
          >
            <TextComponent variant="DMSansSemiBold12" style={{ color: dark.includes(variant) ? '#FFF' : '#010918' }}>
              Card
            </TextComponent>
          </BaseCard>
        ))}
      </Sample>
    ))}
    <Sample of="CreditScore" isWide>
      <CreditScore />
    </Sample>
  </View>
);
