/*
 * Invites the user to share policies, and shows the family members who already have access. The
 * member list in the store decides between two forms: a still card with a picture when it is
 * empty, or a strip that scrolls sideways. In the strip one animated offset, written by the
 * scroll, both holds the introduction in place and fades it while the member cards slide over it.
 * Both forms lead to the same screen for adding members.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { policyShareBand, policySharePicture } from '@/assets/home/sections';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { AccessKeyMemberCard } from '@/ui/memberCards/AccessKeyMemberCard';
import { openAccess } from '@/ui/memberCards/openAccess';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** Half the strip: the introduction, and beside it the first member. */
const HALF = (SIZES.width - 12) / 2;
/**
 * The least height of both forms. The strip may grow past it but never gets lower.
 */
const HEIGHT = 210;

/** Who in the family can see the user's policies. */
export function AccessKeySection() {
  // Dashboard data that hasn't arrived gives undefined and is treated like an empty list, so the
  // invitation is shown until members are known.
  const members = useAppSelector(({ homeState }) => homeState.dashboardData?.accessKey?.familyDetailsList);
  return members?.length ? <Access members={members} /> : <NoAccess />;
}

function NoAccess() {
  const navigation = useNavigation();
  return (
    <View style={styles.none}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <TextComponent variant="DMSansBlack14" role="heading" style={styles.title}>
            Policy share
          </TextComponent>
          <TextComponent variant="DMSansExtraBold12" style={styles.subtitle}>
            Share insurance with your family!
          </TextComponent>
          <SecondaryButton
            title="Share policy"
            variant="filled"
            onPress={() => navigation.navigate('AccessKey', { screen: 'AddMembers' })}
            style={styles.button}
          />
        </View>
        <SvgImage source={{ uri: policySharePicture }} style={styles.picture} />
      </View>
      <View style={styles.band}>
        <SvgImage source={{ uri: policyShareBand }} style={styles.bandPicture} />
      </View>
    </View>
  );
}

/**
 * Derived from what openAccess takes as its second argument, so the list fits the call in onPress
 * without a type declared twice.
 */
type Members = NonNullable<Parameters<typeof openAccess>[1]>[];

function Access({ members }: { members: Members }) {
  const navigation = useNavigation();
  // Kept for the life of the component. The scroll writes to it through the native driver, so
  // moving the strip causes no render.
  const [offset] = useState(() => new Animated.Value(0));
  // Follows the measured row of cards: a row of 192 leaves it at 210, a row of 240 raises it to
  // 240.
  const [height, setHeight] = useState(HEIGHT);
  // One member fills the strip exactly, so there is nothing to scroll. On a screen 360 wide HALF
  // is 174 and the card gets 360 - 174 - 16 = 170, which with the padding of 16 makes 360. Several
  // members get (360 - 36) / 2 = 162 each and run past the edge.
  const isSingle = members.length === 1;

  const share = () => {
    navigation.navigate('AccessKey', { screen: 'AddMembers' });
    callTrackEvent('AK_intent_HP', { AK_FB: true });
  };

  // The introduction stays where it is and fades, while the members pass over it.
  const opacity = offset.interpolate({ inputRange: [0, HALF / 1.1], outputRange: [1, 0], extrapolate: 'clamp' });

  // Moving the introduction by the scroll offset cancels the scroll, so it seems to stand still.
  // It comes before the members, so they are painted over it. At a width of 360 it is invisible
  // after 174 / 1.1, about 158, just before the first card has covered its place. The native
  // driver allows this because only opacity and transform change. The index in each key keeps
  // members with the same familyId apart.
  return (
    <Animated.ScrollView
      horizontal
      scrollEnabled={!isSingle}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true })}
      style={{ height }}
    >
      <Animated.View style={[styles.intro, { opacity, transform: [{ translateX: offset }] }]}>
        <TextComponent variant="DMSansSemiBold18" role="heading" style={styles.title}>
          PolicyShare
        </TextComponent>
        <TextComponent variant="DMSansRegular12_2" style={styles.subtitle}>
          Share insurance with your family!
        </TextComponent>
        <PrimaryAltButton title="Share policy" defaultIcon width={120} onPress={share} style={styles.share} />
      </Animated.View>
      <View
        onLayout={({ nativeEvent }) => setHeight(Math.max(HEIGHT, nativeEvent.layout.height))}
        style={styles.members}
      >
        {members.map((member, index) => (
          <View
            key={`${member.familyId}_${index}`}
            style={{ width: isSingle ? SIZES.width - HALF - 16 : (SIZES.width - 36) / 2 }}
          >
            <AccessKeyMemberCard
              item={member}
              height={192}
              layout="vertical"
              onPress={() => openAccess(navigation, member)}
            />
          </View>
        ))}
      </View>
    </Animated.ScrollView>
  );
}

/**
 * The introduction is positioned absolutely and takes no room, so the members leave HALF free on
 * their left. Their alignSelf matters for the measuring: stretched to the strip, the row would
 * report the strip's own height, which then could never shrink again.
 */
const styles = StyleSheet.create({
  title: { color: ink.text },
  subtitle: { color: ink.muted },
  none: { minHeight: HEIGHT, gap: 10, paddingBottom: 20 },
  row: { flexDirection: 'row', paddingHorizontal: 12 },
  texts: { flex: 1, justifyContent: 'center', alignItems: 'flex-start', gap: 10 },
  button: { width: 120 },
  picture: { width: 150, height: 120 },
  band: { height: 80, backgroundColor: '#000' },
  bandPicture: { position: 'absolute', right: 12, bottom: -20, width: 212, height: 100 },
  intro: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: HALF,
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: 10,
    paddingLeft: 12,
  },
  share: { height: 36 },
  members: { flexDirection: 'row', alignSelf: 'center', gap: 6, marginLeft: HALF, paddingRight: 16 },
});
