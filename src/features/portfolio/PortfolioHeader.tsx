import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { family, policyPlus } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { Tabs } from '@/ui/Tabs';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';

type PortfolioTab = 'MyPortfolio' | 'Family';

/** The title, the way to a new policy, and the switch between the user's own policies and those of the family. */
export function PortfolioHeader({ selected }: { selected: PortfolioTab }) {
  const navigation = useNavigation();
  const paddingTop = useTopSpace();
  const picture = useAppSelector(({ authState }) => authState.userDetails?.profileImageUrl);
  const isFamily = selected === 'Family';

  const add = () => {
    navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: null } });
    callTrackEvent('Add_policy_clicked');
  };
  const own = (
    <View style={isFamily && styles.faded}>
      <ProfileImg uri={picture} size={20} />
    </View>
  );
  const familyIcon = <SvgImage source={{ uri: family(isFamily ? ink.onDark : ink.brand) }} style={styles.icon} />;

  return (
    <View style={[styles.header, { paddingTop }]}>
      <View style={styles.row}>
        <TextComponent variant="DMSansSemiBold18" role="heading" style={styles.title}>
          Insurance portfolio
        </TextComponent>
        <Touchable aria-label="Add policy" hitSlop={8} onPress={add} style={styles.add}>
          <SvgImage source={{ uri: policyPlus(ink.onDark) }} style={styles.addIcon} />
        </Touchable>
      </View>
      <View style={styles.switch}>
        <Tabs
          isEqual
          tabs={[
            { key: 'MyPortfolio', label: 'My portfolio', icon: own },
            { key: 'Family', label: 'Family', icon: familyIcon },
          ]}
          selected={selected}
          onSelect={(key) => navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: key } })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: '#0032BF' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 32 },
  title: { color: ink.onDark },
  add: { position: 'absolute', right: 0, padding: 4 },
  addIcon: { width: 24, height: 24 },
  switch: { padding: 4, borderRadius: 12, backgroundColor: '#FFF' },
  faded: { opacity: 0.5 },
  icon: { width: 20, height: 20 },
});
