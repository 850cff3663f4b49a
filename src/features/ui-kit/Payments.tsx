import { View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { BillPaymentScroll } from '@/ui/payments/BillPaymentScroll';
import { InsuranceCarouselDb } from '@/ui/payments/InsuranceCarouselDb';
import { PaymentCarousel } from '@/ui/payments/PaymentCarousel';
import { PrimaryHeader } from '@/ui/payments/PrimaryHeader';
import { SecondaryHeader } from '@/ui/payments/SecondaryHeader';
import { TextContainer } from '@/ui/payments/TextContainer';
import { UpcomingCarousel } from '@/ui/payments/UpcomingCarousel';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';
import { VehicleThumbStrip } from '@/ui/vehicles/VehicleThumbStrip';
import { Sample } from './Sample';

const bills: DueBill[] = [
  { heading: 'Namma Power', subHeading: '4471120984', amount: 1_284, dueInDays: 6, paymentFrequency: 'Monthly' },
  {
    heading: 'Sahyadri Foothills Rural Electricity Consumers’ Cooperative',
    subHeading: '04-118-006-512-998',
    amount: 1_25_00_000,
    dueInDays: -12,
    paymentFrequency: 'Quaterly',
  },
];
const groups = [{ category: 'Insurance', bills }];
const vehicles = ['KA03MW7712', 'KA05NB4821', 'DL3CBK4410'].map((rcNumber, id) => ({ id, rcNumber }));
const nothing = () => undefined;

export const Payments = () => (
  <View style={{ marginHorizontal: -16, backgroundColor: ink.surface }}>
    <Sample of="PrimaryHeader, SecondaryHeader, FastagHeader" isWide>
      <PrimaryHeader title="Housing Society Maintenance" goBack={nothing} />
      <SecondaryHeader title={bills[1]?.heading} iconUrl={undefined} goBack={nothing} />
      <FastagHeader title="FASTag" goBack={nothing} showSort showBell showFilter />
      <FastagHeader showCross goBack={nothing} />
    </Sample>
    <Sample of="UpcomingCarousel" isWide>
      <UpcomingCarousel extractBillsFromData={bills} toggleModal={nothing} />
    </Sample>
    <Sample of="PaymentCarousel" isWide>
      <PaymentCarousel insuranceBills={groups} scrollType="horizontal" toggleModal={nothing} />
    </Sample>
    <Sample of="InsuranceCarouselDb" isWide>
      <InsuranceCarouselDb insuranceBills={groups} toggleModal={nothing} />
    </Sample>
    <Sample of="BillPaymentScroll" isWide>
      <BillPaymentScroll toggleDowntimeModal={nothing} />
    </Sample>
    <Sample of="VehicleThumbStrip" isWide>
      <VehicleThumbStrip list={vehicles} selectedVehicle={1} onPress={nothing} hasAddOption />
    </Sample>
    <Sample of="TextContainer, with isBox">
      <TextContainer title="Bill number" value="NP1220263483" />
      <TextContainer title="Name on the bill" value="Satyendranath Sen" isBox />
    </Sample>
  </View>
);
