import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { PositionDetails } from '@/api/types/maps';
import { locationIcon, pinOff } from '@/assets/icons';
import { cutText } from '@/common/rules/texts';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const LONGEST_PLACE = 65;

/** The place near which the centres are, and the button to change it. */
export function PlaceCard() {
  const navigation = useNavigation();
  const { locationName, locationEnabled, latitude, longitude } = useAppSelector(({ location }) => location);
  const here = useAppSelector(({ getMapsDetails }) => getMapsDetails.data) as PositionDetails | null;
  const isKnown = latitude !== 0 || longitude !== 0;
  const found = locationEnabled ? here?.locality || here?.locationUrl : undefined;
  const place = isKnown ? locationName || found : undefined;

  const open = () => {
    navigation.navigate('SearchLocation');
    if (isKnown) callTrackEvent('MC_PUC_location_change', { Location_status: 'Granted' });
    else callTrackEvent('MC_PUC_set_location', { Set_location: true });
  };

  return (
    <View style={styles.card}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.text}>
        PUC centers nearby
      </TextComponent>
      <View style={styles.row}>
        <SvgImage source={{ uri: isKnown ? locationIcon(ink.brand) : pinOff(ink.muted) }} style={styles.icon} />
        <TextComponent variant="DMSansMedium14" style={[styles.place, { color: isKnown ? ink.text : ink.muted }]}>
          {isKnown ? cutText(place, LONGEST_PLACE) : 'Location not shared'}
        </TextComponent>
        <Touchable aria-label={isKnown ? 'Edit' : 'Set location'} hitSlop={12} onPress={open}>
          <TextComponent variant="DMSansSemiBold14" style={styles.blue}>
            {isKnown ? 'Edit' : 'Set location'}
          </TextComponent>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  text: { color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  place: { flex: 1 },
  blue: { color: ink.brand },
});
