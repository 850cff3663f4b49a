import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { filter, sort } from '@/assets/icons';
import { navigationRef, replaceStack } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { cross } from '../icons/kit';
import { bell } from '../icons/line';
import { BackArrow } from '../icons/pictures';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { useTopSpace } from '../useTopSpace';

export interface FastagHeaderProps {
  goBack: () => void;
  title?: string;
  /** A cross in place of the arrow. */
  showCross?: boolean;
  showSort?: boolean;
  onPressSort?: () => void;
  showBell?: boolean;
  /** Without it the bell opens the alerts. */
  onPressBell?: () => void;
  showFilter?: boolean;
  onPressFilter?: () => void;
}

/** The top of the pages about a vehicle. If nothing lies beneath the screen, its arrow opens the home. */
export function FastagHeader({ goBack, title, showCross, ...buttons }: FastagHeaderProps) {
  const navigation = useNavigation();
  const paddingTop = useTopSpace();
  const back = () => (navigationRef.canGoBack() ? goBack() : replaceStack('Dashboard'));
  const openAlerts = () => navigation.navigate('MotorVehicleAlertHome');
  return (
    <View style={[styles.header, { paddingTop }]}>
      <Touchable aria-label={showCross ? 'Close' : 'Back'} hitSlop={8} onPress={back} style={styles.back}>
        <SvgImage source={{ uri: showCross ? cross() : BackArrow(ink.text) }} style={styles.arrow} />
      </Touchable>
      <TextComponent variant="PoppinBold16" role="heading" numberOfLines={1} onPress={back} style={styles.title}>
        {title}
      </TextComponent>
      {buttons.showSort && <RoundButton label="Payment history" icon={sort()} onPress={buttons.onPressSort} />}
      {buttons.showBell && <RoundButton label="Alerts" icon={bell()} onPress={buttons.onPressBell ?? openAlerts} />}
      {buttons.showFilter && <RoundButton label="Filter" icon={filter()} onPress={buttons.onPressFilter} />}
    </View>
  );
}

const RoundButton = ({ label, icon, onPress }: { label: string; icon: string; onPress?: () => void }) => (
  <Touchable aria-label={label} hitSlop={4} onPress={onPress} style={styles.round}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  /** As high as the round buttons, so that the header has the same height without them. */
  back: { justifyContent: 'center', height: 36 },
  arrow: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ink.onDark,
    boxShadow: '0px 1px 4px rgba(7, 12, 26, 0.16)',
  },
  icon: { width: 20, height: 20 },
});
