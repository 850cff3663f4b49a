import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bellOff } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { getWhatsappEnableApi, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { bell } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { Switch } from '@/ui/Switch';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';

const TEXT = 'Notify me once policy is uploaded';

/** The switch for a WhatsApp message at the end of an import. */
export function NotifyCard() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ getPolicyStatus }) => getPolicyStatus.data?.isNotifyWhatsAppEnabled);
  const [chosen, setChosen] = useState<boolean>();
  const [isSaving, run] = useBusy();
  const isOn = chosen ?? !!stored;

  const toggle = () => {
    if (isSaving) return;
    setChosen(!isOn);
    callTrackEvent('policy_progress_notification', { status: !isOn });
    run(() => dispatch(getWhatsappEnableApi(!isOn)), { show: (reply) => reply?.status !== 200 && setChosen(isOn) });
  };

  return (
    <View style={styles.card}>
      <SvgImage source={{ uri: isOn ? bell(ink.brand) : bellOff(ink.muted) }} style={styles.icon} />
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {TEXT}
      </TextComponent>
      <Switch label={TEXT} isOn={isOn} onPress={toggle} />
    </View>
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
  icon: { width: 24, height: 24 },
  text: { flex: 1, color: ink.text },
});
