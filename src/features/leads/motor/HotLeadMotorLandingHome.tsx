import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HotLeadCategory, LeadMotorPolicy } from '@/api/types/leads';
import { registrationNumberValidator, withoutSpaces } from '@/common/rules/registration';
import { firstAnswers, store } from '@/store';
import { saveHotLeadsAsyncAction } from '@/store/actions';
import { useHotLeadCategoryDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useLastTap } from '@/ui/useLastTap';
import { Chevron } from '../Chevron';
import { openRequest, titleOf } from '../entry/category';
import { useLeadCategory } from '../entry/useLeadCategory';
import { useOpenCallTimes } from '../form/useLeadForm';
import { LeadPage } from '../LeadPage';
import { NoCategory } from '../NoCategory';
import { OwnVehicles } from './OwnVehicles';
import { PlateInput } from './PlateInput';
import { VehicleNumberSheet } from './VehicleNumberSheet';

/** The user picks the vehicle to insure: by its number, from their own vehicles, or as a new vehicle. */
export function HotLeadMotorLandingHome() {
  const [{ loading, hasError }, reload] = useHotLeadCategoryDataHook();
  const category = useLeadCategory();
  if (category) return <MotorLanding category={category} />;
  if (!loading && !hasError) return <NoCategory />;
  return (
    <View style={styles.wait}>
      <PageHeader title="Insurance" />
      <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={reload} />
    </View>
  );
}

function MotorLanding({ category }: { category: HotLeadCategory }) {
  const navigation = useNavigation();
  const openCallTimes = useOpenCallTimes();
  // The number of an open request, to be corrected.
  const [typed, setTyped] = useState(() => {
    const { vehicle = '' } = openRequest(store.getState().getLeadBanner.data, category.name) ?? {};
    return registrationNumberValidator(vehicle) ? vehicle : '';
  });
  const [error, setError] = useState('');
  const [unnumbered, setUnnumbered] = useState<LeadMotorPolicy>();
  const word = category.name === 'Bike' ? 'bike' : 'car';

  const [saving, save] = useLastTap((registrationNumber: string) => {
    // The answers in the store are about a new vehicle, which has no number yet.
    const known = firstAnswers(store.getState().hotLeadState, category.name);
    return saveHotLeadsAsyncAction({ ...known, registrationNumber });
  }, openCallTimes);

  /** Opens the sheet of a vehicle without a number, or closes it. Nothing follows the last request then. */
  const askNumber = (vehicle?: LeadMotorPolicy) => {
    save();
    setUnnumbered(vehicle);
    setError('');
  };

  const insure = (number: string, vehicle?: LeadMotorPolicy) => {
    const registrationNumber = withoutSpaces(number);
    if (registrationNumberValidator(registrationNumber)) save(registrationNumber);
    else if (vehicle) askNumber(vehicle);
    else setError('Please enter a valid vehicle number');
  };

  return (
    <>
      <LeadPage
        title={titleOf(category)}
        picture={category.form_logo}
        hasFooter
        card={
          <View style={styles.entry}>
            <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
              {`Insurance for your ${word}`}
            </TextComponent>
            <PlateInput
              value={typed}
              error={unnumbered ? '' : error}
              placeholder="MH 02 AB 3933"
              emptyFill="#F3F4F9"
              onChange={(number) => {
                setTyped(number);
                setError('');
              }}
            />
            <BlueShadowButton
              variant="BLUE_BUTTON2"
              title="Get quote"
              iconComponent={<Chevron color="#FFF" />}
              loading={saving === withoutSpaces(typed)}
              onPress={() => insure(typed)}
            />
            <TextComponent variant="DMSansMedium14" style={styles.or}>
              or
            </TextComponent>
            <Touchable onPress={() => navigation.navigate('HotLeadVehicleDetailsScreenHome')} style={styles.outlined}>
              <TextComponent variant="DMSansSemiBold14" style={styles.outlinedText}>
                {`Insure your new ${word}`}
              </TextComponent>
              <Chevron color="#1136A6" />
            </Touchable>
          </View>
        }
      >
        <OwnVehicles busy={saving} onChoose={(vehicle) => insure(vehicle.vehicleNumber ?? '', vehicle)} />
      </LeadPage>
      {unnumbered && (
        <VehicleNumberSheet
          vehicle={unnumbered}
          error={error}
          isBusy={saving !== undefined}
          onType={() => setError('')}
          onClose={() => {
            askNumber();
            setTyped('');
          }}
          onContinue={(number) => insure(number)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, backgroundColor: '#FFF' },
  entry: { gap: 12 },
  title: { color: ink.text, textAlign: 'center' },
  or: { color: ink.muted, textAlign: 'center' },
  outlined: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 48,
    borderWidth: 1,
    borderColor: '#1136A6',
    borderRadius: 12,
  },
  outlinedText: { color: '#1136A6' },
});
