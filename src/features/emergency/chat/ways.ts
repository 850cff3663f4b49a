import { navigate } from '@/navigation/navigation';
import { type HelpKind, kinds } from '../places/kinds';

const toPlaces = (title: string, kind: HelpKind) => ({
  title,
  open: () => navigate('SosNavigator', { screen: 'DetailPage', params: { heading: kinds[kind].heading } }),
});

/** By the exact words of the question that was chosen. */
const ways = new Map([
  ['Hospitals near me', toPlaces('Medical SOS', 'hospital')],
  ['Book an ambulance', toPlaces('Medical SOS', 'ambulance')],
  ['Garages near me', toPlaces('Vehicle SOS', 'car_repair')],
  ['Petrol pumps near me', toPlaces('Vehicle SOS', 'gas_station')],
  [
    'Roadside assistance',
    { title: 'Vehicle SOS', open: () => navigate('SosNavigator', { screen: 'vehicleEmergency' }) },
  ],
]);

/** The button below the reply to a question, which opens the screen that helps. */
export const wayFrom = (question: string) => ways.get(question);
