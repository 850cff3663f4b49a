import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { mingcute_questionFill } from '@/assets/motorClub/pictures';
import { sameId } from '@/common/ids';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { vehicalPolicyActions } from '@/common/vehicles';
import { useAppSelector } from '@/store';
import { BriefDisabledPressable } from '@/ui/buttons/BriefDisabledPressable';
import { ShrinkingButton } from '@/ui/buttons/ShrinkingButton';
import { arrowRight } from '@/ui/icons/kit';
import { warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { VehicleImageNameNumberComponentAlt } from '@/ui/vehicles/VehicleImageNameNumberComponentAlt';
import { FeatureCard } from './FeatureCard';

interface VehiclePortfolioCardProps {
  vehicle: VehicleRecord;
  /** The vehicle is being added to the club. */
  isAdding: boolean;
  onAddNow: () => void;
  onOpen: () => void;
}

/** One vehicle on the home: its state, or the offer to add it to the club. */
export function VehiclePortfolioCard({ vehicle, isAdding, onAddNow, onOpen }: VehiclePortfolioCardProps) {
  const isFound = Boolean(vehicle.isNewVehicle || vehicle.confirmVehicleDetailsRequired);
  const policies = useAppSelector(
    ({ motorState }) =>
      motorState.vehiclePolicyDetailsResponse?.find(({ vehicleId }) => sameId(vehicleId, vehicle.id))
        ?.vehiclePolicyDetailsList,
  );
  const { displayPolicyList, enableAddPolicyFlow, hasMismatch } = vehicalPolicyActions(
    policies?.some(({ insurerId }) => insurerId) ? policies : [],
  );
  const isPending = !isFound && (!vehicle.isOwnerAssigned || Boolean(enableAddPolicyFlow) || hasMismatch);

  const press = isFound ? onAddNow : onOpen;

  return (
    // Screen readers get the arrow as the card's button: a button can't contain others.
    <ShrinkingButton accessible={false} heldScale={0.97} onPress={press} style={styles.card}>
      <View style={styles.vehicle}>
        <VehicleImageNameNumberComponentAlt {...vehicle} rcNumberType="rounded" />
      </View>
      <View style={styles.body}>
        {isFound ? (
          <View style={styles.found}>
            <SvgImage source={{ uri: mingcute_questionFill }} style={styles.question} />
            <TextComponent variant="DMSansBold16" style={styles.foundText}>
              Vehicle Found
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.foundText}>
              Add it now and enjoy motor club benefits
            </TextComponent>
            <BriefDisabledPressable aria-label="Add Now" hitSlop={10} onPress={onAddNow} style={styles.add}>
              {isAdding ? (
                <ActivityIndicator size="small" color="#1B4EE8" />
              ) : (
                <TextComponent variant="DMSansSemiBold12" style={styles.addText}>
                  Add Now
                </TextComponent>
              )}
            </BriefDisabledPressable>
          </View>
        ) : (
          vehicle.featureCardList?.map((card) => (
            <FeatureCard key={card.cardType} card={card} vehicle={vehicle} policy={displayPolicyList[0]?.main} />
          ))
        )}
      </View>
      <View style={styles.footer}>
        {isPending && (
          <>
            <SvgImage source={{ uri: warning('#962121') }} style={styles.warning} />
            <TextComponent variant="DMSansMedium12" style={styles.pending}>
              more actions pending
            </TextComponent>
          </>
        )}
        <BriefDisabledPressable
          aria-label={`${isFound ? 'Add' : 'Open'} ${getVehicleDisplayName(vehicle)}`}
          hitSlop={8}
          onPress={press}
          style={styles.badge}
        >
          <SvgImage source={{ uri: arrowRight('#FFFFFF') }} style={styles.arrow} />
        </BriefDisabledPressable>
      </View>
    </ShrinkingButton>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 12,
    padding: 12,
    paddingTop: 16,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.2)',
  },
  vehicle: { width: '67%' },
  body: { width: '100%', flexGrow: 1, gap: 13.6 },
  found: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#E9EEFF',
  },
  question: { width: 40, height: 40 },
  foundText: { maxWidth: '70%', color: '#591414', textAlign: 'center' },
  add: {
    minWidth: 96,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#FFFFFF',
  },
  addText: { color: '#1B4EE8' },
  footer: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  warning: { width: 14, height: 14 },
  pending: { color: '#962121' },
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 'auto',
    borderRadius: 15,
    backgroundColor: '#1E56FF',
  },
  arrow: { width: 16, height: 16 },
});
