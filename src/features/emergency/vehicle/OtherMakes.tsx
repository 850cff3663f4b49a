import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRSAList } from '@/api';
import { otherCar } from '@/assets/emergency/pictures';
import { latest } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { action, heldTokens, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { search } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { MakesSheet } from './MakesSheet';

/** The helplines of all makers, for who sits in another vehicle. They are loaded before they are needed. */
export function OtherMakes({ type }: { type: '2W' | '4W' }) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const [hasError, setHasError] = useState(false);
  const [begin] = useState(latest);
  const inputState = useState('');

  const load = async () => {
    const isLatest = begin();
    setHasError(false);
    const reply = await getRSAList({ ...heldTokens(), type });
    if (!isLatest()) return;
    const makes = reply.status === 200 && reply.data.status ? reply.data.data : undefined;
    if (makes) dispatch(action.sosVehicleRSAAction.sosVehicleRSA(makes));
    else setHasError(true);
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), [type]);

  const open = () => {
    callTrackEvent('SOS_VE_RSA_others_clicked', {});
    setIsOpen(true);
  };
  return (
    <>
      <Touchable onPress={open} style={styles.card}>
        <SvgImage source={{ uri: otherCar }} style={styles.picture} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" style={styles.text}>
            Not driving your car?
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={styles.blue}>
            Search road side assistance
          </TextComponent>
        </View>
        <SvgImage source={{ uri: search(ink.brand) }} style={styles.icon} />
      </Touchable>
      {isOpen && (
        <MakesSheet
          inputState={inputState}
          hasError={hasError}
          retry={() => void load()}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picture: { width: 40, height: 40, marginHorizontal: 4 },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  blue: { color: ink.brand },
  icon: { width: 20, height: 20 },
});
