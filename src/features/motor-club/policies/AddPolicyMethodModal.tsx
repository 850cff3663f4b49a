import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { type Source, sourceDisc } from '@/assets/common/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { showTryAgain } from '@/store';
import { initiateMotorPolicyAddEditAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { chevronRight } from '@/ui/icons/kit';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { closeAddPolicy, useAddPolicyFlow } from './addFlow';
import { CompletePolicySheet } from './CompletePolicySheet';
import { PolicyVehicle } from './PolicyVehicle';

type Method = 'gmail' | 'digilocker' | 'upload' | 'manual' | 'policy_forward';

const methods: { title: string; type: Method; icon: Source; source: string }[] = [
  { title: 'Gmail', type: 'gmail', icon: 'mail', source: 'Gmail' },
  { title: 'Digilocker', type: 'digilocker', icon: 'digilocker', source: 'Digilocker' },
  { title: 'Manual Upload', type: 'upload', icon: 'upload', source: 'Manual Upload' },
  { title: 'Manual entry', type: 'manual', icon: 'manual', source: 'Manual Entry' },
  { title: 'Policy forward', type: 'policy_forward', icon: 'forward', source: 'Policy Forward' },
];

/** The ways to bring in a vehicle's policy. `openAddPolicy` opens it. */
export function AddPolicyMethodModal() {
  const flow = useAddPolicyFlow();
  return flow?.vehicleDetails && <MethodSheet vehicle={flow.vehicleDetails} isToComplete={flow.enableAddPolicyFlow} />;
}

function MethodSheet({ vehicle, isToComplete }: { vehicle: VehicleRecord; isToComplete: boolean }) {
  const navigation = useNavigation();
  const vehicleId = vehicle.id;
  const [isCompleting, setIsCompleting] = useState(false);

  useEffect(() => {
    callTrackEvent('MC_no_insurance_policy_fetched_page_viewed');
  }, []);

  const choose = ({ type, source }: (typeof methods)[number]) => {
    logVehicleEvent('MC_add_policy_initiated_', vehicle, { Sync_source: source });
    if (type === 'manual' && isToComplete) return setIsCompleting(true);
    if (type === 'manual') {
      if (!initiateMotorPolicyAddEditAction('fresh', vehicleId)) return showTryAgain();
      navigation.navigate('MotorPolicyInsurerScreen');
    } else if (type === 'gmail') {
      navigation.navigate('AddPolicy', { screen: 'GmailSync', params: { vehicleId, fromAddPolicy: true } });
    } else {
      navigation.navigate('AddPolicy', { screen: 'Home', params: { vehicleId, autoClickType: type } });
    }
    closeAddPolicy();
  };

  if (isCompleting) return <CompletePolicySheet vehicle={vehicle} onClose={closeAddPolicy} />;
  return (
    <BottomSheet onClose={closeAddPolicy}>
      <SheetTitle
        title="Udpate policy details"
        text="Fetch your insurance using the methods below"
        onClose={closeAddPolicy}
      />
      <PolicyVehicle vehicle={vehicle} />
      <View style={styles.methods}>
        {methods.map((method, at) => (
          <Touchable
            key={method.type}
            aria-label={method.title}
            onPress={() => choose(method)}
            style={[styles.method, at > 0 && styles.next]}
          >
            <SvgImage source={{ uri: sourceDisc(method.icon, 32, true) }} style={styles.icon} />
            <TextComponent variant="DMSansSemiBold14" style={styles.title}>
              {method.title}
            </TextComponent>
            <SvgImage source={{ uri: chevronRight(ink.text) }} style={styles.chevron} />
          </Touchable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  methods: { paddingHorizontal: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 16 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  next: { borderTopWidth: 1, borderColor: ink.line },
  icon: { width: 32, height: 32 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 7, height: 12 },
});
