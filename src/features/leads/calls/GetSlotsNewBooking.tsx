import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import type { RootParamList } from '@/navigation/routes';
import { useAppSelector } from '@/store';
import { useHotLeadCategoryDataHook } from '@/store/hooks';
import { isMotor, titleOf } from '../entry/category';
import { useLeadCategory } from '../entry/useLeadCategory';
import { LeadPage } from '../LeadPage';
import { SlotBooking } from './SlotBooking';

/** The user picks when an adviser calls about the lead that was just saved, or moves a call that was missed. */
export function GetSlotsNewBooking({ navigation, route }: NativeStackScreenProps<RootParamList, 'GetSlotsNewBooking'>) {
  const category = useLeadCategory();
  // Opened from the motor club, this screen may be the first to need them.
  const [categories] = useHotLeadCategoryDataHook();
  const forMotor = useAppSelector(({ hotLeadState }) => isMotor(hotLeadState.userInputData.category));
  return (
    <LeadPage
      title={category && titleOf(category)}
      picture={categories.data.find(({ name }) => name === 'Health')?.form_logo}
    >
      <View style={styles.raised}>
        <SlotBooking
          forMotor={forMotor}
          reSchedule={!!route.params?.reSchedule}
          buttonTitle="Schedule Call"
          onBooked={() => navigation.isFocused() && navigation.replace('HotLeadsNewSuccess')}
        />
      </View>
    </LeadPage>
  );
}

const styles = StyleSheet.create({
  // Over the lower part of the picture.
  raised: { marginTop: -95 },
});
