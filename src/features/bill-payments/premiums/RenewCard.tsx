import { StyleSheet, View } from 'react-native';
import { renewOtherPolicy } from '@/assets/payments/pictures';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { PageFoot } from '@/ui/PageFoot';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useInsuranceBillers } from '../useInsuranceBillers';

/** Leads to the insurers, for a policy that isn't in the list. */
export function RenewCard() {
  const openBillers = useInsuranceBillers();
  return (
    <PageFoot>
      <Touchable onPress={openBillers} style={styles.card}>
        <SvgImage source={{ uri: renewOtherPolicy }} style={styles.picture} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold16" style={styles.title}>
            Renew insurance policy
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            {'Do you have another insurance policy?\nYou can also renew it by providing the policy details.'}
          </TextComponent>
        </View>
        <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
      </Touchable>
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#0D246B',
  },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: 4 },
  title: { color: ink.onDark },
  text: { color: '#C9D6FF' },
  arrow: { width: 20, height: 20 },
});
