import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FastagRecord, VehicleRecord } from '@/api/types/motorClub';
import { defaultBank } from '@/assets/common/pictures';
import { getFastagXml, recharge } from '@/assets/icons';
import { sameId } from '@/common/ids';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { pencil } from '@/ui/icons/kit';
import { TextComponent } from '@/ui/TextComponent';
import { CardButton } from './CardButton';
import { ServiceCard } from './ServiceCard';

interface HomeFtCardProps {
  vehicle: VehicleRecord;
  /** Missing until the user has chosen the bank. */
  fastag: FastagRecord | undefined;
}

const BankLogo = drawing(defaultBank);

/** Two-wheelers pay no toll. */
export const HomeFtCard = ({ vehicle, fastag }: HomeFtCardProps) =>
  vehicle.vehicleType !== 'TWO_WHEELER' && <FastagCard vehicle={vehicle} fastag={fastag} />;

function FastagCard({ vehicle, fastag }: HomeFtCardProps) {
  const navigation = useNavigation();
  const issuer = useAppSelector(({ getfastagBillers }) =>
    getfastagBillers.data?.find(({ id }) => sameId(id, fastag?.billerId)),
  );
  const { rcNumber } = vehicle;
  const isActive = Boolean(fastag?.isFastagActive);

  const open = () => {
    if (!fastag) callTrackEvent('MC_Fastag_initiated', { Status: true });
    else if (!isActive) {
      logVehicleEvent('MC_Fastag_edit_Bank_', vehicle, { Vehicle_number: rcNumber, Bank_name: issuer?.name });
    }
    logVehicleEvent('MC_Fastag_intent_', vehicle, { Vehicle_number: rcNumber });
    navigation.navigate(isActive ? 'FastagDetails' : 'FastagHome', { vehicleId: vehicle.id });
  };

  const card = { title: 'FASTag', icon: getFastagXml(), onPress: open };
  if (!fastag) {
    return (
      <ServiceCard
        {...card}
        status={{ text: 'Not Added', isGood: false }}
        button={<CardButton title="Add now" onPress={open} />}
      >
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Check your FASTag details
        </TextComponent>
      </ServiceCard>
    );
  }

  const balanceColor = fastag.isBalanceSufficient ? ink.brand : '#B60C28';
  return (
    <ServiceCard
      {...card}
      status={{ text: isActive ? 'Active' : 'Inactive', isGood: isActive }}
      aside={
        <View style={styles.balance}>
          <View style={[styles.dot, { backgroundColor: balanceColor }]} />
          <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={{ color: balanceColor }}>
            {fastag.isBalanceSufficient ? 'Sufficient balance' : 'Low balance'}
          </TextComponent>
        </View>
      }
      button={
        isActive ? (
          <CardButton title="Recharge" look="green" icon={recharge} onPress={open} />
        ) : (
          <CardButton title="Edit bank" look="light" icon={pencil} iconFirst onPress={open} />
        )
      }
    >
      <View style={styles.issuer}>
        <View style={styles.logo}>
          <ImageWithFallback uri={issuer?.iconUrl} Fallback={BankLogo} />
        </View>
        <View style={styles.texts}>
          <TextComponent variant="DMSansRegular12" numberOfLines={2} style={styles.name}>
            {issuer?.name}
          </TextComponent>
          <TextComponent variant="DMSansSemiBold14" style={styles.amount}>
            ₹ {fastag.currentBalance}
          </TextComponent>
        </View>
      </View>
    </ServiceCard>
  );
}

const styles = StyleSheet.create({
  text: { color: '#374257' },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  issuer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 36, height: 36, padding: 4, borderWidth: 1, borderColor: ink.line, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  name: { color: ink.muted },
  amount: { color: ink.text },
});
