import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PucReminder, VehicleRecord } from '@/api/types/motorClub';
import { sameId } from '@/common/ids';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { saveOverMotorData, setPUCReminderDataAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { Fields } from '@/ui/Fields';
import { CheckIconXml } from '@/ui/icons/pictures';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { PageVehicle } from '../PageVehicle';

const tiles = [
  ['is30Days', '30 days before'],
  ['is15Days', '15 days before'],
  ['is7Days', '7 days before'],
  ['is1Day', '1 day before'],
] as const;

type Flags = Pick<PucReminder, (typeof tiles)[number][0]>;

function flagsOf({ pucDetails }: VehicleRecord, changes: Flags): Flags {
  const { is30Days, is15Days, is7Days, is1Day } = { ...pucDetails, ...changes };
  return { is30Days, is15Days, is7Days, is1Day };
}

interface ReminderModalProps {
  vehicle: VehicleRecord;
  /** The page from which the user came, for the events. */
  actionOrigin: string;
  onClose: () => void;
}

/** Chooses how long before its end the user is reminded of the pollution certificate. */
export function ReminderModal({ vehicle, actionOrigin, onClose }: ReminderModalProps) {
  const [changes, setChanges] = useState<Flags>({});
  const flags = flagsOf(vehicle, changes);
  const [isBusy, run] = useBusy();
  const chosen = tiles.filter(([flag]) => flags[flag]);
  useEffect(() => {
    callTrackEvent('MC_PUC_reminder_expiry_page_viewed');
  }, []);

  const save = () =>
    saveOverMotorData(({ vehicleDetailsResponse }) => {
      const held = vehicleDetailsResponse?.vehicleDetailsList?.find(({ id }) => sameId(id, vehicle.id));
      return setPUCReminderDataAsyncAction({
        vehicleId: vehicle.id,
        ...flagsOf(held?.pucDetails ? held : vehicle, changes),
      });
    });
  const setPucReminder = async () => {
    await save();
    callTrackEvent('Button_Click', {
      Button_Name: 'Set reminder',
      Button_navigation: actionOrigin,
      subselections: chosen.map(([, text]) => text).join(', '),
    });
    logVehicleEvent('MC_PUC_expiry_reminder_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      '30_days_reminder': flags.is30Days,
      '15_days_reminder': flags.is15Days,
      '7_days_reminder': flags.is7Days,
      '1_day_reminder': flags.is1Day,
    });
  };

  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="Reminder for PUC expiry" onClose={onClose} />
      <PageVehicle vehicle={vehicle} />
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        We'll remind you when your PUC is about to expire
      </TextComponent>
      <Fields isSaving={isBusy} style={styles.tiles}>
        {tiles.map(([flag, text]) => {
          const isOn = Boolean(flags[flag]);
          return (
            <Touchable
              key={flag}
              aria-label={text}
              aria-pressed={isOn}
              onPress={() => setChanges({ ...changes, [flag]: !isOn })}
              style={[styles.tile, isOn && styles.on]}
            >
              <TextComponent variant="DMSansSemiBold14" style={{ color: isOn ? ink.brand : ink.text }}>
                {text}
              </TextComponent>
              {isOn && <SvgImage source={{ uri: CheckIconXml(ink.brand) }} style={styles.tick} />}
            </Touchable>
          );
        })}
      </Fields>
      <BlueShadowButton
        title="Done"
        variant="BLUE_BUTTON2"
        disabled={!chosen.length}
        loading={isBusy}
        onPress={() => void run(setPucReminder, { show: onClose })}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: { color: '#374257' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12, marginVertical: 12 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '48.2%',
    height: 56,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  on: { borderColor: ink.brand, backgroundColor: '#E6EEFE' },
  tick: { position: 'absolute', top: 6, right: 6, width: 16, height: 16 },
});
