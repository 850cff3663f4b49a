import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { mcText1 } from '@/assets/motorClub/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useNumberEntry } from '../arrival/useNumberEntry';
import { NightRoad } from '../NightRoad';
import { BorderAnimatedButton } from './BorderAnimatedButton';
import { StarImage, StarredTextContainer } from './StarredTextContainer';

const GROUND = '#05061F';

const Line = () => (
  <LinearGradient
    colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.6)', 'rgba(255, 255, 255, 0)']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.line}
  />
);

/** For a user without a vehicle: the field for its number. */
export function NoVehicleCard() {
  const { entry, isBusy, submit, canSubmit } = useNumberEntry('home');
  return (
    <View style={styles.card}>
      <NightRoad />
      <SvgImage source={{ uri: mcText1 }} style={styles.name} />
      <LinearGradient colors={['transparent', GROUND, GROUND]} locations={[0, 0.4, 1]} style={styles.content}>
        <View>
          <Line />
          <TextComponent variant="DMSansSemiBold12" style={styles.members}>
            100,000+ registered members
          </TextComponent>
          <Line />
        </View>
        <StarredTextContainer />
        <View style={styles.concierge}>
          <View style={styles.row}>
            <Line />
            <TextComponent variant="DMSansMedium12" style={styles.soon}>
              Coming Soon
            </TextComponent>
            <Line />
          </View>
          <View style={styles.row}>
            <StarImage />
            <TextComponent variant="DMSansBold16" style={styles.vip}>
              VIP CONCIERGE
            </TextComponent>
            <StarImage />
          </View>
        </View>
        <View style={styles.entry}>
          {entry}
          <BorderAnimatedButton
            title="Explore Motor Club"
            loading={isBusy}
            disabled={!canSubmit}
            onPress={() => submit()}
          />
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, overflow: 'hidden', backgroundColor: GROUND },
  name: { width: '100%', aspectRatio: 333 / 84, marginTop: 152 },
  content: { gap: 16, padding: 16, paddingTop: 8 },
  line: { flexGrow: 1, height: 1 },
  members: { paddingVertical: 8, color: ink.onDark, textAlign: 'center', backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  concierge: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  soon: { color: '#C5D0EA' },
  vip: { color: ink.onDark, letterSpacing: 1 },
  entry: { gap: 10 },
});
