import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SecondaryButton as OutlinedButton, PrimaryAltButton, PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { upload } from '@/ui/icons/kit';
import { Sample } from './Sample';

export const OtherButtons = () => (
  <>
    <Sample of="PrimaryButton: default, motor, loading, 207 wide">
      <PrimaryButton title="Explore motor club" />
      <PrimaryButton title="Continue" type="motor" />
      <PrimaryButton title="Continue" loading />
      <PrimaryButton title="Continue" width={207} />
    </Sample>
    <Sample of="PrimaryAltButton: default, defaultIcon, loading">
      <PrimaryAltButton title="Save" />
      <PrimaryAltButton title="Fetch details" defaultIcon />
      <PrimaryAltButton title="Save" loading />
    </Sample>
    <Sample of="SecondaryButton (outlined): default, defaultIcon, isSpaced, iconReverse">
      <OutlinedButton title="View all" />
      <OutlinedButton title="View all" defaultIcon />
      <OutlinedButton title="View all" defaultIcon isSpaced height={32} borderRadius={18} />
      <OutlinedButton title="View all" defaultIcon iconReverse />
    </Sample>
    <Sample of="SecondaryButton: lightFilled, filled, noFilled, custom">
      <SecondaryButton title="Schedule call" variant="lightFilled" />
      <SecondaryButton title="Done" variant="filled" />
      <SecondaryButton title="Skip" variant="noFilled" />
      <SecondaryButton
        title="Own"
        variant="custom"
        style={{ backgroundColor: '#0D8050' }}
        textStyle={{ color: '#FFF' }}
      />
    </Sample>
    <Sample of="SecondaryButton: disabled, loading, isLeftIcon, sizeIcon, isSpaced">
      <SecondaryButton title="Done" variant="filled" disabled />
      <SecondaryButton title="Done" variant="filled" loading />
      <SecondaryButton title="Add" variant="filled" isLeftIcon />
      <SecondaryButton title="Add" variant="filled" sizeIcon />
      <SecondaryButton title="Add" variant="lightFilled" isSpaced style={{ width: '100%' }} />
    </Sample>
    <Sample of="OnboardButton: filled, outlined, nocover">
      <OnboardButton title="Get started" />
      <OnboardButton title="Get started" variant="outlined" />
      <OnboardButton title="Skip for now" variant="nocover" />
    </Sample>
    <Sample of="OnboardButton: disabled, loading, shimmer, svgUrl without an arrow">
      <OnboardButton title="Continue" disabled />
      <OnboardButton title="Continue" loading />
      <OnboardButton title="Continue" shimmer />
      <OnboardButton title="Upload" svgUrl={upload('#FFF')} showArrow={false} />
    </Sample>
  </>
);
