/*
 * Shows the teaser of a home feature: an animation, short texts and usually a button, or a lock
 * notice instead when the feature is locked. The feature key drives everything. It picks the words
 * from one table and, separately, the press action from another, so a working button needs an
 * entry under the same key in both. Most actions navigate away, while the one for family opens a
 * member sheet in place, held in local state.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Easing, StyleSheet, View } from 'react-native';
import cards from '@/assets/home/cards.json';
import family from '@/assets/home/family.json';
import familyShare from '@/assets/home/familyShare.json';
import knowYourPolicy from '@/assets/home/knowYourPolicy.json';
import { bulletIcon } from '@/assets/home/pictures';
import portfolio from '@/assets/home/portfolio.json';
import risk from '@/assets/home/risk.json';
import { DashBoardModal } from '@/features/family';
import { Animation, type AnimationData } from '@/platform/Animation';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { Entering, type Entry, fadeIn } from '@/ui/Entering';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { LockFeatureContent } from '../topFeatures/LockFeatureContent';
import type { TopFeatureKey } from '../topFeatures/table';

type Teaser = {
  featureTitle: string;
  textArray: string[];
  json: AnimationData;
  /**
   * Without a title no button is drawn. The entry for know_your_policy leaves it out, and that key
   * has no press action either.
   */
  buttonTitle?: string;
};

/**
 * The Record type makes the compiler demand an entry for every TopFeatureKey, so a new key fails
 * to build until its texts are written here. Within one textArray the strings must differ, because
 * each serves as the React key of its bullet.
 */
export const STATIC_CONTENT: Record<TopFeatureKey, Teaser> = {
  portfolio: {
    featureTitle: 'Your insurance coverage',
    textArray: ['Automate your insurance for lifetime', 'Unlock your own personalised insurance product expert'],
    json: portfolio,
    buttonTitle: 'Generate your portfolio',
  },
  family: {
    featureTitle: 'Family insurance portfolio',
    textArray: ['Track insurance owned by family members', 'Access their policy details whenever required'],
    json: family,
    buttonTitle: 'Add family member',
  },
  risk: {
    featureTitle: 'Nivora - Risk Calculator',
    textArray: [
      'Your personalised risk monitor to guard you at all times',
      'Generated using scientific tools and experts',
    ],
    json: risk,
    buttonTitle: 'Calculate your risk',
  },
  family_share: {
    featureTitle: 'Sharing policies with family',
    textArray: [
      'Keep family aware of the insurance you own',
      'Share policy updates, renewal details to ensure their peace of mind',
    ],
    json: familyShare,
    buttonTitle: 'Share access',
  },
  know_your_policy: {
    featureTitle: 'Know your policy',
    textArray: ['Automate your insurance for lifetime', 'Unlock your own personalised insurance product expert', ''],
    json: knowYourPolicy,
  },
  cards: {
    featureTitle: 'Insurance on your cards',
    textArray: ['Discover FREE insurance on your credit card', 'Unlock your travel, accident, credit fraud covers'],
    json: cards,
    buttonTitle: 'Find card',
  },
};

/** A short animation and a few words about the feature. */
function ContentSvg({ contentType }: { contentType: TopFeatureKey }) {
  const { json, textArray } = STATIC_CONTENT[contentType];
  return (
    <View style={styles.row}>
      <Animation source={json} loop={false} style={styles.animation} />
      <View style={styles.texts}>
        {textArray.map((text) => (
          <View key={text} style={styles.bullet}>
            <SvgImage source={{ uri: bulletIcon }} style={styles.bulletIcon} />
            <TextComponent variant="PoppinSemiBold12" style={styles.text}>
              {text}
            </TextComponent>
          </View>
        ))}
      </View>
    </View>
  );
}

/** What a feature shows while the user has nothing in it. */
export const StaticContent = ({ contentType, isLocked }: { contentType: TopFeatureKey; isLocked?: boolean }) => (
  <Entering from={fromAbove} to={fadeIn} duration={500} style={styles.content}>
    {isLocked ? <LockFeatureContent feature={contentType} /> : <OpenFeature contentType={contentType} />}
  </Entering>
);

/**
 * A component of its own, so its hooks run only for an unlocked feature. If the feature becomes
 * locked, this unmounts and an open member sheet goes with it.
 */
function OpenFeature({ contentType }: { contentType: TopFeatureKey }) {
  const navigation = useNavigation();
  const [isAddingMember, setIsAddingMember] = useState(false);
  const { buttonTitle } = STATIC_CONTENT[contentType];
  // Sets false rather than flipping the value. The sheet gets this as both toggleModal and
  // grantAccessKey, so it may be called twice for one closing, and a flip would then open the
  // sheet again.
  const closeMemberSheet = () => setIsAddingMember(false);

  // Partial, because know_your_policy has nothing to start. Its lookup gives undefined, which does
  // no harm as its button isn't drawn.
  const starts: Partial<Record<TopFeatureKey, () => void>> = {
    portfolio() {
      // The event goes out before the navigation. The panel tests compare events and routes as one
      // ordered list, so swapping the two lines breaks them.
      callTrackEvent('Add_policy_intent_HP', { Portfolio_TS: true });
      navigation.navigate('AddPolicy', { screen: 'Home', params: {} });
    },
    // Stays on the home screen: only the state changes, and the sheet is mounted by the next
    // render.
    family: () => setIsAddingMember(true),
    risk() {
      callTrackEvent('Nivora_intent_HP', { Nivora_TS: true });
      navigation.navigate('NivoraScreen', { fromOB: true });
    },
    family_share() {
      // Here the route comes first and the event second, the reverse of portfolio and risk. The
      // tests expect this order too.
      navigation.navigate('AccessKey', { screen: 'ShareAccesskey' });
      callTrackEvent('AK_intent_HP', { AK_TS: true });
    },
    cards: () => navigation.navigate('CreditCard', { screen: 'AddCreditCard', params: {} }),
  };

  // The sheet is mounted only while isAddingMember is true, so modalVisible can be constant, and
  // each opening starts with a fresh instance.
  return (
    <View style={styles.open}>
      <ContentSvg contentType={contentType} />
      {buttonTitle && <PrimaryAltButton title={buttonTitle} defaultIcon onPress={starts[contentType]} />}
      {isAddingMember && (
        <DashBoardModal
          modalVisible
          toggleModal={closeMemberSheet}
          isAccessKeyScreen
          grantAccessKey={closeMemberSheet}
        />
      )}
    </View>
  );
}

/**
 * The content starts at no size, 100 units above its place, and reaches fadeIn within the 500 ms
 * given to Entering. The curve equals the CSS ease timing. StaticContent reads this constant when
 * it renders, after the module has been evaluated, so it may stand below.
 */
const fromAbove: Entry = { scale: 0, translateY: -100, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/**
 * The animation is 140 wide but takes at most 40% of its row: a row of 300 gives 120, and the
 * aspect ratio makes the height follow. The texts take what remains.
 */
const styles = StyleSheet.create({
  content: { width: '100%' },
  open: { gap: 16, paddingHorizontal: 12 },
  // The animation has air of its own; with more, the button under it would lie beneath the tab bar on most phones.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, marginVertical: -14 },
  animation: { width: 140, maxWidth: '40%', aspectRatio: 1 },
  texts: { flex: 1, gap: 16 },
  bullet: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  bulletIcon: { width: 16, height: 16 },
  text: { flex: 1, color: ink.text },
});
