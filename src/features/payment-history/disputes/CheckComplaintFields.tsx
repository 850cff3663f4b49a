import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillInput } from '@/forms/BillInput';
import { DropDownOptions } from '@/forms/DropDownOptions';
import { Input } from '@/forms/PickerInput';
import { RaiseDisputeComplaintStatus, RaiseDisputeComplaintTypes, useAppDispatch, useAppSelector } from '@/store';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { DisputeForm } from './DisputeForm';
import { RecordSheet } from './RecordSheet';

/** Looks up the status of one complaint. */
export function CheckComplaintFields() {
  const dispatch = useAppDispatch();
  const types = useFetched('RaiseDisputeComplaintType', { load: RaiseDisputeComplaintTypes, anew: 'opening' });
  const record = useAppSelector((state) => state.RaiseDisputeComplaintStatus.data);
  const [complaintId, setComplaintId] = useState('');
  const [complaintType, setComplaintType] = useState('');
  const [hasTried, setHasTried] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);
  const [isShowing, setIsShowing] = useState(false);
  const [isAsking, run] = useBusy();

  const submit = () => {
    setHasTried(true);
    if (!complaintId || !complaintType) return;
    void run(() => dispatch(RaiseDisputeComplaintStatus({ complaintId, complaintType })), {
      show: (reply) => setIsShowing(reply?.status === 200),
    });
  };

  return (
    <DisputeForm isBusy={isAsking} onSubmit={submit}>
      <BillInput
        placeHolderName="Complaint ID"
        value={complaintId}
        error={hasTried && !complaintId ? 'Please enter complaint ID' : undefined}
        onChangeText={setComplaintId}
      />
      {types.data ? (
        <Input
          placeHolderName="Type of Complaint"
          value={complaintType}
          error={hasTried && !complaintType ? 'Please select type of complaint' : undefined}
          onChangeText={() => setIsChoosing(true)}
        />
      ) : (
        <View style={styles.place}>
          <DataFetchingCard dataStatus={types.dataStatus} retryCall={types.retry} />
        </View>
      )}
      <DropDownOptions
        title="Select Complaint Type"
        modalVisible={isChoosing}
        toggleModal={() => setIsChoosing(false)}
        optiondata={types.data ?? []}
        selectedValue={complaintType}
        onChange={setComplaintType}
      />
      {isShowing && <RecordSheet kind="Complaint" record={record} onClose={() => setIsShowing(false)} />}
    </DisputeForm>
  );
}

const styles = StyleSheet.create({ place: { height: 96 } });
