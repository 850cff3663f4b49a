import { ScrollView, StyleSheet } from 'react-native';
import { claim } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { SheetTitle } from '@/ui/SheetTitle';
import { Points } from './Points';

interface ClaimCreditModalProps {
  claimDetails: string[] | null | undefined;
  onClose: () => void;
}

/** How to claim what a card insures, step by step. */
export const ClaimCreditModal = ({ claimDetails, onClose }: ClaimCreditModalProps) => (
  <BottomSheet onClose={onClose}>
    <SheetTitle title="Claim Process" icon={claim(ink.brand)} onClose={onClose} />
    <ScrollView style={styles.steps}>
      <Points texts={claimDetails} />
    </ScrollView>
  </BottomSheet>
);

// With the title and the space around it, half the screen.
const styles = StyleSheet.create({ steps: { maxHeight: SIZES.height / 2 - 100 } });
