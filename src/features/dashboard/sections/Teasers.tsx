/*
 * Offers two teaser cards for the dashboard, one that leads to the policy check and one that leads
 * to renewing insurance. Both share the same layout, which has no press handling of its own; the
 * exported components wrap it in a Touchable and choose the destination. The renewal card also
 * takes part in the guided tour and passes the insurance category from the store to the screen it
 * opens.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { knowYourPolicy, rupee } from '@/assets/icons';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCouchStep } from '@/ui/useCouchStep';

/**
 * The arrow is just a picture. A press anywhere on the card is caught by the Touchable around it,
 * so a new teaser needs such a wrapper to react at all.
 */
const Teaser = ({ icon, title, text }: { icon: string; title: string; text: string }) => (
  <View style={styles.card}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansBold14" style={styles.title}>
        {title}
      </TextComponent>
      <TextComponent variant="DMSansMedium12" style={styles.text}>
        {text}
      </TextComponent>
    </View>
    <View style={styles.badge}>
      <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
    </View>
  </View>
);

export function KnowYourPolicy() {
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label="Know your policy"
      onPress={() => navigation.navigate('InsuranceNavigator', { screen: 'KnowYourPolicy' })}
      style={styles.place}
    >
      <Teaser
        icon={knowYourPolicy(ink.brand)}
        title="Know your policy"
        text={'Find out what’s great and what’s\nnot great in your insurance policy'}
      />
    </Touchable>
  );
}

/** In the place of the premiums, while none is due. */
export function RenewInsurance() {
  const navigation = useNavigation();
  // The chain is optional at each level because the category may not have loaded yet. The card
  // still shows and can be pressed then, and the screen is opened with an undefined categoryId.
  const category = useAppSelector(({ bbpsCategory }) => bbpsCategory.data?.data?.insuranceCategoryDetails);
  // Kept apart from its Touchable, so the copy for the tour step carries no press handler and
  // can't start the navigation by itself.
  const card = (
    <Teaser icon={rupee(ink.brand)} title="Renew insurance policy" text={'Seamlessly renew all insurance\npolicies'} />
  );
  const place = useCouchStep('renew_insurance', {
    title: 'Renew insurance',
    content: "Renew you and your family's insurance in just a few steps",
    copy: card,
  });
  const open = () =>
    navigation.navigate('BharatBillPayNavigator', {
      screen: 'AllInsurance',
      params: { categoryId: category?.id, categoryName: category?.categoryName ?? 'Inusrance' },
    });
  // The margin sits on the view that holds the ref and not on the card inside. A measured view
  // leaves out its own margin, so its frame matches the card's edges.
  return (
    <View ref={place} collapsable={false} style={styles.place}>
      <Touchable aria-label="Renew insurance policy" onPress={open}>
        {card}
      </Touchable>
    </View>
  );
}

/**
 * The badge is a circle, its radius of 16 being half of its 32. The border of 2 lies inside that
 * size, which leaves 28 for the arrow of 16, or 6 on each side.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: '#E4ECFF',
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 4 },
  title: { color: ink.text },
  text: { color: '#374257' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: COLORS.textGreyOne,
    borderRadius: 16,
    backgroundColor: COLORS.primaryColor,
  },
  arrow: { width: 16, height: 16 },
});
