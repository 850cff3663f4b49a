import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { family } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { ThemeButton } from './buttons/ThemeButton';
import { type Drawing, drawing } from './drawing';
import { InsuredMemberModal } from './InsuredMemberModal';

const Members = drawing(family(ink.onDark));

export interface InsuredMembersDetailsProps {
  policyDetails: Pick<Policy, 'insuredDetails'>;
  /** The blue button that fills its row. The colours and the icon are for the other one. */
  newButton?: boolean;
  backColor?: string;
  textColor?: string;
  SvgIcon?: Drawing;
}

/** A button that opens and closes its own list of the insured. */
export function InsuredMembersDetails({
  policyDetails,
  newButton,
  backColor = '#FFEBD7',
  textColor = '#B26212',
  SvgIcon,
}: InsuredMembersDetailsProps) {
  const [isOpen, setIsOpen] = useState(false);
  const look = newButton
    ? ({ size: 'l', SvgIconAfter: Members, btnStyleProps: styles.wide } as const)
    : ({
        size: 'm',
        SvgIcon,
        buttonColorOverride: { singleColor: { text: textColor, back: [backColor, backColor] } },
      } as const);
  return (
    <>
      <ThemeButton title="Insured members" textVariant="DMSansSemiBold12" {...look} onPress={() => setIsOpen(true)} />
      <InsuredMemberModal policyDetails={policyDetails} visible={isOpen} toggleModal={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  wide: { height: 44, paddingHorizontal: 12, borderRadius: 12 },
});
