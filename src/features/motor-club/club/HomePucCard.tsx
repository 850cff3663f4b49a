import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { getPucXml } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { logClubClick } from '../events';
import { CardButton } from './CardButton';
import { ServiceCard } from './ServiceCard';

/** The pollution certificate of the selected vehicle. */
export function HomePucCard({ vehicle }: { vehicle: VehicleRecord }) {
  const navigation = useNavigation();
  const puc = vehicle.pucDetails;
  const { puccExpiryDate, isPuccActive = false } = puc ?? {};
  const hasNoReminder = Boolean(puc && !puc.is30Days && !puc.is15Days && !puc.is7Days && !puc.is1Day);

  const open = () => {
    // The page shows the selected vehicle. With a `vehicleId`, as in a link, it would open the reminder sheet.
    navigation.navigate('PucHome', hasNoReminder ? { type: 'reminder' } : undefined);
    callTrackEvent('MC_PUC_intent', { MC_HP: true });
  };
  const remind = () => {
    open();
    logClubClick('Set reminder', 'MC home');
  };

  const state = puccExpiryDate ? (isPuccActive ? 'Active' : 'Inactive') : 'Not found';
  return (
    <ServiceCard
      title="PUC"
      icon={getPucXml()}
      onPress={open}
      status={{ text: state, isGood: isPuccActive }}
      button={hasNoReminder && puccExpiryDate && <CardButton title="Set reminder" onPress={remind} />}
    >
      {puccExpiryDate && (
        <TextComponent variant="DMSansRegular12" style={styles.date}>
          {isPuccActive ? 'Expires on' : 'Expired'} {dayjs(puccExpiryDate).format('DD MMM YYYY')}
        </TextComponent>
      )}
    </ServiceCard>
  );
}

const styles = StyleSheet.create({ date: { color: ink.muted } });
