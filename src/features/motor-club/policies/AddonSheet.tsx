import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { CoverageItem, VehicleRecord } from '@/api/types/motorClub';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { type CoverChanges, updatePolicyCoversAsyncAction, withChanges } from '@/store/actions';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { CheckIconXml, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useHold } from '@/ui/useStayWhile';
import { activeCovers, coverPicture, logCovers } from './covers';

interface AddonSheetProps {
  vehicle: VehicleRecord;
  /** The policy's link to the vehicle. */
  linkId: Id;
  coverType: string | undefined;
  covers: CoverageItem[];
  onClose: () => void;
}

/** Here the user chooses the covers of a policy. Only "Apply" saves them. */
export function AddonSheet({ vehicle, linkId, coverType, covers, onClose }: AddonSheetProps) {
  const [changes, setChanges] = useState<CoverChanges>({});
  const chosen = withChanges(covers, changes);
  const [isBusy, run] = useBusy();
  const { mustStay, hold } = useHold(isBusy);
  const close = () => !hold() && onClose();
  useEffect(() => {
    callTrackEvent('MC_addons_page_viewed');
  }, []);

  const apply = async () => {
    await updatePolicyCoversAsyncAction({ vehicleId: vehicle.id, policyId: linkId }, changes);
    logCovers(vehicle, coverType, chosen);
    logVehicleEvent('MC_insurnace_addons_update_', vehicle, {
      Number_of_addons_current: activeCovers(covers).length,
      Number_of_addons_update: activeCovers(chosen).length,
      Total_number_of_added: activeCovers(chosen).length,
    });
  };

  return (
    <BottomSheet onClose={close}>
      <SheetTitle
        title="Update your add-on covers"
        text="Update add-ons available with your existing vehicle policy"
        disabled={mustStay}
        onClose={close}
      />
      <ScrollView style={styles.list}>
        {chosen.map((each, at) => (
          <Touchable
            key={each.id}
            role="checkbox"
            aria-checked={Boolean(each.isCoverActive)}
            disabled={isBusy}
            onPress={() => setChanges({ ...changes, [each.id]: !each.isCoverActive })}
            style={[styles.cover, at > 0 && styles.next]}
          >
            <SvgImage source={{ uri: coverPicture(each) }} style={styles.picture} />
            <View style={styles.texts}>
              <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.name}>
                {each.cover}
              </TextComponent>
              <TextComponent variant="DMSansRegular12" style={styles.text}>
                {each.coverDescription}
              </TextComponent>
            </View>
            <View style={[styles.box, each.isCoverActive && styles.ticked]}>
              {each.isCoverActive && <SvgImage source={{ uri: CheckIconXml('#FFFFFF') }} style={styles.tick} />}
            </View>
          </Touchable>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ThemeButton
            title="Clear all"
            variant="gray"
            disabled={isBusy}
            onPress={() => setChanges(Object.fromEntries(covers.map(({ id }) => [id, false])))}
          />
        </View>
        <View style={styles.button}>
          <ThemeButton title="Apply" loading={isBusy} onPress={() => run(apply, { show: onClose })} />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  // What the sheet has left: the title above it and the buttons below it stay in sight.
  list: { maxHeight: SIZES.height * 0.8 - 240 },
  cover: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  next: { borderTopWidth: 1, borderColor: ink.line },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text },
  text: { color: ink.muted },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: '#8D9AB3',
    borderRadius: 6,
  },
  ticked: { borderColor: ink.brand, backgroundColor: ink.brand },
  tick: { width: 16, height: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
