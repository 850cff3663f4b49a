import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { AlertChannels, AlertConfig } from '@/api/types/motorClub';
import { getChallanXml, getFastagXml, getPolicyXml, getPucXml } from '@/assets/icons';
import { inTime } from '@/common/inTime';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { saveOverMotorData, setAlertConfigDataAsyncAction } from '@/store/actions';
import { useGetAllMotorDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { Switch } from '@/ui/Switch';
import { TextComponent } from '@/ui/TextComponent';
import { useNotificationOptIn } from './useNotificationOptIn';

type Kind = keyof AlertConfig;
type Channel = keyof AlertChannels;

const kinds: { title: string; kind: Kind; icon: string }[] = [
  { title: 'Challan', kind: 'challanAlertConfig', icon: getChallanXml() },
  { title: 'PUC', kind: 'puccAlertConfig', icon: getPucXml() },
  { title: 'FASTag', kind: 'fastagAlertConfig', icon: getFastagXml() },
  { title: 'Policy expiry', kind: 'policyAlertConfig', icon: getPolicyXml() },
];

const channels: { label: string; channel: Channel }[] = [
  { label: 'Whatsapp', channel: 'isWhatsappAlertEnabled' },
  { label: 'App notification', channel: 'isPushAlertEnabled' },
  { label: 'Email notification', channel: 'isEmailAlertEnabled' },
];

/** Which alerts of the motor club the user gets, and where. */
export function AlertHome() {
  const [{ loading, hasError }, retry] = useGetAllMotorDataHook();
  const config = useAppSelector(({ motorState }) => motorState.alertConfigs);
  /** What was tapped and isn't saved yet. */
  const [tapped, setTapped] = useState<Record<string, { isOn: boolean } | undefined>>({});
  const [isAsking, askFirst] = useNotificationOptIn();

  useEffect(() => {
    callTrackEvent('MC_smart_alerts_page_viewed');
  }, []);

  const isShownOn = (kind: Kind, channel: Channel) =>
    tapped[`${kind} ${channel}`]?.isOn ?? Boolean(config?.[kind]?.[channel]);

  /** The whole settings go out, one change after the other. */
  const save = async (kind: Kind, channel: Channel, isOn: boolean) => {
    const name = `${kind} ${channel}`;
    const tap = { isOn };
    setTapped((taps) => ({ ...taps, [name]: tap }));
    // After a failure, which the service client shows, the switch goes back to the saved setting. So it does after half a
    // minute without an answer, and moves once that comes.
    await inTime(
      saveOverMotorData(({ alertConfigs: held }) =>
        setAlertConfigDataAsyncAction({ ...held, [kind]: { ...held?.[kind], [channel]: isOn } }),
      ),
    );
    setTapped((taps) => (taps[name] === tap ? { ...taps, [name]: undefined } : taps));
  };

  const toggle = (kind: Kind, channel: Channel) => {
    const isOn = !isShownOn(kind, channel);
    if (channel === 'isPushAlertEnabled' && isOn) askFirst(() => save(kind, channel, isOn));
    else void save(kind, channel, isOn);
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Set alerts" />
      {!loading && !hasError ? (
        <ScrollView contentContainerStyle={styles.content}>
          {kinds.map(({ title, kind, icon }) => (
            <BaseCard key={kind} variant="PORTFOLIO_CARD_BOLD_WHITE" width="100%" style={styles.card}>
              <View style={styles.row}>
                <SvgImage source={{ uri: icon }} style={styles.icon} />
                <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
                  {title}
                </TextComponent>
              </View>
              {channels.map(({ label, channel }) => (
                <View key={channel} style={styles.row}>
                  <TextComponent variant="DMSansMedium14" numberOfLines={3} style={styles.label}>
                    {label}
                  </TextComponent>
                  <Switch
                    label={`${title}: ${label}`}
                    isOn={isShownOn(kind, channel)}
                    onPress={() => toggle(kind, channel)}
                  />
                </View>
              ))}
            </BaseCard>
          ))}
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={retry} />
      )}
      {isAsking && (
        // Among the sheets: the question for the permission comes above it.
        <SheetLayer style={styles.waiting}>
          <ActivityIndicator size="large" color={ink.onDark} aria-label="Loading" />
        </SheetLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 16, padding: 16, paddingTop: 0, paddingBottom: 24 },
  card: { gap: 16, padding: 16, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  title: { color: ink.text },
  label: { flex: 1, color: '#374257' },
  waiting: { justifyContent: 'center', alignItems: 'center' },
});
