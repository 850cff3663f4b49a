import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { ThemeButton } from './buttons/ThemeButton';
import { InsuredMemberModal } from './InsuredMemberModal';

export interface InsuredMembersDetailsProps {
  policyDetails: Pick<Policy, 'insuredDetails'>;
  /** The blue button that fills its row. */
  newButton?: boolean;
}

/** A button that opens and closes its own list of the insured. */
export function InsuredMembersDetails({ policyDetails, newButton }: InsuredMembersDetailsProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ThemeButton
        title="Insured members"
        size={newButton ? 'l' : 'm'}
        variant="blue-light"
        textVariant="DMSansSemiBold12"
        btnStyleProps={newButton && styles.wide}
        onPress={() => setIsOpen(true)}
      />
      <InsuredMemberModal policyDetails={policyDetails} visible={isOpen} toggleModal={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  wide: { height: 44, paddingHorizontal: 8, borderRadius: 12 },
});
