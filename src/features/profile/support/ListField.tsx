import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SupportChoice } from '@/api/types/profile';
import { Input } from '@/forms/PickerInput';
import { SelectValueModalNew } from '@/forms/SelectValueModalNew';
import { BottomSheet } from '@/ui/BottomSheet';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { SheetTitle } from '@/ui/SheetTitle';

interface ListFieldProps {
  label: string;
  title: string;
  value: string;
  error?: string;
  /** Null until the list has loaded. */
  list: SupportChoice[] | null | undefined;
  dataStatus: DataStatus;
  retry: () => void;
  onChoose: (choice: SupportChoice) => void;
}

/** A value from a list of the server's. */
export function ListField({ label, title, value, error, list, dataStatus, retry, onChoose }: ListFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Input placeHolderName={label} value={value} error={error} onChangeText={() => setIsOpen(true)} />
      {isOpen && list && (
        <SelectValueModalNew
          modalVisible
          label={title}
          option={list.map((choice) => ({ label: choice.value, value: choice.value }))}
          selectedValue={value}
          onChange={(chosen) => {
            const choice = list.find((each) => each.value === chosen);
            if (choice) onChoose(choice);
          }}
          toggleModal={close}
        />
      )}
      {isOpen && !list && (
        <BottomSheet onClose={close}>
          <SheetTitle title={title} onClose={close} />
          <View style={styles.place}>
            <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
          </View>
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({ place: { height: 160 } });
