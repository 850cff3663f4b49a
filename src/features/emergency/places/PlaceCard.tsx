import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NearbyPlace } from '@/api/types/maps';
import { directions } from '@/assets/icons';
import { links } from '@/platform/links';
import { ink } from '@/theme/ink';
import { pin, share as shareIcon } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { openPlace } from '@/ui/shared/openPlace';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { CallButton } from '../CallButton';
import { useNotice } from '../useNotice';
import type { CardUse } from './kinds';

interface PlaceCardProps {
  place: NearbyPlace;
  use: CardUse;
  style?: StyleProp<ViewStyle>;
}

/** A hospital, garage or the like, with buttons for its map, to share it and to call it. */
export function PlaceCard({ place, use, style }: PlaceCardProps) {
  const { dial, showNotice, notice } = useNotice();
  const { name, formattedAddress, formattedDistance, formattedPhoneNumber, locationUrl, shareContent } = place;

  const locate = async () => {
    const { isMapsLink, failure } = await openPlace(place);
    if (failure) showNotice(failure);
    use.located(isMapsLink);
  };
  const share = async () => {
    const text = shareContent || `Check out this place: ${name}`;
    const message = locationUrl && !text.includes(locationUrl) ? `${text}\n${locationUrl}` : text;
    try {
      if (await links.share({ title: 'Share location', message })) use.shared(true);
    } catch (error) {
      use.shared(false);
      showNotice(error instanceof Error ? error.message : String(error));
    }
  };
  const call = () => {
    use.called?.(Boolean(formattedPhoneNumber));
    void dial(formattedPhoneNumber);
  };

  return (
    <View style={[styles.card, style]}>
      <TextComponent variant="DMSansSemiBold14" numberOfLines={use.lines} style={styles.text}>
        {name}
      </TextComponent>
      <View style={styles.row}>
        <SvgImage source={{ uri: pin(ink.muted) }} style={styles.pin} />
        <TextComponent variant="DMSansMedium12_5" numberOfLines={use.lines} style={styles.address}>
          {formattedAddress}
        </TextComponent>
        {formattedDistance && (
          <View style={styles.distance}>
            <TextComponent variant="DMSansSemiBold12" style={styles.text}>
              {formattedDistance}
            </TextComponent>
          </View>
        )}
      </View>
      <View style={[styles.row, styles.buttons]}>
        <Touchable aria-label={`Open ${name} in maps`} hitSlop={4} onPress={() => void locate()} style={styles.round}>
          <SvgImage source={{ uri: directions(ink.brand) }} style={styles.icon} />
        </Touchable>
        <Touchable aria-label={`Share ${name}`} hitSlop={4} onPress={() => void share()} style={styles.round}>
          <SvgImage source={{ uri: shareIcon(ink.brand) }} style={styles.icon} />
        </Touchable>
        {(formattedPhoneNumber || use.alwaysCalls) && (
          <View style={styles.call}>
            <CallButton name={name} onPress={call} />
          </View>
        )}
      </View>
      {notice}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  text: { color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pin: { width: 16, height: 16 },
  address: { flex: 1, color: ink.muted },
  distance: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 12, backgroundColor: '#E6EEFE' },
  // At the foot of the card, where its neighbours in a strip are higher.
  buttons: { marginTop: 'auto', paddingTop: 4 },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ink.surface,
  },
  icon: { width: 20, height: 20 },
  call: { marginLeft: 'auto' },
});
