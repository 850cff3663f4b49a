import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootParamList } from '@/navigation/routes';
import { store } from '@/store';
import { useHotLeadCategoryDataHook } from '@/store/hooks';
import { isMotor, titleOf } from '../entry/category';
import { LeadPage } from '../LeadPage';
import { OpenRequest } from './OpenRequest';
import { SlotBooking } from './SlotBooking';

/** The user picks when an adviser calls about a lead, or moves a call that was missed. */
export function GetSlotsNewBooking({ navigation, route }: NativeStackScreenProps<RootParamList, 'GetSlotsNewBooking'>) {
  const [last] = useState(() => {
    const { leadResponse, userInputData } = store.getState().hotLeadState;
    return { leadId: leadResponse?.leadId, category: userInputData.category };
  });
  const { leadId, category } = { ...last, ...route.params };
  // Opened from the motor club, this screen may be the first to need them.
  const [categories] = useHotLeadCategoryDataHook();
  const offered = categories.data.find(({ name }) => name === category);
  return (
    <LeadPage
      title={category && titleOf({ name: category })}
      picture={categories.data.find(({ name }) => name === 'Health')?.form_logo}
    >
      <View style={styles.raised}>
        <SlotBooking
          key={leadId}
          leadId={leadId}
          forMotor={isMotor(category)}
          reSchedule={!!route.params?.reSchedule}
          buttonTitle="Schedule Call"
          // The confirmation replaces this page, even if another page lies above it by then.
          onDone={() =>
            navigation.dispatch(({ key }) => ({ ...StackActions.replace('HotLeadsNewSuccess'), target: key }))
          }
        />
        {/* Below the times, which would jump otherwise when it comes late. */}
        {offered && !route.params?.reSchedule && <OpenRequest category={offered} />}
      </View>
    </LeadPage>
  );
}

const styles = StyleSheet.create({
  // The cards cover the lower part of the picture.
  raised: { gap: 16, marginTop: -95 },
});
