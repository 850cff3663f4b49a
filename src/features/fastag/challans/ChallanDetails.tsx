import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ChallanRecord, VehicleRecord } from '@/api/types/motorClub';
import { getEmptyChallanXml } from '@/assets/payments/pictures';
import { sameId } from '@/common/ids';
import { leaveScreen } from '@/navigation/navigation';
import type { FastagRoutes } from '@/navigation/params/fastag';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Nothing } from '@/ui/Nothing';
import { PageFoot } from '@/ui/PageFoot';
import { useStay } from '@/ui/useStayWhile';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { Website } from '@/ui/Website';
import { PageVehicle } from '../PageVehicle';
import { ChallanFacts } from './ChallanFacts';
import { ChallanPaymentModal } from './ChallanPaymentModal';
import { copyNumber } from './copyNumber';
import { useChallans } from './useChallans';
import { useMarkAsPaid } from './useMarkAsPaid';

/** One traffic fine, and the page on which it is paid. */
export function ChallanDetails({ route: { params } }: { route: { params?: FastagRoutes['ChallanDetails'] } }) {
  const navigation = useNavigation();
  const { vehicles, vehicle, dataStatus, retry } = useVehicleChoice();
  const challans = useChallans(vehicle);
  const [payingId, setPayingId] = useState<ChallanRecord['id']>();
  const [isAsking, setIsAsking] = useState(false);
  const [isMarking, markAsPaid] = useMarkAsPaid(vehicle?.id);
  const challan = challans.all.find(({ id }) => sameId(id, params?.challanId));

  // The page keeps the fine with which it was opened.
  const isPaying = challan !== undefined && sameId(challan.id, payingId);

  useStay(isPaying);

  if (isPaying && challan.challanPaymentUrl) {
    const closePage = () => {
      setPayingId(undefined);
      setIsAsking(true);
    };
    return (
      <View style={styles.page}>
        <FastagHeader title="Challan" goBack={closePage} />
        <Website source={{ uri: challan.challanPaymentUrl }} label="Challan payment" isPrivate hasSpinner />
      </View>
    );
  }

  const content = () => {
    if (vehicle && challan) {
      return (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <PageVehicle vehicle={vehicle} />
            <ChallanFacts challan={challan} vehicle={vehicle} isWhole />
          </ScrollView>
          {!challan.isChallanPaid && (
            <Actions
              challan={challan}
              vehicle={vehicle}
              isMarking={isMarking}
              onMark={() => markAsPaid(challan.id)}
              onPay={() => setPayingId(challan.id)}
            />
          )}
          {isAsking && (
            <ChallanPaymentModal
              challan={challan}
              vehicle={vehicle}
              markAsPaid={markAsPaid}
              onClose={() => setIsAsking(false)}
            />
          )}
        </>
      );
    }
    if (!vehicles) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
    if (vehicle && !challans.isHeld) {
      return <DataFetchingCard dataStatus={challans.dataStatus} retryCall={challans.check} />;
    }
    return (
      <Nothing
        picture={getEmptyChallanXml()}
        title="No challan found"
        text="It is not among the challans of this vehicle."
      >
        <View style={styles.wayOn}>
          <ThemeButton title="See all challans" onPress={() => navigation.navigate('ChallanHome', {}, { pop: true })} />
        </View>
      </Nothing>
    );
  };

  return (
    <View style={styles.page}>
      <FastagHeader title="Challan" goBack={leaveScreen} showBell />
      {content()}
    </View>
  );
}

interface ActionsProps {
  challan: ChallanRecord;
  vehicle: VehicleRecord;
  isMarking: boolean;
  onMark: () => void;
  onPay: () => void;
}

function Actions({ challan, vehicle, isMarking, onMark, onPay }: ActionsProps) {
  const attributes = { Vehicle_number: vehicle.rcNumber, Challan_number: challan.challanNumber };
  const mark = () => {
    onMark();
    logVehicleEvent('MC_challan_payment_status_', vehicle, { ...attributes, Status: 'Paid' });
  };
  const pay = () => {
    void copyNumber(challan.challanNumber);
    onPay();
    logVehicleEvent('MC_challan_payment_initiated_', vehicle, attributes);
    callTrackEvent('Button_Click', {
      Button_Name: 'Pay Challan',
      Button_navigation: 'Challan home',
      subselections: 'NA',
    });
  };
  return (
    <PageFoot style={styles.actions}>
      <View style={styles.button}>
        <ThemeButton title="Mark as paid" variant="black" loading={isMarking} onPress={mark} />
      </View>
      <View style={styles.button}>
        <BlueShadowButton title="Pay now" disabled={!challan.challanPaymentUrl} onPress={pay} />
      </View>
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 12, padding: 16, paddingTop: 0, paddingBottom: 24 },
  actions: {
    flexDirection: 'row',
    gap: 12,
    borderTopWidth: 1,
    borderColor: ink.line,
    backgroundColor: ink.onDark,
  },
  button: { flex: 1 },
  wayOn: { alignSelf: 'stretch', marginTop: 12 },
});
