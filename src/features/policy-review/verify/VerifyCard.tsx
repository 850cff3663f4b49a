import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { callDeletePolicyApi, callVerifyPolicyApi } from '@/api';
import { archive, bin, family } from '@/assets/icons';
import portfolioAdd from '@/assets/policies/portfolioAdd.json';
import portfolioArchive from '@/assets/policies/portfolioArchive.json';
import { policyFigures } from '@/common/rules/figures';
import { frequencyMapping } from '@/common/rules/formatting';
import { callTrackEvent } from '@/platform/analytics';
import { familyReviewApi, useAppDispatch } from '@/store';
import { reloadPolicies, stillFound } from '@/store/actions';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DisplayPlanName } from '@/ui/DisplayPlanName';
import { drawing } from '@/ui/drawing';
import { FigureBoxes } from '@/ui/figures';
import { InsuredMembersDetails } from '@/ui/InsuredMembersDetails';
import { InsurerLine } from '@/ui/InsurerLine';
import { eye, plus } from '@/ui/icons/line';
import { Pill } from '@/ui/Pill';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { isUpcoming, type ListedPolicy } from '../listedPolicies';

const Bin = drawing(bin('#B60C28'));
const Plus = drawing(plus(ink.onDark));
const Archive = drawing(archive(ink.onDark));
const Eye = drawing(eye(COLORS.buttonQuaternaryText));

const yellow = { color: '#7A4F00', backgroundColor: '#FFF2D6' };

/** The look of "Insured members" for an active policy and for an inactive one. */
const activeLook = { textColor: '#0D8059', backColor: '#EAF5EC', SvgIcon: drawing(family('#0D8059')) };
const overLook = { textColor: '#0D5980', backColor: '#EAF1F5', SvgIcon: drawing(family('#0D5980')) };

/** In milliseconds, so that the user sees the tick of the animation. */
const PAUSE = 1000;
/** In milliseconds: first the card slides out, then the cards below move up. */
const SLIDE = 500;
const GAP = 12;

/** Moves a card out of the list, after its policy has been added to the portfolio. */
function useWayOut() {
  const [height, setHeight] = useState(0);
  const [[slid, closed]] = useState(() => [new Animated.Value(0), new Animated.Value(0)] as const);
  const move = (value: Animated.Value, easing?: (time: number) => number) =>
    Animated.timing(value, { toValue: 1, duration: SLIDE, easing, useNativeDriver: false });
  return {
    leave: () =>
      new Promise<void>((resolve) => {
        Animated.sequence([Animated.delay(PAUSE), move(slid), move(closed, Easing.linear)]).start(() => resolve());
      }),
    frame: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
      style: {
        marginBottom: closed.interpolate({ inputRange: [0, 1], outputRange: [0, -height - GAP] }),
        transform: [{ translateX: slid.interpolate({ inputRange: [0, 1], outputRange: [0, 800] }) }],
      },
    },
  };
}

interface VerifyCardProps {
  item: ListedPolicy;
  /** An inactive policy can be archived or deleted. */
  isOver: boolean;
}

/** A found policy that the user adds to the portfolio. */
export function VerifyCard({ item, isOver }: VerifyCardProps) {
  const { policy, categoryName, subCategoryName } = item;
  const { policyId, insurerId, isConfirmed, paymentFrequency, insuredDetails } = policy;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isAdding, runAdd] = useBusy();
  const [isDeleting, runDelete] = useBusy();
  const { leave, frame } = useWayOut();
  const { cover, premium } = policyFigures(policy, categoryName);

  const refresh = () => {
    reloadPolicies();
    return dispatch(familyReviewApi());
  };
  const verify = async () => {
    await callVerifyPolicyApi(policyId);
    callTrackEvent('Policy Fetch and confirmed', {
      'Policy name': policy.planName,
      'Policy Premium amount': policy.premium,
      'Insurer name': insuredDetails?.[0]?.name ?? '',
      'sum assured': policy.sumInsured,
      'Cover term (In years)': policy.policyTerm,
    });
    await leave();
  };
  // Also after a failure: the policy may have been added all the same, or on another phone.
  const add = () => verify().finally(refresh);
  const remove = async () => {
    const [id] = await stillFound([policyId], { landingType: 'verify' });
    if (id) await callDeletePolicyApi(id, 'PendingVerification', null, false);
  };
  const view = () =>
    navigation.navigate('AddPolicy', {
      screen: 'PolicyViewRouter',
      params: {
        policyId,
        insurerId: insurerId ?? '',
        categoryId: item.categoryId ?? '',
        subCategoryId: item.subCategoryId ?? '',
        displayType: 'view',
        landingType: 'verify',
      },
    });

  return (
    <Animated.View {...frame} style={[styles.card, frame.style]}>
      <View style={styles.row}>
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.number}>
          Policy no. - {policy.policyNumber}
        </TextComponent>
        <Pill text={subCategoryName || 'N/A'} />
      </View>
      <View style={styles.row}>
        <InsurerLine insurer={policy.insurerDetails} logo={{ size: 56, isRound: true, missing: 'No logo' }}>
          <DisplayPlanName categoryName={categoryName} Policy={policy} />
        </InsurerLine>
        {!isUpcoming(item) && (
          <Touchable aria-label={`View ${policy.policyNumber || 'policy'}`} hitSlop={12} onPress={view}>
            <SvgImage source={{ uri: eye(ink.brand) }} style={styles.eye} />
          </Touchable>
        )}
      </View>
      <FigureBoxes figures={[cover, premium]} />
      {paymentFrequency && (
        <View style={styles.row}>
          <Pill text={`${frequencyMapping(paymentFrequency)} premium`} colors={yellow} />
        </View>
      )}
      <View style={[styles.row, styles.buttons]}>
        {isOver && (
          <ThemeButton
            title="Delete"
            size="m"
            variant="red-light"
            SvgIcon={Bin}
            loading={isDeleting}
            disabled={isAdding}
            onPress={() => runDelete(() => remove().finally(refresh))}
          />
        )}
        {isUpcoming(item) && <ThemeButton title="View" size="m" variant="gray" SvgIcon={Eye} onPress={view} />}
        <InsuredMembersDetails {...(isOver ? overLook : activeLook)} policyDetails={policy} />
        {!isConfirmed && isAdding && (
          <View style={[styles.row, styles.added]}>
            <SeenAnimation source={isOver ? portfolioArchive : portfolioAdd} style={styles.animation} />
            <TextComponent variant="DMSansSemiBold12" style={styles.addedText}>
              {isOver ? 'Archive' : 'Added to portfolio'}
            </TextComponent>
          </View>
        )}
        {!isConfirmed && !isAdding && (
          <ThemeButton
            title={isOver ? 'Archive' : 'Add to portfolio'}
            size="m"
            SvgIcon={isOver ? Archive : Plus}
            disabled={isDeleting}
            onPress={() => runAdd(add)}
          />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: { flex: 1, color: ink.muted },
  eye: { width: 24, height: 24 },
  buttons: { flexWrap: 'wrap' },
  added: { height: 32, paddingHorizontal: 16, borderRadius: 12, backgroundColor: '#0D8059' },
  animation: { width: 20, height: 20 },
  addedText: { color: ink.onDark },
});
