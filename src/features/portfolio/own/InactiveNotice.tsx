import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { policyClock } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { chevronNext } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Leads to the inactive policies. */
export function InactiveNotice({ count }: { count: number }) {
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate('InsuranceNavigator', {
      screen: 'Policy',
      params: { categoryName: 'All', filterinActive: true, userDetails: { relation: 'Self' } },
    });
  return (
    <Touchable onPress={open} style={styles.box}>
      <SvgImage source={{ uri: policyClock(ink.danger) }} style={styles.icon} />
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {'You have '}
        <TextComponent variant="DMSansBold14" style={styles.count}>
          {count}
        </TextComponent>
        {` inactive ${count > 1 ? 'policies' : 'policy'} in your portfolio`}
      </TextComponent>
      <SvgImage source={{ uri: chevronNext(ink.text) }} style={styles.chevron} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFF',
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1, color: ink.text },
  count: { color: ink.dangerText },
  chevron: { width: 16, height: 16 },
});
