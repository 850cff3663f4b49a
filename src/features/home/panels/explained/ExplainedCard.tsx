/*
 * Draws one policy as a card with its insurer, its plan, a status tab and a box about its
 * explanation. The readiness check from the policies module decides two things at once: whether
 * the card can be pressed and which box it shows, so a card that says its explanation is coming
 * can't be opened. A press on a ready card hands the policy to the sheet of the portfolio feature
 * and then logs what was opened.
 */
import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { inclusionsPicture } from '@/assets/home/pictures';
import { isMotorPolicy } from '@/common/rules/policies';
import { useKYPhooks } from '@/features/portfolio';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { COLORS_NEW, SIZES } from '@/theme/theme';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { isReady, shownCounts } from './policies';

const { green, forestGreen, red, gray, blue } = COLORS_NEW;

/** A policy, and whether there is an explanation of it to read. */
export function ExplainedCard({ item }: { item: Policy }) {
  // The first value of the hook isn't needed here. The sheet comes back as something to render, so
  // it must stay in the output below or a press would show nothing.
  const [, toggleSheet, sheet] = useKYPhooks();
  const { insurerDetails, categoryName, status } = item;
  // A motor policy is named by its plan type, any other by its plan name. If that is missing, the
  // line under the insurer is left out.
  const plan = isMotorPolicy(item) ? item.motor?.planType : item.planName;

  const open = () => {
    toggleSheet(item);
    // Logs benefitsCount and drawbacksCount, with 0 for a missing one: a policy with 4 benefits
    // and no drawbacks field logs 4 and 0. The box takes its figures from shownCounts instead,
    // which prefers the template's counts where there is a template.
    callTrackEvent('KYP_details', {
      Kyp_policy_id: item.policyId,
      Kyp_read: true,
      Kyp_number_of_benefits: insurerDetails?.benefitsCount ?? 0,
      Kyp_number_of_drawbacks: insurerDetails?.drawbacksCount ?? 0,
      Kyp_policy_category: categoryName,
    });
  };

  // The sheet is a sibling of the touchable, not a child, so touches in it don't belong to the
  // card. In the status, underscores become spaces and the style capitalises the words: due_soon
  // reads Due Soon.
  return (
    <>
      <Touchable disabled={!isReady(item)} onPress={open} style={styles.card}>
        <View style={styles.insurer}>
          <View style={styles.logo}>
            <ImageWithFallback uri={insurerDetails?.logo ?? ''} />
          </View>
          <View style={styles.names}>
            <TextComponent variant="PoppinBold12" numberOfLines={1} style={styles.name}>
              {insurerDetails?.name}
            </TextComponent>
            {plan && (
              <TextComponent variant="PoppinRegular10" numberOfLines={1} style={styles.plan}>
                {plan}
              </TextComponent>
            )}
          </View>
        </View>
        <Explanation item={item} />
        {status && (
          <View style={styles.status}>
            <TextComponent variant="PoppinSemiBold10" style={styles.statusText}>
              {status.replace(/_/g, ' ')}
            </TextComponent>
          </View>
        )}
      </Touchable>
      {sheet}
    </>
  );
}

/**
 * Chooses one of three boxes, and the order of the checks matters. Readiness comes first, since a
 * motor policy can be unready as well; the counts come last and are reached only by ready policies
 * that aren't motor ones.
 */
function Explanation({ item }: { item: Policy }) {
  // Must remain the same test that disables the touchable, or the words and the behaviour of the
  // card would part.
  if (!isReady(item)) {
    return (
      <View style={[styles.box, styles.waiting]}>
        <TextComponent variant="PoppinBold10" style={[styles.tag, styles.soon]}>
          Coming soon
        </TextComponent>
        <TextComponent variant="PoppinSemiBold10" style={styles.plan}>
          Our experts are working on this.
        </TextComponent>
      </View>
    );
  }

  if (isMotorPolicy(item)) {
    // A motor policy shows its type of cover and an invitation instead of counts. Without a cover
    // type only the tag is dropped.
    const coverType = item.insurerDetails?.coverType;
    return (
      <View style={[styles.box, styles.motor]}>
        <View style={styles.motorTexts}>
          {coverType && (
            <TextComponent variant="PoppinBold10" numberOfLines={1} style={[styles.tag, styles.cover]}>
              {coverType}
            </TextComponent>
          )}
          <TextComponent variant="PoppinSemiBold10" style={styles.name}>
            Check inclusions and exclusions
          </TextComponent>
        </View>
        <SvgImage source={{ uri: inclusionsPicture }} style={styles.inclusions} />
      </View>
    );
  }

  // Without a template, missing counts become 0, so benefitsCount 4 alone gives "4 benefits" and
  // "0 drawbacks". With a template, its own counts are used.
  const { benefits, drawbacks } = shownCounts(item.insurerDetails);
  // The second line of each box doubles as its React key, so the two must differ.
  const boxes = [
    { words: `${benefits} benefits`, more: 'attached', color: green[1], backgroundColor: forestGreen[3] },
    { words: `${drawbacks} drawbacks`, more: 'analyse now', color: red[2], backgroundColor: red[3] },
  ];
  return (
    <View style={styles.counts}>
      {boxes.map(({ words, more, color, backgroundColor }) => (
        <View key={more} style={[styles.box, styles.half, { backgroundColor }]}>
          <TextComponent variant="PoppinExtraBold12" numberOfLines={1} style={{ color }}>
            {words.trim()}
          </TextComponent>
          <TextComponent variant="PoppinSemiBold10" style={{ color }}>
            {more}
          </TextComponent>
        </View>
      ))}
    </View>
  );
}

/**
 * The insurer row stops at 80% of the width, which leaves room for the status tab, placed
 * absolutely at the right edge and outside the flow. In the counts row, half makes both boxes
 * equally wide whatever their texts.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 12,
    padding: 8,
    borderRadius: 12,
    backgroundColor: '#FFF',
    boxShadow: '0px 2px 8px rgba(122, 157, 237, 0.16)',
  },
  insurer: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '80%' },
  logo: { width: 48, maxWidth: SIZES.width * 0.3, height: 48 },
  names: { flex: 1, gap: 2 },
  name: { color: ink.text },
  plan: { color: gray[17] },
  status: {
    position: 'absolute',
    top: 21,
    right: 0,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: green[2],
  },
  statusText: { color: '#FFF', textTransform: 'capitalize' },
  box: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 4,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  counts: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  waiting: { backgroundColor: gray[3] },
  tag: { alignSelf: 'flex-start', paddingVertical: 1, paddingHorizontal: 6, borderRadius: 4, overflow: 'hidden' },
  soon: { color: blue[9], backgroundColor: blue[7] },
  cover: { color: blue[11], backgroundColor: '#FFF' },
  motor: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', backgroundColor: '#E6ECFF' },
  motorTexts: { flex: 1, gap: 4 },
  inclusions: { width: 40, height: 32 },
});
