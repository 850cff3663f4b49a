import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import verified from '@/assets/policies/verified.json';
import { AddMemberModal } from '@/features/family';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { PageHeader } from '@/ui/PageHeader';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** In milliseconds, so that the user can read the congratulation first. */
const PAUSE = 2000;

/** The page for a user who has verified all policies. */
export const AllFetched = () => (
  <View style={styles.page}>
    <PageHeader title="Policies fetched" />
    <Congratulation />
  </View>
);

const Congratulation = () => (
  <View style={styles.middle}>
    <SeenAnimation source={verified} style={styles.animation} />
    <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
      Congratulations!
    </TextComponent>
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      Your insurance policy details are successfully verified
    </TextComponent>
  </View>
);

/** The same congratulation in place of the empty list. After it, the people found in the policies can be added. */
export function NothingToVerify({ mayOffer }: { mayOffer: boolean }) {
  const isFocused = useScreenFocus();
  const [{ data }] = usePolicyReviewPendingDataHook();
  const [isOffering, setIsOffering] = useState(false);
  const isDue = mayOffer && isFocused && !!data.familyReviewData?.some(({ skipMember }) => skipMember === false);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => setIsOffering(true), PAUSE);
    return () => clearTimeout(timer);
  }, [isDue]);
  return (
    <>
      <Congratulation />
      {isOffering && <AddMemberModal toggleModal={() => setIsOffering(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  animation: { width: 200, height: 200 },
  title: { color: ink.text },
  text: { textAlign: 'center', color: ink.muted },
});
