import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gasCylinder, getRefreshIconXml, locationIcon, petrolPump } from '@/assets/icons';
import { fuelBottomXml, fuelTopXml } from '@/assets/motorClub/pictures';
import { now } from '@/common/clock';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch } from '@/store';
import { useAvailableFuelDataMonthsHook, useFuelPricesDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logClubClick } from '../events';
import { MonthSelector } from './MonthSelector';

const fuels = [
  { name: 'Petrol', price: 'petrolPrice', unit: 'litre', icon: petrolPump('#F15139') },
  { name: 'Diesel', price: 'dieselPrice', unit: 'litre', icon: petrolPump('#0EB26E') },
  { name: 'CNG', price: 'cngPrice', unit: 'kg', icon: gasCylinder('#1E56FF') },
] as const;

/** What fuel costs where the user is, in a month that they choose. */
export function FuelDetail() {
  const dispatch = useAppDispatch();
  const [months, reloadMonths] = useAvailableFuelDataMonthsHook();
  const [chosen, setChosen] = useState<number>();
  const month = chosen ?? months.data.at(-1);
  const [prices, reloadPrices] = useFuelPricesDataHook(month);
  const { city, petrolPrice, dieselPrice, cngPrice, dataFetchDate } = prices.data;
  const isRefreshed = useRef(false);

  useEffect(() => {
    callTrackEvent('MC_Fuel_price_location', { Location_name: city });
    if (isRefreshed.current) callTrackEvent('MC_Fuel_price_refresh_location', { Location_name: city });
    isRefreshed.current = false;
  }, [city]);

  useEffect(() => {
    callTrackEvent('MC_Fuel_price', {
      Location_name: city,
      Petrol_rate: petrolPrice,
      Diesel_rate: dieselPrice,
      CNG_rate: cngPrice,
      Price_date: dayjs(dataFetchDate).valueOf(),
    });
  }, [city, petrolPrice, dieselPrice, cngPrice, dataFetchDate]);

  const refreshLocation = () => {
    isRefreshed.current = true;
    dispatch(
      action.permissionAction.stateChange({
        hasLock: true,
        parmissionType: 'location',
        permissionOptInTrigger: true,
        triggerTime: now(),
        title: 'Location Permission',
        description:
          'Allow "Vantiro" to use your location? Turning on location services allows us to show you fuel prices nearby.',
      }),
    );
    logClubClick('Refresh Location', 'MC home');
  };

  const retry = () => {
    if (months.hasError) void reloadMonths();
    if (prices.hasError) void reloadPrices();
  };
  const loading = months.loading || prices.loading;
  const isBusy = loading || months.hasError || prices.hasError;

  return (
    <View>
      <SvgImage source={{ uri: fuelTopXml() }} style={styles.top} />
      <View style={styles.panel}>
        <SvgImage source={{ uri: fuelBottomXml() }} style={styles.backdrop} />
        <View style={styles.row}>
          <View style={styles.heading}>
            <TextComponent variant="DMSansBold20" role="heading" style={styles.white}>
              Fuel prices
            </TextComponent>
            {!isBusy && !!dataFetchDate && (
              <TextComponent variant="DMSansRegular12" style={styles.pale}>
                updated on {dayjs(dataFetchDate).format('D MMM YYYY')}
              </TextComponent>
            )}
          </View>
          <MonthSelector value={month} availableMonths={months.data} onChange={setChosen} />
        </View>
        {isBusy ? (
          <View style={styles.busy}>
            <DataFetchingCard
              dataStatus={{ loading, hasError: !loading }}
              retryCall={retry}
              loadingColor={ink.onDark}
              textColor={ink.onDark}
            />
          </View>
        ) : (
          <>
            <View style={styles.row}>
              <View style={styles.place}>
                <SvgImage source={{ uri: locationIcon() }} style={styles.icon} />
                <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.city}>
                  Location : {city}
                </TextComponent>
              </View>
              <Touchable hitSlop={12} onPress={refreshLocation} style={styles.refresh}>
                <SvgImage source={{ uri: getRefreshIconXml('#FFF') }} style={styles.icon} />
                <TextComponent variant="DMSansSemiBold12" style={styles.white}>
                  Refresh location
                </TextComponent>
              </Touchable>
            </View>
            <View style={styles.row}>
              {fuels
                .filter((fuel) => prices.data[fuel.price])
                .map(({ name, price, unit, icon }) => (
                  <View key={name} style={styles.fuel}>
                    <View style={styles.kind}>
                      <SvgImage source={{ uri: icon }} style={styles.icon} />
                      <TextComponent variant="DMSansMedium12" style={styles.muted}>
                        {name}
                      </TextComponent>
                    </View>
                    <TextComponent variant="DMSansBold16_1" numberOfLines={1} adjustsFontSizeToFit style={styles.price}>
                      ₹ {prices.data[price]}
                    </TextComponent>
                    <TextComponent variant="DMSansRegular12" style={styles.muted}>
                      per {unit}
                    </TextComponent>
                  </View>
                ))}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { width: '100%', height: 30 },
  panel: { minHeight: 385, gap: 16, marginTop: -2, padding: 16, overflow: 'hidden', backgroundColor: '#0B1221' },
  backdrop: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 385 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1, gap: 4 },
  white: { color: ink.onDark },
  pale: { color: ink.onDark, opacity: 0.7 },
  busy: { height: 150 },
  place: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderRadius: 16,
    backgroundColor: '#232D40',
  },
  icon: { width: 16, height: 16 },
  city: { flex: 1, color: ink.onDark },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fuel: { flex: 1, gap: 4, padding: 12, borderRadius: 12, backgroundColor: '#FFFFFF' },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  muted: { color: ink.muted },
  price: { color: ink.text },
});
