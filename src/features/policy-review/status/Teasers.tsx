import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { present, shield } from '@/assets/icons';
import { freeInsuranceTeaser, riskTeaser, teaserClosed, teaserOpen } from '@/assets/review/pictures';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { RowList } from './RowList';

const teasers = [
  {
    key: 'insurance',
    row: 'Claim your FREE insurance',
    icon: present(ink.brand),
    picture: freeInsuranceTeaser,
    title: 'Discover Your FREE Insurance Benefits!',
    text: 'Check complimentary insurance benefits available on your credit or debit card',
    button: 'Explore free insurance',
  },
  {
    key: 'risk',
    row: 'Check your insurance coverage gap',
    icon: shield(ink.brand),
    picture: riskTeaser,
    title: 'Understand the gaps in you insurance portfolio',
    text: 'Use Nivora, our Risk Analyzer Tool to understand whether your existing insurance coverage is less, more or just perfect.',
    button: 'Calculate your risk',
  },
] as const;

/** Two other features. A tap opens a sheet that introduces the feature. */
export function Teasers() {
  const navigation = useNavigation();
  const [open, setOpen] = useState<string>();
  const teaser = teasers.find(({ key }) => key === open);
  const close = () => setOpen(undefined);
  const leadOn = () => {
    close();
    if (open === 'risk') navigation.navigate('NivoraScreen', { fromOB: true });
    else navigation.navigate('CreditCard', { screen: 'AddCreditCard', params: {} });
  };

  return (
    <>
      <RowList
        title="Explore other features"
        rows={teasers.map(({ key, row, icon }) => ({
          key,
          icon,
          title: row,
          end: key === open ? teaserOpen : teaserClosed,
          onPress: () => setOpen(key),
        }))}
      />
      {teaser && (
        <BottomSheet onClose={close}>
          <View style={styles.head}>
            <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.heading}>
              Did you know?
            </TextComponent>
            <Touchable aria-label="Close" hitSlop={8} onPress={close}>
              <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
            </Touchable>
          </View>
          <SvgImage source={{ uri: teaser.picture }} style={styles.picture} />
          <TextComponent variant="DMSansMedium16" style={styles.title}>
            {teaser.title}
          </TextComponent>
          <TextComponent variant="DMSansRegular14" style={styles.text}>
            {teaser.text}
          </TextComponent>
          <OnboardButton title={teaser.button} onPress={leadOn} />
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1, color: ink.text },
  cross: { width: 24, height: 24 },
  picture: { width: '100%', aspectRatio: 328 / 160 },
  title: { color: ink.text },
  text: { marginBottom: 12, color: ink.muted },
});
