import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRSAList } from '@/api';
import { otherCar } from '@/assets/emergency/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { action, signedInTokens, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { search } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useLoad } from '@/ui/useLoad';
import { MakesSheet } from './MakesSheet';

/** The helplines of all makers, for a vehicle that isn't the user's. They are loaded before the sheet opens. */
export function OtherMakes({ type }: { type: '2W' | '4W' }) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const inputState = useState('');

  const { reply, dataStatus, retry } = useLoad(async () => {
    const answer = await getRSAList({ ...signedInTokens(), type });
    return answer.data?.status && answer.data.data ? answer : undefined;
  }, type);
  const makes = reply?.data.data;
  useEffect(() => {
    if (makes) dispatch(action.sosVehicleRSAAction.sosVehicleRSA(makes));
  }, [dispatch, makes]);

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
          hasError={dataStatus.hasError}
          retry={retry}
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
