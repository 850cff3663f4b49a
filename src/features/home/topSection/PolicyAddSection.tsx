import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { OnboardingConnectorData } from '@/api/types/home';
import { keysOf } from '@/common/keysOf';
import { COLORS_NEW } from '@/theme/theme';
import { rightArrow } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logBannerClick } from './events';
import { PolicyAddButton } from './PolicyAddButton';
import { HALF_WIDTH } from './tileWidth';

const OTHER = 'Choose other options';

type PolicyAddSectionProps = {
  section: NonNullable<OnboardingConnectorData['policyAddSection']>;
  /** The running imports stand above it. */
  isUnderSync: boolean;
};

/** The ways to bring policies into the portfolio. */
export function PolicyAddSection({ section, isUnderSync }: PolicyAddSectionProps) {
  const navigation = useNavigation();
  const { title, subTitle, hasOtherOption } = section;
  const options = section.options ?? [];
  const keys = keysOf(options.map((option) => option?.eventType ?? ''));
  const isTight = isUnderSync && options.length !== 1 && !hasOtherOption;

  const moveToAddPolicy = () => {
    navigation.navigate('AddPolicy', { screen: 'Home', params: {} });
    logBannerClick(OTHER);
  };

  return (
    <View style={{ gap: isTight ? 12 : 20 }}>
      <View style={styles.head}>
        <TextComponent
          role="heading"
          variant={isUnderSync ? 'DMSansBlack20_3' : 'DMSansBlack24_2'}
          style={styles.white}
        >
          {title}
        </TextComponent>
        {subTitle ? (
          <TextComponent variant="DMSansMedium14_2" style={styles.white}>
            {subTitle}
          </TextComponent>
        ) : null}
      </View>
      {options.length > 0 && (
        <View style={styles.options}>
          {options.map((option, index) => {
            const isAlone = options.length % 2 === 1 && index === options.length - 1;
            return <PolicyAddButton key={keys[index]} data={option} width={isAlone ? '100%' : HALF_WIDTH} />;
          })}
        </View>
      )}
      {hasOtherOption && (
        <Touchable activeOpacity={0.7} onPress={moveToAddPolicy} style={styles.other}>
          <TextComponent variant="DMSansMedium14_3" style={styles.white}>
            {OTHER}
          </TextComponent>
          <SvgImage source={{ uri: rightArrow(COLORS_NEW.white[1]) }} style={styles.chevron} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 9 },
  white: { color: COLORS_NEW.white[1] },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 11 },
  other: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS_NEW.white[1],
    borderRadius: 12,
  },
  chevron: { width: 16, height: 16 },
});
