import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { exclamation } from '@/assets/icons';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { callTrackEvent } from '@/platform/analytics';
import { logVisit } from '@/platform/events';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { CheckIconXml } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { VehicleImageNameNumberComponent } from '@/ui/vehicles/VehicleImageNameNumberComponent';
import { OwnerRow } from '../owner/OwnerRow';

interface ConfirmationModalProps {
  open: boolean;
  vehicalDetails?: VehicleRecord | null;
  /** If neither this nor `isWrongVehicleInformation` is set, the vehicle was added. */
  isVehicleAlreadyPresent?: boolean;
  isWrongVehicleInformation?: boolean;
  /** As it is to be shown. */
  rcNumber?: string;
  /** The sheet never closes by itself: both set it to "closed". */
  onContinue?: () => void;
  onTryAgain?: () => void;
}

const outcomes = {
  present: { lead: 'Vehicle already added to', next: 'Check now', retry: 'Add another vehicle' },
  wrong: { lead: '', next: '', retry: 'Try again' },
  added: { lead: 'Vehicle successfully added to', next: 'Continue', retry: '' },
};

/** Says whether the vehicle was added, and if not, why. */
export const ConfirmationModal = ({ open, ...props }: ConfirmationModalProps) => open && <OpenSheet {...props} />;

function OpenSheet({
  vehicalDetails,
  isVehicleAlreadyPresent,
  isWrongVehicleInformation,
  rcNumber,
  onContinue,
  onTryAgain,
}: Omit<ConfirmationModalProps, 'open'>) {
  const outcome = isVehicleAlreadyPresent ? 'present' : isWrongVehicleInformation ? 'wrong' : 'added';
  const { lead, next, retry } = outcomes[outcome];

  useEffect(() => {
    if (outcome === 'wrong') callTrackEvent('MC_wrong_vehicle_information_page_viewed');
    if (outcome !== 'added') return;
    callTrackEvent('MC_vehicle_added_page_viewed');
    logVisit('Vehicle success add modal');
  }, [outcome]);

  // The back button does what the second button does, and closes the sheet if there is none.
  const close = retry ? onTryAgain : onContinue;
  return (
    <BottomSheet tapCloses={false} onClose={() => close?.()}>
      <TopIcon variant={outcome === 'added' ? 'green' : 'yellow'} />
      {outcome === 'wrong' ? (
        <View style={[styles.texts, styles.apart]}>
          <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
            Wrong vehicle information provided
          </TextComponent>
          <TextComponent variant="DMSansMedium14" style={styles.text}>
            Please enter the correct details to ensure accurate vehicle management
          </TextComponent>
        </View>
      ) : (
        <>
          <View style={styles.texts}>
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {lead}
            </TextComponent>
            <TextComponent variant="DMSansBold20" role="heading" style={styles.title}>
              Motor club
            </TextComponent>
          </View>
          <View style={styles.card}>
            <VehicleImageNameNumberComponent
              variant="VAR_14"
              name={getVehicleDisplayName(vehicalDetails ?? {})}
              imageUrl={vehicalDetails?.homePageModelImageUrl}
              rcNumber={rcNumber}
            />
            <View style={styles.owner}>
              <OwnerRow
                owner={{ name: vehicalDetails?.ownerName || 'N/A', familyMemberId: vehicalDetails?.familyMemberId }}
                showOwner
              />
            </View>
          </View>
        </>
      )}
      <View style={styles.buttons}>
        {next && <SheetButton title={next} color="rgba(64, 112, 255, 1)" onPress={onContinue} />}
        {retry && <SheetButton title={retry} color="rgba(42, 49, 64, 1)" onPress={onTryAgain} />}
      </View>
    </BottomSheet>
  );
}

const marks = {
  yellow: { color: 'rgba(255, 157, 10, 1)', sign: exclamation('#FFFFFF') },
  green: { color: 'rgba(14, 178, 110, 1)', sign: CheckIconXml('#FFFFFF') },
};

const TopIcon = ({ variant }: { variant: keyof typeof marks }) => (
  <View style={[styles.disc, { backgroundColor: marks[variant].color }]}>
    <SvgImage source={{ uri: marks[variant].sign }} style={styles.sign} />
  </View>
);

const SheetButton = ({ title, color, onPress }: { title: string; color: string; onPress?: () => void }) => (
  <Touchable onPress={onPress} activeOpacity={0.8} style={[styles.button, { backgroundColor: color }]}>
    <TextComponent variant="DMSansSemiBold14" style={styles.buttonTitle}>
      {title}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
  },
  sign: { width: 34, height: 34 },
  texts: { alignItems: 'center', gap: 4 },
  apart: { gap: 12 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: '#374257', textAlign: 'center' },
  card: { gap: 12, padding: 12, marginTop: 4, borderWidth: 1, borderColor: ink.line, borderRadius: 20 },
  owner: { paddingTop: 12, borderTopWidth: 1, borderColor: ink.line },
  buttons: { gap: 16, marginTop: 12 },
  button: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  buttonTitle: { color: ink.onDark },
});
