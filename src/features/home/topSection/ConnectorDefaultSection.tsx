import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { OnboardingConnectorData } from '@/api/types/home';
import { COLORS_NEW, SIZES } from '@/theme/theme';
import { rightArrow } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logBannerClick } from './events';

type DefaultSection = NonNullable<OnboardingConnectorData['defaultSection']>;

/** A headline, and a button for each step that it proposes. */
export function ConnectorDefaultSection({ section }: { section: DefaultSection }) {
  const navigation = useNavigation();

  const handlePress = (type: string, title: string) => {
    logBannerClick(title);
    if (type === 'risk') navigation.navigate('NivoraScreen', { fromOB: true });
    if (type === 'card') navigation.navigate('CreditCard', { screen: 'AddCreditCard', params: {} });
  };

  return (
    <View style={styles.section}>
      <View>
        <SvgImage source={{ uri: section.iconSrc }} style={styles.picture} />
        <TextComponent role="heading" variant="DMSansBlack20_2" numberOfLines={3} style={styles.title}>
          {section.title}
        </TextComponent>
        <TextComponent variant="DMSansMedium14_1" style={styles.subTitle}>
          {section.subTitle}
        </TextComponent>
      </View>
      <View style={styles.actions}>
        {section.actions?.map(({ type, title }, index) => {
          const color = index === 0 ? COLORS_NEW.blue[6] : COLORS_NEW.white[1];
          return (
            <Touchable
              key={index}
              activeOpacity={0.8}
              onPress={() => handlePress(type, title)}
              style={[styles.button, index === 0 && styles.first]}
            >
              <TextComponent variant="DMSansSemiBold12" style={{ color }}>
                {title}
              </TextComponent>
              <SvgImage source={{ uri: rightArrow(color) }} style={styles.chevron} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const pictureSide = Math.min(90, SIZES.width / 4);

const styles = StyleSheet.create({
  section: { gap: 20 },
  picture: { position: 'absolute', top: 0, right: 0, width: pictureSide, height: pictureSide },
  title: { maxWidth: '65%', minHeight: 70, color: COLORS_NEW.white[1] },
  subTitle: { maxWidth: '75%', marginTop: 10, color: COLORS_NEW.white[1] },
  actions: { gap: 12 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS_NEW.white[1],
    borderRadius: 12,
  },
  first: { backgroundColor: COLORS_NEW.white[1] },
  chevron: { width: 16, height: 16 },
});
