/*
 * Lists the banks that issue tags, filters them by the search text, and links the picked one to
 * the chosen car. A pick sends the ids of the car and the bank together with the stored tag
 * record; a tag in the reply clears the recharge terms held in the store. While the request runs,
 * useBusy's flag puts a loading card in place of the list. The same page serves a first choice and
 * a change of bank, so the way back to the tag's page depends on what lies below it in the stack.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { FastagIssuer, VehicleRecord } from '@/api/types/motorClub';
import { SearchInput } from '@/forms/SearchInput';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { logVehicleEvent } from '@/platform/events';
import { getfastagBillersDetails, useAppDispatch } from '@/store';
import { fetchBillerFastTagAsyncAction } from '@/store/actions';
import { initiateFastagRechargeActions } from '@/store/slices/fastag';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { NothingFound } from '@/ui/NothingFound';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { NoVehicle } from '@/ui/vehicles/NoVehicle';
import { isCar, useVehicleChoice } from '@/ui/vehicles/useVehicleChoice';
import { VehicleImage } from '@/ui/vehicles/VehicleImage';
import { VehicleNameNumber } from '@/ui/vehicles/VehicleNameNumber';
import { IssuerRow } from './IssuerRow';
import { useFastag } from './useFastag';

/**
 * Longer input is cut as it is typed or pasted, so the state never holds more than 25 characters.
 */
const LONGEST_SEARCH = 25;
/** A shorter list gets some room below, so that the search box can scroll to the top. */
const FILLS_PAGE = 12;
/** They close when the user goes back to the tag's page with another bank. */
const CLOSING = ['FastagRecharge', 'FastagHome'];

/** Links a toll tag to a car: the user chooses the bank that has issued the tag. */
export function FastagHome() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The rest is kept under a name of its own, because the vehicles and the issuers each bring a
  // dataStatus and a retry.
  const { vehicles, vehicle, ...club } = useVehicleChoice(isCar);
  const { fastag } = useFastag(vehicle?.id);
  const { data: issuers, ...load } = useFetched('getfastagBillers', { load: getfastagBillersDetails, anew: 'opening' });
  const [search, setSearch] = useState('');
  const [isBusy, run] = useBusy(vehicle?.id);
  const page = useRef<ScrollViewInstance>(null);
  // A ref and not state: the height is only read when the search box gets focus, so a new layout
  // needs no render.
  const searchTop = useRef(0);

  useEffect(() => {
    callTrackEvent('MC_Fastag_page_viewed');
  }, []);

  const openHistory = () => {
    navigation.navigate('FastagHistory');
    logVehicleEvent('MC_Fastag_payment_history_', vehicle, { Vehicle_number: vehicle?.rcNumber });
  };

  // Resolves to the reply, with or without a tag in it, and to undefined when the request fails. A
  // rejection is swallowed here, so pick tells a failure only by the missing reply.
  const link = async ({ id: billerId, name }: FastagIssuer, to: VehicleRecord) => {
    const reply = await fetchBillerFastTagAsyncAction({ vehicleId: to.id, billerId }, fastag).catch(() => undefined);
    const tag = reply?.data.data;
    // The reset is done only once a tag has come back; a failed attempt leaves the terms of the
    // present tag in the store.
    if (tag) {
      // The terms of a recharge belong to one tag, and another bank means another tag.
      dispatch(initiateFastagRechargeActions.reset());
      const attributes = { Vehicle_number: to.rcNumber, Bank_name: name };
      logVehicleEvent('MC_Fastag_added_', isCar(to) ? to : undefined, attributes);
    } else if (reply) {
      // The server has answered, but without a tag. A failed request is reported by pick instead,
      // so the user doesn't get two messages.
      appNotification('error', "We couldn't detect any fastag bill for the details provided");
    }
    return reply;
  };
  const openTag = (vehicleId: VehicleRecord['id']) => {
    // Looks at the pages above the last FastagDetails. With FastagDetails, FastagRecharge,
    // FastagHome the slice holds the last two, both in CLOSING, so pop is true and navigate goes
    // back to the existing page. With a form between them pop is false and a new page goes on top.
    // If there is no FastagDetails, lastIndexOf gives -1 and the slice starts at 0, so the whole
    // stack is checked.
    const names = navigation.getState()?.routes.map(({ name }) => name as string) ?? [];
    // A link may have opened this page above a form. What is typed there must not be lost on the way back.
    const pop = names.slice(names.lastIndexOf('FastagDetails') + 1).every((name) => CLOSING.includes(name));
    navigation.navigate('FastagDetails', { vehicleId }, { pop });
  };
  const pick = (issuer: FastagIssuer) => {
    if (!vehicle) return;
    // The vehicle is handed over at the press, so the request and the page that opens afterwards
    // are for the same car, even if the choice changes meanwhile.
    void run(() => link(issuer, vehicle), {
      show: (reply) => reply || appNotification('error', 'Unable to fetch data'),
      lead: (reply) => reply && openTag(vehicle.id),
    });
  };

  const list = () => {
    // Taking the rows away also means that no second bank can be picked while the first is being
    // linked.
    if (isBusy) {
      return (
        <View style={styles.waiting}>
          <DataFetchingCard dataStatus={{ loading: true, hasError: false }} retryCall={load.retry} />
        </View>
      );
    }
    const text = search.toLowerCase();
    // An issuer without a name is dropped even when nothing is searched for. A search of spaces
    // alone counts as empty; otherwise any part of the name matches, whatever the case, so "ban"
    // finds "Some Bank".
    const found = issuers?.filter(({ name }) => name && (!search.trim() || name.toLowerCase().includes(text))) ?? [];
    if (!found.length) {
      return (
        <View style={styles.nothing}>
          <NothingFound search={search} />
        </View>
      );
    }
    // With 11 rows the list gets 400 of space below it, with 12 none.
    return (
      <View style={found.length < FILLS_PAGE && styles.short}>
        <View style={styles.list}>
          {found.map((issuer, index) => (
            <IssuerRow
              key={issuer.id}
              issuer={issuer}
              isLast={index === found.length - 1}
              onPress={() => pick(issuer)}
            />
          ))}
        </View>
      </View>
    );
  };

  const content = () => {
    if (!vehicles) return <DataFetchingCard dataStatus={club.dataStatus} retryCall={club.retry} />;
    if (!vehicle) {
      return (
        <NoVehicle
          text="Add your car, and its FASTag balance is always at hand."
          toOthers={club.toOthers}
          goneText="There is no FASTag for this vehicle."
        />
      );
    }
    // The issuers are checked last, so a user without a car sees the invitation to add one even if
    // the banks failed to load.
    if (!issuers) return <DataFetchingCard dataStatus={load.dataStatus} retryCall={load.retry} />;
    // The sticky index counts the direct children: 1 is the search box, and a new child above it
    // would shift that. With "handled", a tap on a row counts at once while the keyboard is open,
    // where the default would only close the keyboard.
    return (
      <ScrollView ref={page} stickyHeaderIndices={[1]} keyboardShouldPersistTaps="handled">
        <View
          onLayout={({ nativeEvent }) => {
            // This block is the first child, so its height is also where the search box begins: if
            // it is 300 high, focus scrolls to 300 and the box sits at the top.
            searchTop.current = nativeEvent.layout.height;
          }}
          style={styles.vehicle}
        >
          <VehicleImage uri={vehicle.imageUrl} style={styles.picture} />
          <VehicleNameNumber {...vehicle} />
        </View>
        <View style={styles.search}>
          <SearchInput
            value={search}
            placeholder="Search FASTag issuer"
            onChange={({ value }) => setSearch(value.slice(0, LONGEST_SEARCH))}
            onFocus={() => page.current?.scrollTo({ y: searchTop.current, animated: true })}
          />
        </View>
        {list()}
      </ScrollView>
    );
  };

  return (
    <View style={styles.page}>
      <FastagHeader title="FASTag" goBack={leaveScreen} showSort onPressSort={openHistory} showBell />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  vehicle: { alignItems: 'center', gap: 12, padding: 16, paddingTop: 8 },
  picture: { width: '56%' },
  search: { padding: 16, paddingTop: 8, backgroundColor: ink.surface },
  list: {
    marginHorizontal: 16,
    marginBottom: 24,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  short: { paddingBottom: 400 },
  waiting: { height: 250 },
  nothing: { minHeight: 300, justifyContent: 'center', paddingHorizontal: 16 },
});
