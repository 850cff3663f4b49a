import { StyleSheet, View } from 'react-native';
import { scoreNotFound } from '@/assets/credit/pictures';
import { wentWrong } from '@/assets/onboarding/pictures';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface CreditErrorScreenContentProps {
  /** Whatever isn't "wentWrong" means that there is no score. */
  type?: string;
  retry: () => void;
}

/** In the place of a report that could not be had. */
export function CreditErrorScreenContent({ type, retry }: CreditErrorScreenContentProps) {
  const isFault = type === 'wentWrong';
  return (
    <View style={styles.content}>
      <SvgImage source={{ uri: isFault ? wentWrong : scoreNotFound }} style={styles.picture} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansExtraBold18" role="heading" style={[styles.centred, styles.title]}>
          {isFault ? 'Uh-no, something went wrong' : 'Credit score not found'}
        </TextComponent>
        {isFault && (
          <TextComponent variant="DMSansMedium14" style={[styles.centred, styles.text]}>
            Life can throw curveballs that disrupt our plans.
          </TextComponent>
        )}
      </View>
      <View>
        <ThemeButton title="Try Again" variant="black" size="m" onPress={retry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16, paddingBottom: 80 },
  picture: { width: 224, height: 176 },
  texts: { gap: 8 },
  centred: { textAlign: 'center' },
  title: { color: ink.text },
  text: { color: '#4D5970' },
});
