import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { filterFoundVehicles } from '@/common/vehicles';
import { callTrackEvent } from '@/platform/analytics';
import { useGetAllMotorDataHook } from '@/store/hooks';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useContentShown } from '@/ui/useContentShown';
import { NoVehicleCard } from './home/NoVehicleCard';
import { VehiclePortfolioCarousel } from './home/VehiclePortfolioCarousel';
import { VehiclesFoundCard } from './home/VehiclesFoundCard';

/** The motor club on the home. */
export function MotorClubHomeSection() {
  const [{ data, loading, hasError }, reload] = useGetAllMotorDataHook();
  const vehicles = data.vehicleDetailsResponse?.vehicleDetailsList ?? [];
  const isShown = useContentShown(!loading);
  // A failed load leaves the card on which a vehicle can be added.
  const view = !isShown
    ? 'loading'
    : !vehicles.length
      ? 'none'
      : filterFoundVehicles(vehicles).viewedVehicleList?.length
        ? 'portfolio'
        : 'found';

  useEffect(() => {
    if (view !== 'loading') callTrackEvent('Screen_Visit', { Screen_Name: 'HP' });
  }, [view]);

  if (view === 'found') return <VehiclesFoundCard vehicles={vehicles} />;
  if (view === 'portfolio') return <VehiclePortfolioCarousel vehicles={vehicles} />;
  return (
    <View style={styles.inset}>
      {view === 'none' ? (
        <NoVehicleCard />
      ) : (
        <View style={styles.loading}>
          <DataFetchingCard
            dataStatus={{ loading, hasError }}
            retryCall={reload}
            loadingColor="#1B4EE8"
            textColor="#4C4C4C"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: 13.5 },
  loading: { minHeight: 200, justifyContent: 'center', borderRadius: 20, backgroundColor: '#E9EEFF' },
});
