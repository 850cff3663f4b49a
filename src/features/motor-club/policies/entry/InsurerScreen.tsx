import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Insurer } from '@/api/types/policies';
import { InsurerList } from '@/forms/InsurerList';
import { SearchInput } from '@/forms/SearchInput';
import { useInsurers } from '@/forms/useInsurers';
import { callTrackEvent } from '@/platform/analytics';
import { action, store, useAppDispatch } from '@/store';
import { loadPlansAhead } from '@/store/actions';
import { ink } from '@/theme/ink';
import { MotorClubHeader } from '../../club/MotorClubHeader';
import { useFormVehicle } from '../useVehicleForm';
import { PolicyStart } from './AddEditMotorPolicyHome';

const { savePolicyDetailsChange, stateChange } = action.addPolicyAction;

export const InsurerScreen = () => (useFormVehicle() ? <InsurerChoice /> : <PolicyStart />);

/** Who insures the vehicle. Another choice keeps what has been typed into the form. */
function InsurerChoice() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const list = useInsurers();
  const [search, setSearch] = useState('');
  useEffect(() => {
    callTrackEvent('MC_no_policy_found_MC');
  }, []);

  const choose = ({ id, name }: Insurer) => {
    dispatch(savePolicyDetailsChange({ data: { insurerId: id } }));
    dispatch(stateChange({ policyNumberDrawerVisible: true }));
    loadPlansAhead();
    const event = store.getState().authState.onboarding
      ? 'Onboarding_Manual_details_submitted'
      : 'Manual_details_submitted';
    callTrackEvent(event, { Insurer_name: name });
    navigation.navigate('MotorPolicyAddEditScreen');
  };

  return (
    <View style={styles.page}>
      <MotorClubHeader title="Insurer name" />
      <View style={styles.search}>
        <SearchInput
          name="searchValue"
          placeholder="Search Insurer"
          value={search}
          onChange={({ value }) => setSearch(value)}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        <InsurerList search={search} list={list} onChoose={choose} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  search: { paddingHorizontal: 16, paddingBottom: 12 },
  list: { paddingHorizontal: 16, paddingBottom: 24 },
});
