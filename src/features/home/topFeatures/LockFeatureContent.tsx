import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import familyLock from '@/assets/home/familyLock.json';
import knowYourPolicyLock from '@/assets/home/knowYourPolicyLock.json';
import sharingLock from '@/assets/home/sharingLock.json';
import { DashBoardModal } from '@/features/family';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { lock } from '@/ui/icons/line';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import type { SavedHomeModel, TopFeatureKey } from './table';

const contents = {
  family: {
    title: 'Kinvara',
    description: 'Automate insurance management for you and your family',
    animation: familyLock,
    source: 'FM_TS',
  },
  family_share: {
    title: 'Policy share',
    description: 'Policy sharing with family made easy',
    animation: sharingLock,
    source: 'Access Key_TS',
  },
  know_your_policy: {
    title: 'Know your policy',
    description: 'Discover key insights about your insurance',
    animation: knowYourPolicyLock,
    source: 'KYP_TS',
  },
};

/** Features without an explanation: only the server knows why they are locked. */
const names = { portfolio: 'Portfolio', risk: 'Nivora', cards: 'Insurance on cards' };

/** What unlocks the feature. Sharing also needs a family member. */
export function missingFor(feature: keyof typeof contents, model: SavedHomeModel) {
  if (feature !== 'family_share' || !(Number(model?.selfPortfolio?.aggregationSummary?.activePolicyCount) > 0)) {
    return 'policy';
  }
  return Number(model?.familyPortfolio?.count) > 0 ? undefined : 'member';
}

const buttonTitles = { policy: 'Add active policy', member: 'Add Family Member' };

type LockFeatureContentProps = {
  feature: TopFeatureKey;
  /** Closes the sheet around the content, where there is one. */
  setModalVisible?: () => void;
};

/** Explains a locked feature, and opens what unlocks it. */
export function LockFeatureContent({ feature, setModalVisible }: LockFeatureContentProps) {
  if (feature in contents) {
    return <LockedFeature feature={feature as keyof typeof contents} setModalVisible={setModalVisible} />;
  }
  return (
    <View style={styles.content}>
      <LockedTitle title={names[feature as keyof typeof names]} />
    </View>
  );
}

const LockedTitle = ({ title }: { title: string }) => (
  <>
    <TextComponent role="heading" variant="PoppinExtraBold16" style={styles.title}>
      {title}
    </TextComponent>
    <View style={styles.state}>
      <SvgImage source={{ uri: lock('#9096A6') }} style={styles.lock} />
      <TextComponent variant="PoppinRegular12" style={styles.stateText}>
        Feature locked
      </TextComponent>
    </View>
  </>
);

function LockedFeature({ feature, setModalVisible }: { feature: keyof typeof contents; setModalVisible?: () => void }) {
  const navigation = useNavigation();
  const missing = useAppSelector(({ homeState }) => missingFor(feature, homeState.dashboardData));
  const [isAddingMember, setIsAddingMember] = useState(false);
  const { title, description, animation, source } = contents[feature];

  const onPress = () => {
    callTrackEvent('Add_policy_intent_HP', { [source]: true });
    if (missing === 'member') setIsAddingMember(true);
    if (missing !== 'policy') return;
    setModalVisible?.();
    navigation.navigate('AddPolicy', { screen: 'Home', params: {} });
  };

  return (
    <View style={styles.content}>
      <SeenAnimation source={animation} speed={1.5} style={styles.animation} />
      <LockedTitle title={title} />
      <TextComponent variant="PoppinSemiBold14" style={styles.description}>
        {description}
      </TextComponent>
      <PrimaryAltButton title={missing && buttonTitles[missing]} defaultIcon onPress={onPress} />
      <DashBoardModal
        modalVisible={isAddingMember}
        toggleModal={() => setIsAddingMember(false)}
        isAccessKeyScreen
        grantAccessKey={() => {
          setModalVisible?.();
          setIsAddingMember(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  animation: { width: 108, height: 108, maxWidth: '40%' },
  title: { color: ink.text },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  lock: { width: 16, height: 16 },
  stateText: { color: '#9096A6' },
  description: { marginBottom: 8, textAlign: 'center', color: '#000' },
});
