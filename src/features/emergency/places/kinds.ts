import { noAmbulances, noGarages, noHospitals, noPetrolPumps } from '@/assets/emergency/pictures';
import { ambulance, car, hospital, petrolPump } from '@/assets/icons';
import type { SosParamList } from '@/navigation/params/sos';
import { callTrackEvent } from '@/platform/analytics';

export type HelpKind = 'hospital' | 'ambulance' | 'gas_station' | 'car_repair';
type Heading = NonNullable<SosParamList['DetailPage']>['heading'];

interface Kind {
  heading: Heading;
  icon: (color: string) => string;
  search: string;
  /** In place of an empty list. */
  nothing: string;
  /** In the names of events. */
  word: string;
}

export const kinds: Record<HelpKind, Kind> = {
  ambulance: {
    heading: 'Ambulance Service nearby',
    icon: ambulance,
    search: 'Search ambulance',
    nothing: noAmbulances,
    word: 'ambulance',
  },
  hospital: {
    heading: 'Hospitals nearby',
    icon: hospital,
    search: 'Search hospitals',
    nothing: noHospitals,
    word: 'hospital',
  },
  car_repair: {
    heading: 'Nearby garages',
    icon: car,
    search: 'Search garages',
    nothing: noGarages,
    word: 'garages',
  },
  gas_station: {
    heading: 'Nearby petrol pumps',
    icon: petrolPump,
    search: 'Search petrol pumps',
    nothing: noPetrolPumps,
    word: 'petrol_pump',
  },
};

/** The hospitals without a heading. */
export const kindOf = (heading: Heading | undefined) =>
  (Object.keys(kinds) as HelpKind[]).find((kind) => kinds[kind].heading === heading) ?? 'hospital';

/** The texts and events of a place's card, which depend on its page. */
export interface CardUse {
  /** Of the name and of the address. A screen reader reads longer texts in full. */
  lines: 1 | 2;
  /** "Call" stands there without a number too, and says that there is none. */
  alwaysCalls?: boolean;
  located: (isMapsLink: boolean) => void;
  shared: (hasWorked: boolean) => void;
  called?: (hasNumber: boolean) => void;
}

const roadUse = (word: string): CardUse => {
  const logUse = (action: string) => (exists: boolean) =>
    callTrackEvent(`SOS_VE_${word}_${action}_clicked`, { SOS_contact_exist: exists ? 'True' : 'False' });
  return {
    lines: 2,
    alwaysCalls: true,
    located: () => logUse('locate')(true),
    shared: logUse('share'),
    called: logUse('call'),
  };
};

const medicalUse = (word: string): CardUse => {
  const logUse = (action: string) => callTrackEvent(`SOS_ME_${word}_${action}_clicked`, {});
  return {
    lines: 1,
    located: () => logUse('locate'),
    shared: (hasWorked) => hasWorked && logUse('share'),
    called: () => logUse('call'),
  };
};

const isMedical = (kind: HelpKind) => kind === 'hospital' || kind === 'ambulance';

export const stripUse = (kind: HelpKind) => (isMedical(kind) ? medicalUse : roadUse)(kinds[kind].word);

/** In the full list garages and pumps count as hospitals. */
export const listUse = (kind: HelpKind): CardUse => {
  const use = medicalUse(kind === 'ambulance' ? 'ambulance' : 'hospital');
  return {
    ...use,
    located: (isMapsLink) => isMapsLink && use.located(isMapsLink),
    called: undefined,
  };
};
