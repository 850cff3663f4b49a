import { useNavigation } from '@react-navigation/native';
import {
  accessXml,
  challanXml,
  creditXml,
  familyXml,
  fastagXmlNew,
  insurancesRenXml,
  insuranceXml,
  kypXml,
  mobileXml,
  motorXml,
  nivoraXml,
  paymentXml,
  pucXml,
  referXml,
  settingsXml,
  sosXml,
  supportXml,
  talkXml,
  utilityXml,
  wellnessXml,
} from '@/assets/home/explore';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { useSos } from '@/ui/useSos';
import { type LockableFeature, useFeatures } from './useFeatures';

export type ExploreTile = {
  title: string;
  picture: string;
  /** Opens the feature, and logs the events of this tile alone. */
  press: () => void;
  isLocked?: boolean;
  /** Busy with the last press. */
  isBusy?: boolean;
  /** Stands on the tile. */
  count?: number;
};

export type ExploreGroup = { heading: string; tiles: ExploreTile[] };

const intents: Record<LockableFeature, [event: string, spot: string]> = {
  know_your_policy: ['KYP_intent_HP', 'KYP_ES'],
  cards: ['IOC_intent_HP', 'IOC_ES'],
  family: ['FM_intent_HP', 'FM_ES'],
  family_share: ['AK_intent_HP', 'AK_ES'],
  risk: ['Nivora_intent_HP', 'Nivora_ES'],
};

/** What the tiles of the sheet do besides opening a screen. */
export type SheetActions = {
  talkToUs: () => void;
  renewLic: { press: () => void; isBusy: boolean };
  referFriend: { press: () => void; isBusy: boolean };
};

/** The tiles of the home's explore area, and with `actions` those of its sheet, in their groups. */
export function useExploreTiles(explain: (feature: LockableFeature) => void, premiumCount: number) {
  const navigation = useNavigation();
  const hasWellness = useAppSelector(({ authState }) => authState.userDetails?.wellnessEnabled);
  const { isLocked, open, openMotor } = useFeatures(explain);
  const [isSosBusy, handleSOSClick] = useSos();

  const lockable = (title: string, picture: string, feature: LockableFeature): ExploreTile => ({
    title,
    picture,
    isLocked: isLocked(feature),
    press: () => {
      const [event, spot] = intents[feature];
      open(feature);
      callTrackEvent(event, { [spot]: true });
    },
  });
  const motor = (title: string, picture: string, target: Parameters<typeof openMotor>[0], event: string) => ({
    title,
    picture,
    press: () => {
      callTrackEvent(event);
      openMotor(target);
    },
  });

  const kyp = lockable('Know your policy', kypXml, 'know_your_policy');
  const kinvara = lockable('Kinvara', familyXml, 'family');
  const nivora = lockable('Nivora', nivoraXml, 'risk');
  const renewals: ExploreTile = {
    title: 'Renew insurance',
    picture: insuranceXml,
    count: premiumCount,
    press: () => navigation.navigate('BharatBillPayNavigator', { screen: 'InsurancePayments' }),
  };
  const sos: ExploreTile = { title: 'SOS', picture: sosXml, press: handleSOSClick, isBusy: isSosBusy };

  const onCards = lockable('Insurance on cards', creditXml, 'cards');
  const wellness: ExploreTile = {
    title: 'Wellness',
    picture: wellnessXml,
    press: () => navigation.navigate('WelviaWebView'),
  };
  const grid: ExploreTile[] = [
    kyp,
    ...(hasWellness ? [wellness, onCards] : [onCards, kinvara]),
    lockable('PolicyShare', accessXml, 'family_share'),
    {
      ...nivora,
      press: () => {
        nivora.press();
        callTrackEvent('Button_Click', {
          Button_Name: 'Nivora',
          Button_navigation: 'HP explore',
          Screen_Name: 'HP',
          Subselections: 'NA',
        });
      },
    },
    renewals,
    motor('Motor club', motorXml, 'MotorHome', 'MC_HP_ES_explore'),
    sos,
  ];

  const groupsWith = ({ talkToUs, renewLic, referFriend }: SheetActions): ExploreGroup[] => [
    {
      heading: 'Insurance and portfolio',
      tiles: [
        kyp,
        lockable('Cards x insurance', creditXml, 'cards'),
        nivora,
        {
          title: 'Get insurance',
          picture: insurancesRenXml,
          press: () => navigation.navigate('Dashboard', { screen: 'HotLeadsHome' }),
        },
      ],
    },
    { heading: 'Family', tiles: [kinvara, lockable('Policy share', accessXml, 'family_share')] },
    {
      heading: 'Motor Club',
      tiles: [
        motor('Vehicle info', motorXml, 'VehicleHome', 'MC_ES_vehicle_info'),
        motor('FASTag', fastagXmlNew, 'FastagDetails', 'MC_ES_fastag'),
        motor('Challan payment', challanXml, 'ChallanHome', 'MC_ES_challan_payment'),
        motor('Pollution check', pucXml, 'PucHome', 'MC_ES_pollution_check'),
      ],
    },
    {
      heading: 'Bill Payments',
      tiles: [
        renewals,
        { title: 'LIC renewals', picture: mobileXml, ...renewLic },
        {
          title: 'Utility and bill payments',
          picture: utilityXml,
          press: () => navigation.navigate('BharatBillPayNavigator', { screen: 'BillsPayments' }),
        },
      ],
    },
    {
      heading: 'Support',
      tiles: [
        sos,
        { title: 'Talk to us', picture: talkXml, press: talkToUs },
        {
          title: 'Expert assistance',
          picture: supportXml,
          press: () => navigation.navigate('ProfileNavigator', { screen: 'Support' }),
        },
      ],
    },
    {
      heading: 'More',
      tiles: [
        {
          title: 'Payment history',
          picture: paymentXml,
          press: () => navigation.navigate('ProfileNavigator', { screen: 'PaymentAndTransaction' }),
        },
        { title: 'Refer a friend', picture: referXml, ...referFriend },
        {
          title: 'Settings',
          picture: settingsXml,
          press: () => navigation.navigate('ProfileNavigator', { screen: 'Settings' }),
        },
      ],
    },
  ];

  return { grid, groupsWith };
}
